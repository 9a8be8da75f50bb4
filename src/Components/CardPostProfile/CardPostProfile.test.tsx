/*
 * Puts the same posts on a profile tile and on the card of a month, and checks for which of them
 * each shows the notice instead of the post; then checks where a press on a tile leads. `start`
 * makes a new store for every card it renders, so nothing carries over from one card to the next.
 * `isHidden` reads the outcome from the text of the notice.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { CardPostTimeOrLocationProfile } from '@/Components/CardPostTimeOrLocationProfile';
import { POST_LIST_TYPE } from '@/Config/posts';
import { setLocale } from '@/Locales';
import { PostActions } from '@/State/Post';
import { serverPost } from '@/State/Post/testPost';
import { startStore } from '@/State/testStore';

import { CardPostProfile } from '.';

const mockPush = jest.fn();
// Only `push` is replaced; everything else in the service stays real.
jest.mock('@/Navigation/service', () => ({
  ...jest.requireActual('@/Navigation/service'),
  push: (...given: unknown[]) => mockPush(...given),
}));
// The calls of `mockPush` are not cleared here, so the last test looks at the latest call and not
// at a count.
beforeEach(() => setLocale('en'));

const start = (fields: object | undefined, Card: React.ReactElement) => {
  const store = startStore({});
  if (fields) store.dispatch(PostActions.importItemPostJson({ data: serverPost(7, fields) }));
  render(<Provider store={store}>{Card}</Provider>);
};
/**
 * `queryByText` gives null when nothing matches, where `getByText` would throw: here a missing
 * notice is a valid answer.
 */
const isHidden = () => !!screen.queryByText('This content is unavailable');
/**
 * Post 7 shares post 8, and `fields` describe the inner post, not the one that shares it.
 */
const source = (fields: object) => ({ postType: 'SHARED', sourcePost: serverPost(8, fields) });
/**
 * Differs from the open plan in nothing but its access type, so that alone accounts for the
 * different outcome.
 */
const closedPlan = { postType: 'SHARE_PLAN', plan: { id: 1, accessType: 'FOLLOW' } };
const openPlan = { postType: 'SHARE_PLAN', plan: { id: 1, accessType: 'PUBLIC' } };

// The two cards disagree in a single row: a shared post whose user is gone is hidden on the tile
// but not on the card. The other rows with a source post name a creator, so that a missing one is
// not what hides them.
test.each([
  ['is gone', undefined, true, true],
  ['is open to all', {}, false, false],
  ['is blocked', { blockedAt: '2026-05-01T10:00:00Z' }, true, true],
  ['shows a plan for followers', closedPlan, true, true],
  ['shows a public plan without any picture', openPlan, false, false],
  ['shares a post that is gone', { postType: 'SHARED' }, true, true],
  ['shares the post of a user who is gone', source({}), true, false],
  ['shares a post', source({ creator: { id: 3, name: 'An' } }), false, false],
  ['shares a blocked post', source({ creator: { id: 3 }, blockedAt: '2026-05-01T10:00:00Z' }), true, true],
  ['shares a plan for followers', source({ creator: { id: 3 }, ...closedPlan }), true, true],
])('a post that %s: hidden on its tile, and on the card of its month', (_, fields, onTile, onCard) => {
  start(fields, <CardPostProfile id={7} />);
  expect(isHidden()).toBe(onTile);
  screen.unmount();
  start(fields, <CardPostTimeOrLocationProfile postId={7} title="05-2026" onPress={jest.fn()} />);
  expect(isHidden()).toBe(onCard);
});

test('a tile opens its post, or in the grid of all the list from that post on, also of one that is gone', () => {
  const createdAt = '2026-05-01T10:00:00Z';
  // The store stays empty in both halves, so the id, date and user that are passed on can only
  // come from the props.
  start(undefined, <CardPostProfile id={7} createdAt={createdAt} />);
  fireEvent.press(screen.getByRole('button'));
  expect(mockPush).toHaveBeenLastCalledWith('POST_DETAIL', { id: 7 });
  screen.unmount();
  start(undefined, <CardPostProfile id={7} createdAt={createdAt} userId={3} isTabAll />);
  fireEvent.press(screen.getByRole('button'));
  const type = POST_LIST_TYPE.PROFILE_POST_ALL;
  // In the grid of all posts no id is passed: the list gets the date of the tile and the user, and
  // starts from there.
  expect(mockPush).toHaveBeenLastCalledWith('POST_LIST', { type, createdAt, userId: 3 });
});
