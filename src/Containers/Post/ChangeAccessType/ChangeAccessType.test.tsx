import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { goBack, noteScreen } from '@/Navigation/service';
import { getPostSubject } from '@/State/Post';
import { listBanners, raiseBanner } from '@/Utils/banners';
import { setAppFlashHost } from '@/Utils/flashMessage';
import { beginAttempt } from '@/Utils/retryOffers';

import type { Props } from '.';
import { ChangeAccessType } from './ChangeAccessType';

jest.mock('.', () => ({}));
jest.mock('@/Navigation/service', () => ({ goBack: jest.fn(), noteScreen: jest.fn() }));

const post = { accessType: 'PUBLIC', content: 'Huế', backgroundPost: {}, mediaContents: [{ id: 5 }] };
const draw = (postDetail: object | null, isStillHere = true) => {
  jest.mocked(noteScreen).mockReturnValue(() => isStillHere);
  const updatePost = jest.fn();
  const props = {
    postDetail,
    updatePost,
    route: { params: { targetId: 3 } },
  };
  const view = (isUpdating = false) => (
    <ChangeAccessType {...({ ...props, isUpdating } as unknown as Props)} />
  );
  const { rerender } = render(view());
  // The store tells of any change of a post that is on its way, also from another screen.
  return Object.assign(updatePost, { setUpdating: (isUpdating: boolean) => rerender(view(isUpdating)) });
};
const pressDone = () => fireEvent.press(screen.getByRole('button', { name: 'Done' }));

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

test('one change at a time is sent, with the pictures of the post; a refused one can be sent again', () => {
  const updatePost = draw(post);
  fireEvent.press(screen.getByText('Only me'));
  expect(screen.getAllByRole('radio', { checked: true })).toHaveLength(1);
  pressDone();
  updatePost.setUpdating(true);
  act(() => jest.advanceTimersByTime(2000));
  pressDone();
  expect(updatePost).toHaveBeenCalledTimes(1);
  const [request] = updatePost.mock.lastCall;
  expect(request).toMatchObject({
    id: 3,
    input: { accessType: 'PRIVATE', content: 'Huế' },
    medias: [{ id: 5 }],
  });

  act(() => request.callback(new Error('refused')));
  updatePost.setUpdating(false);
  expect(goBack).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(2000));
  pressDone();
  expect(updatePost).toHaveBeenCalledTimes(2);
  act(() => updatePost.mock.lastCall[0].callback());
  expect(goBack).toHaveBeenCalledTimes(1);
});

test('a new choice takes back the offer to send the former one again, and stays open when that arrives', () => {
  const removeHost = setAppFlashHost((options) => raiseBanner({}, options));
  const fail = () => act(() => beginAttempt(getPostSubject(3))('Failed', () => {}));
  fail();
  const updatePost = draw(post);
  expect(listBanners()).toEqual([]);
  pressDone();
  fail();
  fireEvent.press(screen.getByText('Only me'));
  expect(listBanners()).toEqual([]);
  act(() => updatePost.mock.lastCall[0].callback());
  expect(goBack).not.toHaveBeenCalled();
  removeHost();
});

test('an answer that comes after the screen was left closes no other', () => {
  const updatePost = draw(post, false);
  pressDone();
  act(() => updatePost.mock.lastCall[0].callback());
  expect(goBack).not.toHaveBeenCalled();
});

test('a post that is not there cannot be changed', () => {
  const updatePost = draw(null);
  fireEvent.press(screen.getByText('Only me'));
  pressDone();
  expect(updatePost).not.toHaveBeenCalled();
});
