/*
 * Follows notices from their creation to the push, the unread count and the list, with main as
 * receiver. The tests call notify and sendMessage in the process and look at the results through
 * the API and the gathered pushes. They share one world, so the switch turned off in the second
 * test stays off in the third.
 */
import assert from 'node:assert/strict';
import { PEOPLE } from '../accounts/samples.ts';
import { sendMessage } from '../chat/index.ts';
import { notify } from '../notifications/index.ts';
import type { Push } from '../world.ts';
import { openWorld, test } from './client.ts';

const { world, ask, send } = await openWorld();
const { accessToken } = world.signIn(PEOPLE.main);
const partner = world.signIn(PEOPLE.partner).accessToken;

const pushes: Push[] = [];
world.events.on('push', (push) => pushes.push(push));

const count = async () => (await ask('{ getCountUnRead { count } }', accessToken)).data.getCountUnRead.count;
/**
 * Not a plain read: asking for the list sets the unread count back to 0. Call count first where
 * the number matters.
 */
const list = async () => {
  const { data } = await ask(
    '{ getNotifications(filter: { limit: 100 }) { count data { id notificationType status } } }',
    accessToken,
  );
  return data.getNotifications;
};

test('a new notice is counted until the list is opened, and can be read and deleted by its owner only', async () => {
  const before = await count();
  assert.ok(before > 0);
  const { id } = notify(world, {
    userId: PEOPLE.main,
    creatorId: PEOPLE.partner,
    notificationType: 'FOLLOW_USER',
  });
  assert.equal(await count(), before + 1);
  const { to, data } = pushes.at(-1)!;
  assert.deepEqual(to, [PEOPLE.main]);
  // Push data holds strings. With 3 unread before, countNew is '4', so the new notice is already
  // included.
  assert.deepEqual([data?.countNew, data?.userId, data?.id], [`${before + 1}`, '2', `${id}`]);

  const { data: notices, count: total } = await list();
  // Holds while there are no more than 100 notices, the limit of the query.
  assert.equal(notices.length, total);
  assert.equal(notices[0].id, id);
  assert.equal(await count(), 0);

  // The stranger goes first each time, because after the owner's deletion the notice would be
  // missing for anybody.
  for (const change of [`readNotification(id: ${id})`, `deleteNotification(id: ${id})`]) {
    assert.equal((await ask(`mutation { ${change} }`, partner)).code, 'OBJECT_NOT_FOUND');
    assert.equal((await ask(`mutation { ${change} }`, accessToken)).code, undefined);
  }
  assert.equal((await list()).count, total - 1);
});

test('a switch that is off stops the pushes of its kinds and no others', async () => {
  const change = 'mutation { updateNotificationSetting(data: { isPost: false }) { status } }';
  await ask(change, accessToken);
  pushes.length = 0;
  // POST_BLOCKED still comes through although its name speaks of a post; of these three the switch
  // governs COMMENT_POST alone.
  for (const notificationType of ['COMMENT_POST', 'FOLLOW_USER', 'POST_BLOCKED'])
    notify(world, { userId: PEOPLE.main, notificationType });
  assert.deepEqual(
    pushes.map(({ data }) => data?.notificationType),
    ['FOLLOW_USER', 'POST_BLOCKED'],
  );
});

test('a chat message reaches the others, who alone can report it as received', async () => {
  const { code } = world.conversations.find(({ memberIds }) => memberIds.includes(PEOPLE.partner))!;
  const message = sendMessage(world, { conversationCode: code, userId: PEOPLE.partner, message: 'Chào' });
  assert.deepEqual(pushes.at(-1)?.to, [PEOPLE.main]);
  // Returns the status from the row that sendMessage gave back, which the service changes in
  // place.
  const report = async (token: string) => {
    await send('PATCH', `/messages/message/status/${message._id}`, { conversationCode: code }, token);
    return message.status;
  };
  // The order matters: once the receiver has reported, the status is RECEIVED and the two refusals
  // could no longer be seen.
  assert.equal(await report(world.signIn(PEOPLE.newcomer).accessToken), 'SENT');
  assert.equal(await report(partner), 'SENT');
  assert.equal(await report(accessToken), 'RECEIVED');
});
