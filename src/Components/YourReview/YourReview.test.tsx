import { act, renderHook, screen, render } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { KivImage } from '@/Components/KivImage';
import { MediaSelectedList } from '@/Components/MediaSelectedList';
import { push } from '@/Navigation/service';
import { startStore } from '@/State/testStore';

import { useYourReviewLogic } from './YourReview.logic';

jest.mock('@/Navigation/service', () => ({
  ...jest.requireActual('@/Navigation/service'),
  push: jest.fn(),
}));
jest.mock('@/Components/QuestionModal/useLeaveQuestion', () => ({ useLeaveQuestion: () => ({}) }));

test('a review takes nine photos and videos, one video among them', () => {
  const store = startStore({});
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const { result } = renderHook(() => useYourReviewLogic({ whereId: 1 }), { wrapper });
  act(() => result.current.handlers.ON_SELECT_IMAGE());
  expect(jest.mocked(push).mock.lastCall?.[1]).toMatchObject({ mediaLimit: 9, videoLimit: 1 });
});

test('a picked video shows its poster among the chosen media', () => {
  const video = { id: 'v', uri: 'file:///v.mp4', urlBackground: 'file:///v.jpg', resourceType: 'VIDEO' };
  render(
    <Provider store={startStore({})}>
      <MediaSelectedList medias={[video]} />
    </Provider>,
  );
  expect(screen.UNSAFE_getByType(KivImage).props.source).toBe(video.urlBackground);
});
