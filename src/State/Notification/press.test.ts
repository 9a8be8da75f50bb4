/*
 * Runs presses from raw push data to the opened screen: readNoticeRecord makes the record,
 * handlePressNotificationItem acts on it, and the tests look at what was pushed and which ids were
 * marked as read. Navigation is replaced by a small route stack in mockState, which the mocked
 * dispatch and push change. The chat test also sets a fake store whose requests it answers by
 * hand.
 */
import { setLocale } from '@/Locales';
import { setStoreHandle } from '@/Utils/storeHandle';
import { handlePressNotificationItem, readNoticeRecord } from '.';

const mockPush = jest.fn();
const mockTellFailure = jest.fn();
// Jest lifts this call above the constants, so the arrow function matters: it looks up
// mockTellFailure when called, not while the mock is being set up.
jest.mock('@/Utils/tellFailure', () => ({ tellFailure: (error: unknown) => mockTellFailure(error) }));
type State = { routes: { name: string; params?: unknown }[]; index: number };
let mockState: State;
jest.mock('@/Navigation/service', () => ({
  ...jest.requireActual('@/Navigation/service'),
  getCurrentRoute: () => mockState.routes.at(-1),
  dispatch: (change: object | ((state: State) => { payload: State })) => {
    // A function gets the current stack and its payload becomes the new one. An action object,
    // such as the popTo of a press, simply leads back to the tabs.
    mockState = typeof change === 'function' ? change(mockState).payload : mockMain();
  },
  push: (...given: unknown[]) => {
    const [name, params] = given as [string, unknown];
    mockState = { routes: [...mockState.routes, { name, params }], index: mockState.index + 1 };
    mockPush(...given);
  },
}));
const mockMain = (): State => ({ routes: [{ name: 'MAIN' }], index: 0 });
beforeEach(() => {
  mockState = mockMain();
});

/**
 * Clears mockPush first, so opened is the first push of this press alone, or undefined if there
 * was none. The read ids are flattened into one list.
 */
const press = (data: Record<string, string>) => {
  const setReadNotification = jest.fn();
  mockPush.mockClear();
  handlePressNotificationItem({ data: readNoticeRecord({ data }), setReadNotification });
  return { opened: mockPush.mock.calls[0], read: setReadNotification.mock.calls.flat() };
};

beforeAll(() => setLocale('en'));

const post = { targetPostId: '42', commentId: '7' };
const goods = JSON.stringify({ id: 5, name: 'Bánh mì', reasonKey: 'FAKE', reason: 'Too cheap' });
const voucher = JSON.stringify({ name: 'Sale', reasonBlockKey: 'SHUTDOWN' });
const text = expect.stringContaining;

