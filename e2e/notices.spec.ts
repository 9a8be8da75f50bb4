/*
 * Checks what a push message does to the count, the badge, the open screen and the list of
 * notices. Events of the services are handed to the page as pushes, so a test can act on the
 * sample world and watch the app react. The badge is the sum of new notices and unread
 * conversations. Since pushes are delivered without being awaited, the tests poll for the first
 * effect of each one.
 */
import { PEOPLE } from '../services/accounts/samples';
import { sendMessage } from '../services/chat';
import { notify } from '../services/notifications';
import type { World } from '../services/world';
import { button, seen } from './person';
import { dev, expect, openScreen, openSignedIn, test } from './test';

type Page = Parameters<typeof dev>[0];

/** Signs in; from then on the page gets the push messages that the services send. */
const start = async (page: Page, world: World) => {
  await openSignedIn(page, world);
  await dev(page).dispatch('Notification/getCountNewNotificationRequest');
  // The count has to be loaded before a test takes it as its starting value. This also requires
  // sample data with at least one new notice.
  await expect.poll(() => count(page)).toBeGreaterThan(0);
  // Carries each push over to the page. The call is not awaited, so sending in the services goes
  // on before the page has reacted.
  world.events.on(
    'push',
    ({ notification, data = {} }) => void dev(page).call('push', { notification, data }),
  );
};
const count = (page: Page) => dev(page).state(({ notification }) => notification.countNew);
/**
 * The arguments of the latest badge call, as a list: hence the comparison with [number] and not
 * with a number.
 */
const badge = async (page: Page) => (await dev(page).calls('notifications', 'setBadge')).at(-1);
const noticesOf = (page: Page) => dev(page).call<{ id: string }[]>('notices');
/**
 * The newest notice is the last in the list, so a test must wait for its own to arrive before
 * pressing.
 */
const pressNewest = async (page: Page) => dev(page).call('tap', (await noticesOf(page)).at(-1)!.id);

test('a notice raises the count and the badge; its press opens the post and lowers them, never below 0', async ({
  page,
  services: { world },
}) => {
  await start(page, world);
  const before = await count(page);
  // Counts conversations with something unread, not messages: five unread messages in one chat add
  // 1 to the badge.
  const chats = world.conversations.where(({ unread }) => !!unread[PEOPLE.main]).length;
  await expect.poll(() => badge(page)).toEqual([before + chats]);
  const postId = world.posts.find(({ creatorId }) => creatorId === PEOPLE.main)!.id;
  const { id } = notify(world, {
    userId: PEOPLE.main,
    creatorId: PEOPLE.partner,
    notificationType: 'LIKE_POST',
    postId,
  });
  await expect.poll(() => count(page)).toBe(before + 1);
  expect(await badge(page)).toEqual([before + 1 + chats]);
  await expect(page).not.toHaveURL(/post/);

  await pressNewest(page);
  await expect(page).toHaveURL(new RegExp(`/post/${postId}$`));
  // Pressing the notice takes back the one it had added, in the count and the badge alike.
  expect([await count(page), await badge(page)]).toEqual([before, [before + chats]]);
  await expect.poll(() => world.notifications.need(id).status).toBe('BEFORE');

  // Sent before the user has last looked at the list.
  await dev(page).call('push', { notification: { title: 'Tavuro' }, data: { countNew: '99' } });
  // The 99 in the push must not stand; the count stays what it was before.
  await expect.poll(() => count(page)).toBe(before);

  // Nothing is new any more in the services, and the push says 0 too. Pressing its notice must
  // therefore leave 0 and not -1, with only the chats on the badge.
  for (const notice of world.notifications.where(({ userId }) => userId === PEOPLE.main))
    notice.status = 'BEFORE';
  await dev(page).call('push', { notification: { title: 'Tavuro' }, data: { countNew: '0' } });
  await pressNewest(page);
  expect([await count(page), await badge(page)]).toEqual([0, [chats]]);
});

test('a follow request that was taken back says so, and its row goes', async ({
  page,
  services: { world },
}) => {
  const { id } = world.follows.add({
    userId: PEOPLE.newcomer,
    followingId: PEOPLE.main,
    followStatus: 'REQUESTED',
    createdAt: new Date().toISOString(),
  });
  await openSignedIn(page, world);
  await openScreen(page, 'FOLLOW_REQUEST_LIST', { userId: PEOPLE.main });
  const { name } = world.accounts.need(PEOPLE.newcomer);
  await expect(page.getByText(name!).first()).toBeVisible();
  // Removed behind the page's back: its row is still there to press, but the request is not.
  world.follows.delete(id);
  // The newest request comes first.
  await seen(page, 'button', 'Confirm').first().tap();
  await expect(page.getByRole('alert').last()).toHaveText('Content is not available');
  await expect(page.getByText(name!)).toHaveCount(0);
});

