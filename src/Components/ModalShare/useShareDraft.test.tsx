import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { getShareSubject, type PostActions } from '@/State/Post';
import { startStore } from '@/State/testStore';
import { listBanners, raiseBanner } from '@/Utils/banners';
import { setAppFlashHost } from '@/Utils/flashMessage';
import { beginAttempt } from '@/Utils/retryOffers';

import { useShareDraft } from './useShareDraft';

type Request = ReturnType<typeof PostActions.createSharePostRequest>;

test('a share that fails while its sheet slides out can be tried again, and stands in the sheet when that opens', () => {
  jest.useFakeTimers();
  const removeHost = setAppFlashHost((options) => raiseBanner({}, options));
  const store = startStore({});
  const dispatch = jest.spyOn(store, 'dispatch');
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const { result, rerender } = renderHook(
    ({ isVisible }: { isVisible: boolean }) => useShareDraft(1, isVisible),
    { wrapper, initialProps: { isVisible: true } },
  );
  act(() => result.current.write({ content: 'Đẹp quá' }));
  act(() => result.current.send({ input: { postId: 1 } as never }));
  expect(result.current.draft.content).toBe('');

  rerender({ isVisible: false });
  const getSent = () => (dispatch.mock.lastCall![0] as Request).payload;
  const { callback, onRetry } = getSent();
  const offerRetry = beginAttempt(getShareSubject(1));
  act(() => {
    offerRetry('Failed', onRetry!);
    callback!(new Error('refused'));
  });
  expect(listBanners()).toHaveLength(1);
  // While it is tried again the sheet is free, too.
  act(() => onRetry!());
  expect(result.current.draft.content).toBe('');
  act(() => getSent().callback!(new Error('refused')));

  rerender({ isVisible: true });
  expect(listBanners()).toEqual([]);
  expect(result.current.draft.content).toBe('Đẹp quá');
  removeHost();
  jest.useRealTimers();
});
