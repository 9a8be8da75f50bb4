/*
 * Renders the card of post 7 over a store whose service answers are supplied by each test, then
 * presses what a user would press and looks at texts, roles, banners and navigation. Refusals come
 * either from a function that throws at once or from a promise that the test settles itself, which
 * lets it look at the card before and after the answer. Banners and calls of push gather in
 * variables shared by the tests, so they are emptied before each one.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { LayerHost } from '@/Components/Modal';
import { touch } from '@/Components/testTouch';
import { setLocale } from '@/Locales';
import { noteOpening } from '@/Navigation/service';
import { PostActions } from '@/State/Post';
import { serverPost } from '@/State/Post/testPost';
import { ProfileActions } from '@/State/Profile';
import { later, startStore } from '@/State/testStore';
import { setAppFlashHost } from '@/Utils/flashMessage';
import { setStoreHandle } from '@/Utils/storeHandle';

import { PostDetailItem } from '.';

/**
 * The name has to begin with mock: Jest moves jest.mock above the imports and lets its factory
 * refer only to outer variables named so.
 */
const mockPush = jest.fn();
jest.mock('@/Navigation/service', () => ({
  ...jest.requireActual('@/Navigation/service'),
  // The wrapper puts off reading mockPush until push is called. Handing over mockPush itself would
  // read it while the mocked module is being built, before the constant has its value.
  push: (...given: unknown[]) => mockPush(...given),
}));

/**
 * Emptied in place before each test, because the host registered below keeps adding to this very
 * array.
 */
const banners: unknown[] = [];
setAppFlashHost((banner) => banners.push(banner.message));
beforeEach(() => {
  setLocale('en');
  mockPush.mockClear();
  banners.length = 0;
});

/**
 * A post whose creator has this id is the viewer's own, which decides what the menu offers.
 */
const ME = 1;
const refuse = () => {
  throw new Error('REFUSED');
};

/** Draws post 7, written by user 2 unless `fields` say otherwise, for a signed-in user. */
const start = (answers: Parameters<typeof startStore>[0], fields?: object) => {
  // Leaving fields out keeps post 7 out of the store, while an empty object still imports it with
  // the defaults.
  const store = startStore(answers);
  setStoreHandle(store);
  const currentUser = { id: ME, name: 'Linh' };
  store.dispatch(ProfileActions.login({ token: 'T', refreshToken: 'R', currentUser, isSetPassword: true }));
  if (fields)
    store.dispatch(
      PostActions.importItemPostJson({
        data: serverPost(7, { creator: { id: 2, name: 'An' }, isPublicCommunity: true, ...fields }),
      }),
    );
  // Login and post are dispatched before this, so the first render already finds both.
  render(
    <Provider store={store}>
      <LayerHost>
        <PostDetailItem postId={7} />
      </LayerHost>
    </Provider>,
  );
  return store;
};
/**
 * getByRole throws when there is no such button or more than one, so each press also checks that.
 */
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test('a post that is gone leaves a notice: no date, and nothing to press', () => {
  start({});
  fireEvent.press(screen.getByText('This content is unavailable'));
  expect(mockPush).not.toHaveBeenCalled();
  // Four digits in a row would be the year of a date.
  expect(screen.queryByText(/\d{4}/)).toBeNull();
});

test('a reaction shows before the answer, and goes back with a message when it is refused', async () => {
  const answer = later<unknown>();
  start({ reactionSocial: () => answer.promise }, { totalLike: 4 });
  press('Like');
  // 4 likes and the viewer's own make 5 while the answer is still pending; the refusal below
  // brings back 4.
  expect(await screen.findByText('5')).toBeTruthy();
  await act(async () => answer.reject(new Error('REFUSED')));
  expect(await screen.findByText('4')).toBeTruthy();
  expect(banners).toHaveLength(1);
});

test('a post that could not be saved is not marked as saved', async () => {
  const answer = later<unknown>();
  start({ createBookmark: () => answer.promise }, {});
  // Looks the button up anew at each call, so that it reads the state after the latest render.
  const isMarked = () => screen.getByRole('button', { name: 'Save' }).props.accessibilityState.selected;
  press('Save');
  await waitFor(() => expect(isMarked()).toBe(true));
  await act(async () => answer.reject(new Error('REFUSED')));
  await waitFor(() => expect(isMarked()).toBe(false));
  expect(banners).toHaveLength(1);
});