test('who accepts to be followed is shown so at once', async ({ page, services: { world } }) => {
  await start(page, world);
  // The one signed in asks to follow the newcomer, so the notice of acceptance goes to her and
  // comes from the newcomer.
  const pair = { userId: PEOPLE.main, followingId: PEOPLE.newcomer };
  const follow = world.follows.add({
    ...pair,
    followStatus: 'REQUESTED',
    createdAt: new Date().toISOString(),
  });
  await openScreen(page, 'OTHER_PROFILE', { userId: PEOPLE.newcomer });
  await expect(button(page, 'Requested')).toBeVisible();
  // Changed before the notice goes out, so that whatever the page asks for on hearing of it
  // already finds the new status.
  follow.followStatus = 'ACCEPTED';
  notify(world, {
    userId: PEOPLE.main,
    creatorId: PEOPLE.newcomer,
    notificationType: 'ACCEPTED_FOLLOW',
  });
  await expect(button(page, 'Following')).toBeVisible();
});

test('a chat message for the open conversation shows nothing, and its sender learns that it has arrived', async ({
  page,
  services: { world },
}) => {
  await start(page, world);
  const before = await count(page);
  const [open, other] = world.conversations.where(({ memberIds }) => memberIds.includes(PEOPLE.main));
  await openScreen(page, 'MESSAGE_DETAIL', { conversationCode: open!.code });
  const write = ({ code, memberIds }: typeof open & object) =>
    sendMessage(world, { conversationCode: code, userId: memberIds[1]!, message: 'Mai đi Huế không?' });

  const read = write(open!);
  // The status is read from the record that `sendMessage` returned, which changes in place once
  // the message has arrived.
  await expect.poll(() => read.status).toBe('RECEIVED');
  expect(await noticesOf(page)).toEqual([]);
  const unread = write(other!);
  await expect.poll(() => unread.status).toBe('RECEIVED');
  // Only the message for the conversation that is not open leaves a notice, though both arrive.
  expect(await noticesOf(page)).toHaveLength(1);
  // Chat messages do not raise the count of notices.
  expect(await count(page)).toBe(before);
});

test('a notice of the conversation in whose menu one is leads back to it, another one does not close it', async ({
  page,
  services: { world },
}) => {
  await start(page, world);
  // Pairs only, so that the one member who is not signed in is the sender.
  const [open, other] = world.conversations.where(
    ({ type, memberIds }) => type === 'PAIR' && memberIds.includes(PEOPLE.main),
  );
  const tell = async ({ code, memberIds }: typeof open & object, message: string) => {
    const userId = memberIds.find((id) => id !== PEOPLE.main)!;
    // The number of notices before sending; waiting for more of them makes sure that the press
    // hits this message's notice and not an older one.
    const shown = (await noticesOf(page)).length;
    sendMessage(world, { conversationCode: code, userId, message });
    await expect.poll(async () => (await noticesOf(page)).length).toBeGreaterThan(shown);
    await pressNewest(page);
    await expect(messages.getByText(message)).toBeInViewport();
  };
  // Conversations lying beneath may still be in the page, so only the visible one is looked at.
  // `tell` uses this constant, but is not called before it is set.
  const messages = page.getByTestId('messages').filter({ visible: true });
  const menu = page.getByRole('button', { name: 'Delete conversation' });
  const back = button(page, 'Back');

  await openScreen(page, 'MESSAGE_DETAIL', { conversationCode: open!.code });
  await button(page, 'Menu').tap();
  await expect(menu).toBeVisible();
  // An opened conversation takes its notices away a second later.
  await page.waitForTimeout(1200);
  await tell(open!, 'Mai đi Huế không?');
  // The notice belongs to the conversation under the menu, so its press has to close the menu.
  await expect(menu).toHaveCount(0);

  await tell(other!, 'Cà phê nhé?');
  // What lies beneath once went a second later.
  await page.waitForTimeout(1200);
  await back.tap();
  // The other conversation was opened above the first one, which must still be there with its
  // message.
  await expect(messages.getByText('Mai đi Huế không?')).toBeInViewport();
  await page.waitForTimeout(800);
  await back.tap();
  // The second "back" leaves no conversation, so the first one was not opened twice.
  await expect(messages).toHaveCount(0);
});
