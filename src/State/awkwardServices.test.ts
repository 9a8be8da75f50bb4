/*
 * Checks that the app copes with services that answer in unusual ways. A row names a habit and a
 * request that meets it, over GraphQL or REST. The phone signs in under ordinary conditions, then
 * the habit is set and the tokens run out, so the request starts with a stale token.
 */
import { FollowActions } from './Follow';
import { MessageActions } from './Message';
import { NotificationActions } from './Notification';
import { inWorld, type Habits, type Phone } from './testWorld';

const [LINH, MINH] = [1, 2];

const readOverGraphql = (phone: Phone) => phone.ask(NotificationActions.getNotificationRequest({}));
const readOverRest = (phone: Phone) => phone.ask(MessageActions.getConversationsRequest({}));
const changeOverRest = (phone: Phone) =>
  phone.ask(
    MessageActions.changeNotifyStatusRequest({
      conversationCode: `pair-${LINH}-${MINH}`,
      receiveNotification: false,
    }),
  );
/**
 * Four changes in turn, awaited one by one: unfollowing comes before following the same user
 * again.
 */
const changeOverGraphql = async (phone: Phone) => {
  const pair = { followingId: MINH, userId: LINH };
  await phone.ask(FollowActions.unFollowUser({ ...pair, followStatus: 'ACCEPTED' }));
  await phone.ask(FollowActions.followUser(pair));
  await phone.ask(NotificationActions.readAllNotificationRequest({}));
  await phone.ask(NotificationActions.updateNotificationSettingRequest({ data: { isPost: false } }));
};

test.each<[string, Habits, (phone: Phone) => Promise<unknown>]>([
  ['refuse GraphQL with a status', { refusesWith: 403 }, readOverGraphql],
  ['tell GraphQL by the status alone that a token has run out', { hidesExpiry: true }, readOverGraphql],
  ['tell REST so', { hidesExpiry: true }, readOverRest],
  ['want the old token for a new one', { wantsOldToken: true }, readOverRest],
  ['say "OK" in place of JSON', { saysOk: true }, changeOverRest],
  ['answer a change with null', { answersNull: true }, changeOverGraphql],
])('services may %s', async (_name, habits, ask) => {
  await inWorld(async ({ world }, open) => {
    const phone = await open(LINH);
    Object.assign(world.habits, habits);
    world.expireTokens();
    // The request must end without an error, and the token checked below shows that the user is
    // still signed in.
    await expect(ask(phone)).resolves.toBeUndefined();
    expect(phone.read(({ profile }) => profile.token)).toBeTruthy();
  })();
});
