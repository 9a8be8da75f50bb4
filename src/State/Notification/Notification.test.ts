/*
 * Tests the notification reducer, its selectors and the writing routines together in a small store
 * without a server. `start` builds the store, lets the routines listen through a saga and gives
 * back `send` and `read`. Most tests feed success actions straight in and compare what the
 * selectors return. The last one passes a client with a mocked `mutate` and uses `settle` to let
 * the sagas finish before it looks again.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import { combineReducers, configureStore } from '@reduxjs/toolkit';
import createSagaMiddleware from 'redux-saga';

import { NOTIFICATION_MESSAGE_TYPE } from '@/Config/noticeTexts';
import { en } from '@/Locales/en';
import type { ServerNotification } from '@/Services/documents';

import { ProfileActions } from '../Profile';
import { takeEach } from '../routine';
import { NotificationActions as A, NotificationReducer, NotificationSelectors as S } from '.';
import { writes } from './routines';

/**
 * `more` is spread last and so can replace any default, as `status: 'BEFORE'` does to get a notice
 * that was read.
 */
const notice = (id: number, more: object = {}) =>
  ({ id, userId: 1, notificationType: 'FOLLOW_USER', status: 'NEW', ...more }) as ServerNotification;
/**
 * The total is 40 however few notices are passed, which is why the paging test expects 39 after
 * one deletion.
 */
const page = (offset: number, ...data: ServerNotification[]) =>
  A.getNotificationSuccess({ offset, data, count: 40 });

type State = Parameters<typeof S.selectCountNew>[0];
/**
 * Only the writes are run. A test that gives no client must not send a request that one of them
 * would take to the server; a request for the list is fine, as nothing answers it here.
 */
const start = (client: object = {}) => {
  const saga = createSagaMiddleware();
  const store = configureStore({
    reducer: combineReducers({ notification: NotificationReducer }),
    // Request actions can carry a `callback`, and the toolkit's check would warn about a function
    // in an action.
    middleware: (standard) => standard({ serializableCheck: false }).concat(saga),
  });
  for (const write of writes) saga.run(takeEach, client as never, write, ProfileActions.logout.type);
  return {
    send: (...actions: UnknownAction[]) => actions.forEach((action) => store.dispatch(action)),
    read: <Value>(select: (state: State) => Value) => select(store.getState()),
  };
};
/**
 * `setImmediate` fires after the waiting promise callbacks have run, so a mocked answer has passed
 * through the sagas by then.
 */
const settle = () => new Promise(setImmediate);
const readOf = (state: State) => S.selectNotificationList(state).map(({ read }) => read);

/**
 * Each notice is addressed to user 1, so `own` is a post of the receiver and `others` one of
 * somebody else. For `COMMENT_POST` the second leads to the keys ending in `.other`.
 */
const own = { creatorId: 1 };
const others = { creatorId: 2 };
// The formatter counts the commas in `participants`: '2' gives 0 further people and the singular
// key, '2,3' gives 1 and the plural. An empty or missing list gives 0 as well. `MY_MAP` and
// `REVIEW` posts have keys of their own, the other post types here use the general ones, and an
// unknown kind gives an empty message instead of an error.
test.each<[kind: string, about: object, participants: string | null, message: string]>([
  ['LIKE_POST', { targetPost: { ...own, postType: 'MY_MAP' } }, '2', 'notification.post.my.map.react'],
  ['LIKE_POST', { targetPost: { ...own, postType: 'SHARED' } }, '2,3', 'notification.post.reacts'],
  [
    'COMMENT_POST',
    { targetPost: { ...others, postType: 'REVIEW' } },
    '2,3,4',
    'notification.post.review.comments.other',
  ],
  [
    'COMMENT_POST',
    { targetPost: { ...others, postType: 'EXPERIENCE' } },
    '2',
    'notification.post.comment.other',
  ],
  ['REPLY_COMMENT', { comment: { userId: 1 } }, null, 'notification.post.comment.reply'],
  ['REPLY_COMMENT', { comment: { userId: 2 } }, '2,3', 'notification.post.comment.replies.sub'],
  ['LIKE_COMMENT', { comment: { userId: 1 }, targetPost: others }, '2', 'notification.post.comment.react'],
  ['FOLLOW_USER', {}, '2,3', 'notification.follow'],
  ['LOCATION_APPROVE_FOOD', {}, '', 'notification.location.accepted'],
  ['NEW_KIND', {}, null, ''],
])('%s about %j by %s reads %s', (notificationType, about, participants, message) => {
  const { send, read } = start();
  send(page(0, notice(1, { notificationType, participants, ...about })));
  expect(read(S.selectNotificationList)[0]).toMatchObject({ message });
});

