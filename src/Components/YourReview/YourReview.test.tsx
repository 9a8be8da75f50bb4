import { act, fireEvent, renderHook, screen, render, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { KivImage } from '@/Components/KivImage';
import { MediaSelectedList } from '@/Components/MediaSelectedList';
import { push } from '@/Navigation/service';
import { later, startStore } from '@/State/testStore';

import { ReviewForm } from './ReviewForm';
import { useYourReviewLogic } from './YourReview.logic';

jest.mock('@/Navigation/service', () => ({
  ...jest.requireActual('@/Navigation/service'),
  push: jest.fn(),
}));
jest.mock('@/Components/QuestionModal/useLeaveQuestion', () => ({
  useLeaveQuestion: () => ({ renderLeaveQuestion: () => null }),
}));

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

test('a review takes no changes while it is on its way, and does again after a failure', async () => {
  const answer = later();
  const store = startStore({ createPost: () => answer.promise });
  render(
    <Provider store={store}>
      <ReviewForm whereId={1} />
    </Provider>,
  );
  const checkIsOpen = () => {
    jest.mocked(push).mockClear();
    fireEvent.press(screen.getByRole('button', { name: 'Add Image/video' }));
    return jest.mocked(push).mock.calls.length > 0;
  };
  fireEvent.changeText(screen.getByLabelText(/points of view/), 'Ngon');
  fireEvent.press(screen.getByRole('button', { name: 'Send' }));
  await waitFor(() => expect(screen.getByRole('button', { name: 'Send' })).toBeBusy());
  expect(checkIsOpen()).toBe(false);
  await act(async () => answer.reject(new Error('refused')));
  await waitFor(() => expect(checkIsOpen()).toBe(true));
});
