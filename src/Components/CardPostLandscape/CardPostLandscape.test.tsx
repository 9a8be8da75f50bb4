/*
 * Tests the post card with a store and a mocked `push`: who hears of a press, what a missing or
 * blocked post still offers, and when a review shows a score. `start` puts post 7 into the store
 * and renders its card; the tests then find things by role and name or by text, as a user would.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { setLocale } from '@/Locales';
import { PostActions } from '@/State/Post';
import { serverPost } from '@/State/Post/testPost';
import { startStore } from '@/State/testStore';

import { CardPostLandscape, type CardPostLandscapeProps } from '.';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory refer to outer variables only if
 * their names begin with `mock`.
 */
const mockPush = jest.fn();
jest.mock('@/Navigation/service', () => ({
  ...jest.requireActual('@/Navigation/service'),
  // The wrapper reads `mockPush` at the time of the call. The factory itself runs while the
  // imports load, before that constant has a value.
  push: (...given: unknown[]) => mockPush(...given),
}));
beforeEach(() => {
  setLocale('en');
  mockPush.mockClear();
});

const start = (fields: object | undefined, props: Partial<CardPostLandscapeProps>) => {
  // Undefined `fields` leave the store without the post, which makes it one that is gone; an empty
  // object imports it with the values of `serverPost`.
  const store = startStore({});
  const data = serverPost(7, { creator: { id: 3, name: 'An' }, ...fields });
  if (fields) store.dispatch(PostActions.importItemPostJson({ data }));
  render(
    <Provider store={store}>
      <CardPostLandscape item={{ id: 7 }} {...props} />
    </Provider>,
  );
};

test('a press tells the owner first, then opens the post unless the owner does something else', () => {
  const callbackPress = jest.fn();
  const onPress = jest.fn();
  start({}, { callbackPress });
  fireEvent.press(screen.getByRole('button', { name: 'An, Post 7' }));
  expect(callbackPress.mock.lastCall[0].id).toBe(7);
  expect(mockPush.mock.calls).toEqual([['POST_DETAIL', { id: 7 }]]);
  screen.unmount();

  start({}, { callbackPress, onPress });
  fireEvent.press(screen.getByRole('button', { name: 'An, Post 7' }));
  // The counts run on over both renders: `callbackPress` was called in each, `onPress` in the
  // second alone, and `push` still has its one call from the first.
  expect([callbackPress, onPress, mockPush].map(({ mock }) => mock.calls.length)).toEqual([2, 1, 1]);
});

test.each([
  ['gone', undefined],
  ['blocked', { blockedAt: '2026-05-01T10:00:00Z' }],
])('a post that is %s opens nothing, and can be taken off the list', (_, fields) => {
  const onPressDelete = jest.fn();
  start(fields, { onPressDelete });
  fireEvent.press(screen.getByText('This content is unavailable'));
  expect(mockPush).not.toHaveBeenCalled();
  fireEvent.press(screen.getByRole('button', { name: 'Delete' }));
  // The 7 comes from the `item` prop, since in the first case there is no post to take it from.
  expect(onPressDelete).toHaveBeenCalledWith(7);
});

test.each([
  ['a place', { whereId: 4, where: { id: 4, averagePoint: 87, totalReview: 3 } }, 1],
  ['a shop, of which it knows no score', { storeId: 4 }, 0],
])('the card of a review of %s', (_, subject, count) => {
  start({ postType: 'REVIEW', ...subject }, {});
  // A score is recognised by a number in brackets. Hidden elements are searched too, so that one
  // kept from screen readers still counts.
  expect(screen.queryAllByText(/\(\d+\)/, { includeHiddenElements: true })).toHaveLength(count);
});