test('each sentence of the table exists', () => {
  // Searching the table as text finds keys at any depth of nesting. Should none match, `match`
  // gives null and the test fails on the next line instead of passing with nothing checked.
  const keys = JSON.stringify(Object.values(NOTIFICATION_MESSAGE_TYPE)).match(/notification\.[\w.]+/g)!;
  expect(keys.filter((key) => !(key in en))).toEqual([]);
});

test('a notice is shown with its creator, one of the administration without', () => {
  const { send, read } = start();
  const eventCreator = { id: 2, name: 'Minh', avatar: { urlTiny: 'https://a/2.jpg' } };
  const food = { id: 3, name: 'Bún chả', blockMessage: null };
  const comment = { id: 7, content: 'Đẹp quá', userId: 2 };
  send(
    page(
      0,
      notice(1, { notificationType: 'COMMENT_POST', eventCreator, comment }),
      notice(2, { notificationType: 'LOCATION_BLOCKED_FOOD', food, foodId: 3, status: 'BEFORE' }),
      notice(3, { notificationType: 'POST_UNBLOCKED', content: 'Với @[An](userId:4) ở Huế' }),
    ),
  );
  const [first, second, third] = read(S.selectNotificationList);
  expect(first).toMatchObject({ image: 'https://a/2.jpg', content: ': Đẹp quá', commentId: 7, read: false });
  expect(second).toMatchObject({ location: { id: 3, name: 'Bún chả', blockMessage: '' }, read: true });
  // The key is absent, not empty: this kind belongs to the system ones, for which the formatter
  // spreads `false` and so adds nothing.
  expect(second).not.toHaveProperty('image');
  // Of the mention's markup only the name is left.
  expect(third!.content).toBe(': Với An ở Huế');
});

test('the count takes whole numbers from 0 on; opening the list clears it', () => {
  const { send, read } = start();
  // The order matters, as each value meets the count left by the one before: 4 is taken, -1
  // becomes 0, 'many' leaves that 0, the text '6' is read as a number, `undefined` leaves the 6,
  // and 2.5 is cut to 2.
  const counts = [4, -1, 'many', '6', undefined, 2.5].map((count) => {
    send(A.setCountNew(count as number));
    return read(S.selectCountNew);
  });
  expect(counts).toEqual([4, 0, 0, 6, 6, 2]);
  // No routine answers this, so the 0 comes from the reducer at the moment of the request.
  send(A.getNotificationRequest({}));
  expect(read(S.selectCountNew)).toBe(0);
});

test('pages follow each other without repeats, a first page replaces them', () => {
  const { send, read } = start();
  const ids = () => read(S.selectNotificationList).map(({ id }) => id);
  // The second page overlaps the first in notice 2, as happens when a new notice shifts the pages.
  send(page(0, notice(3), notice(2)), page(2, notice(2), notice(1)));
  expect(ids()).toEqual([3, 2, 1]);
  send(A.deleteNotificationByIdSuccess({ id: 2 }));
  expect([ids(), read(S.selectTotalNotification)]).toEqual([[3, 1], 39]);
  send(page(0, notice(4)));
  expect(ids()).toEqual([4]);
});

test('what the server refuses is taken back', async () => {
  const mutate = jest.fn().mockRejectedValue(new Error('refused'));
  const { send, read } = start({ mutate });
  const setting = {
    isPost: true,
    isMessage: false,
    isSystem: true,
    isFollowRequest: true,
    isFollowAccept: true,
  };
  // Notice 2 is read beforehand and notice 1 is not, so the rollback must restore each one's own
  // state; marking both as new would fail the test.
  send(
    page(0, notice(1), notice(2)),
    A.setReadNotificationSuccess(2),
    A.getNotificationSettingSuccess({ data: setting }),
  );

  send(
    A.readAllNotificationRequest({}),
    A.updateNotificationSettingRequest({ data: { isPost: true, isMessage: true } }),
  );
  // Before the refusal arrives, both changes already show.
  expect([read(readOf), read(S.selectSetting)]).toEqual([[true, true], { ...setting, isMessage: true }]);
  await settle();
  expect([read(readOf), read(S.selectSetting)]).toEqual([[false, true], setting]);

  // The call now succeeds but answers `false`, which has to count as a refusal too: the callback
  // gets an error, both notices stay and the loading flag goes down.
  mutate.mockResolvedValue({ data: { deleteNotification: false } });
  const callback = jest.fn();
  send(A.deleteNotificationByIdRequest({ id: 1, callback }));
  await settle();
  expect(callback).toHaveBeenCalledWith(expect.any(Error), undefined);
  expect(read(readOf)).toHaveLength(2);
  expect(read(S.selectDeleteNotificationByIdLoading)).toBe(false);
});