type Case = [
  kinds: string,
  data: Record<string, string>,
  route: string | undefined,
  params: object | undefined,
];
test.each<Case>([
  ['COMMENT_POST REACT_POST REPLY_COMMENT', post, 'POST_DETAIL', { id: 42, targetCommentId: 7 }],
  ['POST_UNBLOCKED', { targetPostId: '42' }, 'POST_DETAIL', { id: 42 }],
  ['SHARE_POST', post, 'SHARE_STATISTIC', { postId: 42 }],
  ['FOLLOW_USER', { currentUserId: '1', userId: '2' }, 'FOLLOW_REQUEST_LIST', { userId: 1 }],
  ['ACCEPTED_FOLLOW', { currentUserId: '1', userId: '2' }, 'OTHER_PROFILE', { userId: 2 }],
  [
    'POST_BLOCKED',
    { ...post, targetPost: '{"reasonBlockKey":"[\\"POLICY\\",\\"COPYRIGHT\\"]","blockMessage":"Not yours"}' },
    'NOTIFICATION_FEEDBACK_POST',
    { postId: 42, reason: expect.stringMatching(/\n- .+\n\n- .+\n\n- Not yours/) },
  ],
  [
    'LOCATION_APPROVE_FOOD LOCATION_APPROVE_EDIT_FOOD LOCATION_REJECT_FOOD LOCATION_UPDATED',
    { foodId: '3' },
    'LOCATION_DETAIL',
    { data: { foodId: 3 } },
  ],
  [
    'LOCATION_BLOCKED_STAY',
    {
      stayId: '3',
      createdAt: '2026-12-20T10:00:00.000Z',
      location: '{"name":"Sóng","reasonBlockKey":"SHUTDOWN"}',
    },
    'NOTIFICATION_LOCATION_NOT_AVAILABLE',
    {
      stayId: 3,
      createdAt: '2026-12-20T10:00:00.000Z',
      name: 'Sóng',
      content: text('Location closed'),
    },
  ],
  [
    'LOCATION_REJECT_EDIT_WHERE',
    { location: '{"name":"Sóng"}', locationRequest: '{"reason":"Wrong pin"}' },
    'REASON_BOX',
    { name: 'Sóng', reason: '"Wrong pin"', content: text('"Wrong pin"') },
  ],
  ['GOODS_APPROVE GOODS_REJECT GOODS_UPDATED', { goodsId: '5' }, 'GOODS_DETAIL', { id: 5 }],
  ['GOODS_BLOCKED', { goods }, 'NOTIFICATION_GOODS_NOT_AVAILABLE', { id: 5, content: text('Bánh mì') }],
  ['GOODS_REJECT_EDIT', { goods }, 'REASON_BOX', { name: 'Bánh mì', content: text('- Too cheap') }],
  ['FEEDBACK_REPLY', {}, 'PROFILE_FEEDBACK', undefined],
  ['VOUCHER_APPROVE VOUCHER_UPDATED', { voucherId: '8' }, 'VOUCHER_DETAIL', { voucherId: 8 }],
  ['VOUCHER_BLOCKED', { voucher }, 'REASON_BOX', { name: 'Sale', content: text('Voucher has expired') }],
  // Nothing but the tabs: kinds of a newer server, and notices without a sound id.
  ['NEW_KIND constructor LOCATION_NEW_FOOD', { ...post, foodId: '3' }, undefined, undefined],
  ['COMMENT_POST SHARE_POST', { targetPostId: '42; drop' }, undefined, undefined],
  [
    'LOCATION_APPROVE_FOOD GOODS_APPROVE VOUCHER_APPROVE ACCEPTED_FOLLOW',
    { foodId: '-3', userId: '0' },
    undefined,
    undefined,
  ],
])('%s', (kinds, data, route, params) => {
  // The first column may name several kinds that must behave alike with the same data.
  for (const notificationType of kinds.split(' ')) {
    const { opened, read } = press({ ...data, notificationType, id: '12' });
    expect(opened?.[0]).toBe(route);
    // Compares only the params that a row names, so a screen may get more. The empty objects let a
    // row without params, such as FEEDBACK_REPLY, pass.
    expect(opened?.[1] ?? {}).toMatchObject(params ?? {});
    // Holds for rows that open nothing as well: the notice is marked before its target is looked
    // up.
    expect(read).toEqual([12]);
  }
});

test('a notice that the app has shown itself opens like the push message in it; rubbish opens nothing', () => {
  const data = JSON.stringify({ ...post, id: '12', notificationType: 'LIKE_POST' });
  expect(press({ data }).opened).toEqual(['POST_DETAIL', { id: 42, targetCommentId: 7 }]);
  // None of these yields an id, hence the empty read list. In the last one the kind is an object,
  // whose text matches no entry of the table.
  for (const rubbish of [
    'null',
    '7',
    '[',
    '{"targetPost":null,"goods":"7","voucher":[],"notificationType":{}}',
  ])
    expect(press({ data: rubbish })).toEqual({ opened: undefined, read: [] });
});

test('a chat notice opens its conversation once the app holds it, and marks no notice as read', () => {
  type Request = { payload: { callback: (error?: unknown) => void } };
  const requests: Request[] = [];
  // Holds conversations with the given codes and collects dispatched requests, so that a test can
  // call their callbacks itself.
  const store = (...codes: string[]) =>
    setStoreHandle({
      getState: () => ({
        profile: { token: 'T' },
        message: { conversations: codes.map((conversationCode) => ({ conversationCode })) },
      }),
      dispatch: (request) => requests.push(request as unknown as Request),
    });
  // Has no notificationType: readNoticeRecord sets 'MESSAGE' because there is a message. The id is
  // there to show that a chat notice leaves it unmarked.
  const chat = { id: '12', message: '{"conversationCode":"c1"}' };
  const opened = ['MESSAGE_DETAIL', { conversationCode: 'c1' }];

  store('c1');
  expect(press(chat)).toEqual({ opened, read: [] });

  store('c2');
  expect(press(chat)).toEqual({ opened: undefined, read: [] });
  const offline = new Error('offline');
  // An error in the callback must reach tellFailure and open nothing.
  requests.pop()!.payload.callback(offline);
  expect([mockPush.mock.calls, mockTellFailure.mock.calls]).toEqual([[], [[offline]]]);

  press(chat);
  // The store still holds only c2 here, so it is the callback without an error that opens c1.
  requests.pop()!.payload.callback();
  expect(mockPush.mock.calls).toEqual([opened]);
});