test("the menu of another's post knows the follow status; a refused change leaves it", async () => {
  start({ getFollow: () => ({ followStatus: 'ACCEPTED' }), unFollowUser: refuse }, {});
  press('Menu');
  fireEvent.press(await screen.findByText('Following'));
  await screen.findByText('Are you sure you want to unfollow this person?');
  press('Agree');
  expect(await screen.findByText('Something went wrong. Please try again.')).toBeTruthy();
  // A new status is handed up only on success, so the entry keeps its title. Delete is missing
  // because user 2 wrote the post.
  expect(screen.getByText('Following')).toBeTruthy();
  expect(screen.queryByText('Delete')).toBeNull();
});

test("the menu of another's post does not open over what has been opened meanwhile", async () => {
  const answer = later<unknown>();
  start({ getFollow: () => answer.promise }, {});
  press('Menu');
  await waitFor(() => expect(screen.getByRole('button', { name: 'Menu' })).toBeBusy());
  // Reports another opening while the follow status is still awaited. The answer then ends the
  // busy state of the button but no longer opens the menu.
  noteOpening();
  await act(async () => answer.resolve({ followStatus: 'ACCEPTED' }));
  expect(screen.getByRole('button', { name: 'Menu' })).not.toBeBusy();
  expect(screen.queryByText('Following')).toBeNull();
});

test('a post that is being deleted cannot be used; when that fails it can', async () => {
  const answer = later<unknown>();
  start({ deletePost: () => answer.promise }, { creator: { id: ME, name: 'Linh' } });
  press('Menu');
  fireEvent.press(await screen.findByText('Delete'));
  await screen.findByText('Do you want to delete this post?');
  press('Delete');
  // The card is aria-hidden while the deletion runs, so the query must include hidden elements.
  // The same element is pressed again after the refusal, which shows that the card stayed mounted.
  const comment = screen.getByText('Comment', { includeHiddenElements: true });
  await act(async () => fireEvent.press(comment));
  expect(mockPush).not.toHaveBeenCalled();
  await act(async () => answer.reject(new Error('REFUSED')));
  fireEvent.press(comment);
  expect(mockPush).toHaveBeenCalled();
});

// A post shown on the profile offers to hide it and sends COMMUNITY; one that is not shown offers
// to display it and sends ALL.
test.each([
  [{ isPublicCommunity: true, showOnProfile: true }, 'Hide this post on profile', 'COMMUNITY'],
  [{ isPublicCommunity: true, showOnProfile: false }, 'Display this post on profile', 'ALL'],
])('own post, %o: "%s"', async (fields, entry, showOnMode) => {
  const updatePost = jest.fn(refuse);
  start({ updatePost }, { ...fields, creator: { id: ME, name: 'Linh' } });
  press('Menu');
  fireEvent.press(await screen.findByText(entry));
  fireEvent.press(await screen.findByText('Agree'));
  await waitFor(() => expect(updatePost).toHaveBeenCalled());
  expect(updatePost.mock.calls[0]).toMatchObject([{ input: { showOnMode } }]);
  // The update is refused, so the entry still offers the same change as before.
  expect(screen.getByText(entry)).toBeTruthy();
});

test('a press on the mark of a saved post does not open the post', () => {
  start({}, { bookmarked: true });
  // This button lies inside the card, which is pressable itself, and a saved post makes it idle.
  // The press must not pass through to the card and open the post.
  touch(screen.getByRole('button', { name: 'Save' }));
  expect(mockPush).not.toHaveBeenCalled();
});

test('the picture of somebody who was tagged leads to their profile', () => {
  start({}, { tagPost: [{ user: { id: 5, name: 'Mai' } }] });
  // The writer's picture comes earlier in the card than the tags, so the last button with this
  // name belongs to the tagged person.
  fireEvent.press(screen.getAllByRole('button', { name: 'View profile' }).at(-1)!);
  expect(mockPush).toHaveBeenLastCalledWith('OTHER_PROFILE', expect.objectContaining({ userId: 5 }));
});

// 262 / 3 is 87.333…, drawn with one decimal as 87.3. A place without reviews has a null average
// and shows no score.
test.each([
  [{ averagePoint: 262 / 3, totalReview: 3 }, '87.3'],
  [{ averagePoint: null, totalReview: 0 }, undefined],
])('the place of a review with %o shows the score %s', (rating, score) => {
  start({}, { postType: 'REVIEW', point: 90, whereId: 4, where: { id: 4, name: 'Cầu Rồng', ...rating } });
  expect(screen.getByText('Cầu Rồng')).toBeTruthy();
  // Picks the texts made of digits and dots alone: first the review's own 90, then the place's
  // score. filter(Boolean) drops the undefined score, which leaves just 90 to be expected in the
  // second case.
  expect(screen.queryAllByText(/^[\d.]+$/).map(({ props }) => String(props.children))).toEqual(
    ['90', score].filter(Boolean),
  );
});
