import { PEOPLE, SAMPLE_EMAIL, SAMPLE_PASSWORD } from '../services/accounts/samples';
import { sendMessage } from '../services/chat';
import { button, field, meet } from './person';
import { dev, expect, openAsGuest, openScreen, openSignedIn, test, writePost } from './test';

const PAIR = `pair-${PEOPLE.main}-${PEOPLE.partner}`;

test('a shared post that its writer has closed since is not shown in the chat any more', async ({
  page,
  services: { world },
}) => {
  const post = writePost(world, 'Quán quen của mình');
  const last = [...world.messages.values()].findLast(({ conversationCode }) => conversationCode === PAIR)!;
  Object.assign(last, { messageType: 'SHARE_POST_MESSAGE', message: '', postId: post.id });
  await openSignedIn(page, world);
  const open = () => openScreen(page, 'MESSAGE_DETAIL', { conversationCode: PAIR });
  await open();
  const text = page.getByTestId('messages').getByText('Quán quen của mình');
  await expect(text).toBeVisible();
  await button(page, 'Back').tap();
  await expect(text).toBeHidden();

  post.accessType = 'PRIVATE';
  await open();
  await expect(page.getByTestId('messages').getByText('This content is unavailable')).toBeVisible();
  await expect(text).toBeHidden();
});

test('a muted conversation moves up in the list, by a silent push or when one comes back to it', async ({
  browser,
  services: { world },
}) => {
  const linh = await meet(browser, world, PEOPLE.main);
  const muted = world.conversations.find(({ mutedIds }) => mutedIds.includes(PEOPLE.main))!;
  const write = (conversationCode: string, message: string) =>
    sendMessage(world, { conversationCode, userId: PEOPLE.partner, message });
  const first = () =>
    dev(linh.page).state(
      ({ message }) =>
        message.conversations.find((one: { conversationType: string }) => one.conversationType !== 'SYSTEM')
          ?.conversationCode,
    );
  await linh.pressTab(/Message/);
  await expect.poll(first).toBe(PAIR);
  write(muted.code, 'Đi chụp ảnh không?');
  await expect.poll(first).toBe(muted.code);
  expect(await dev(linh.page).calls('notifications', 'show')).toEqual([]);

  // From now on no push reaches the phone.
  for (const session of world.sessions.values()) session.deviceToken = undefined;
  await linh.press(linh.see('button', /Photo walk/).first());
  await expect(linh.page.getByTestId('messages')).toBeVisible();
  write(PAIR, 'Mai nhé');
  await linh.pressButton('Back');
  await expect.poll(first).toBe(PAIR);
});

test('a sign-in that was left by "Back" leaves no session behind', async ({ page, services: { world } }) => {
  await openAsGuest(page);
  await expect(page.getByRole('tablist')).toBeVisible();
  await openScreen(page, 'AUTHENTICATION', { screen: 'LOGIN' });
  await field(page, 'Email').fill(SAMPLE_EMAIL);
  await field(page, 'Password').fill(SAMPLE_PASSWORD);
  world.obstruct('POST /auth/login', { delay: 1500 });
  const answer = page.waitForResponse(/auth\/login/);
  await button(page, 'Sign in').tap();
  await button(page, 'Back').tap();
  expect((await answer).ok()).toBe(true);
  await expect.poll(() => world.sessions.size).toBe(0);
  expect(await dev(page).state(({ profile }) => profile.token)).toBe('');
});
