import type { Page } from '@playwright/test';

import { PEOPLE } from '../services/accounts/samples';
import { sendMessage } from '../services/chat';
import type { MessageRow } from '../services/chat/data';
import { tellBlockStatus } from '../services/chat/live';
import { drag, hold } from './finger';
import { button, field, seen, tab } from './person';
import { expect, openScreen, openSignedIn, test } from './test';

const PAIR = `pair-${PEOPLE.main}-${PEOPLE.partner}`;

/** Holds a finger on a message until its menu is there, and gives back how far the message has moved. */
const openMenu = async (page: Page, text: string) => {
  const { x, y } = (await page.getByText(text, { exact: true }).last().boundingBox())!;
  await hold(page, { x: x + 5, y: y + 5 }, () => expect(page.getByRole('dialog')).toBeVisible());
  // The release may count as a press on the menu.
  await page.waitForTimeout(300);
  return Math.abs((await page.getByRole('dialog').getByText(text, { exact: true }).boundingBox())!.y - y);
};

test('a held message is answered, gets a reaction and is taken back', async ({
  page,
  services: { world },
}) => {
  await openSignedIn(page, world);
  await openScreen(page, 'MESSAGE_DETAIL', { conversationCode: PAIR });
  const choose = (name: string) => button(page.getByRole('dialog'), new RegExp(name)).tap();
  const send = async (text: string) => {
    await field(page).fill(text);
    await button(page, 'Send').tap();
  };
  const find = (text: string) => [...world.messages.values()].find(({ message }) => message === text);

  expect(await openMenu(page, 'Ok bạn hiền.')).toBeLessThan(3);
  await choose('Love');
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect.poll(() => find('Ok bạn hiền.')?.reactions.get(PEOPLE.main)?.emoticonId).toBe('LOVE');

  await openMenu(page, 'Ok bạn hiền.');
  await choose('Reply');
  await send('Hẹn mai nha');
  await expect.poll(() => find('Hẹn mai nha')?.replyingMessageId).toBe(find('Ok bạn hiền.')?._id);

  await openMenu(page, 'Hẹn mai nha');
  await choose('Delete');
  await expect(page.getByText('You unsent the message').first()).toBeInViewport();
});

test('the quote of an old message leads to it, and from there on to newer ones', async ({
  page,
  services: { world },
}) => {
  const write = (message: string) =>
    sendMessage(world, { conversationCode: PAIR, userId: PEOPLE.partner, message });
  const old = write('Hẹn ở cổng chùa');
  for (let number = 1; number <= 400; number += 1) write(`Tin ${number}`);
  write('Nhớ chỗ này không?').replyingMessageId = old._id;
  await openSignedIn(page, world);
  await openScreen(page, 'MESSAGE_DETAIL', { conversationCode: PAIR });
  const find = (text: string) => page.getByTestId('messages').getByText(text, { exact: true });

  await find('Hẹn ở cổng chùa').tap();
  await expect(find('Tin 1')).toBeInViewport({ timeout: 8000 });
  await expect(find('Hẹn ở cổng chùa')).toBeInViewport();

  // One screen after the other, nothing is left out.
  for (let number = 10; number <= 70; number += 10) {
    await find(`Tin ${number}`).scrollIntoViewIfNeeded();
    await expect(find(`Tin ${number}`)).toBeInViewport();
  }
  await button(page, 'Scroll to the newest message').tap();
  await expect(find('Nhớ chỗ này không?')).toBeInViewport();
});

test('what the service refuses does not count as sent, neither for who forwards it nor in the list', async ({
  page,
  services: { world },
}) => {
  await openSignedIn(page, world);
  await tab(page, 'Message').tap();
  await openScreen(page, 'MESSAGE_DETAIL', { conversationCode: PAIR });
  await openMenu(page, 'Ok bạn hiền.');
  await button(page.getByRole('dialog'), /Forward/).tap();
  await tab(page, 'Group').tap();
  const name = 'Cà phê sáng thứ bảy';
  await page.getByPlaceholder('Enter the group name').fill(name);
  const forward = seen(page, 'button', /^(Send|Retry|Sent)$/);
  await expect(forward).toHaveCount(1);

  world.obstruct('SOCKET addMessage', { answer: { error: { message: 'OUT_OF_ORDER' } } });
  await forward.tap();
  await expect(forward).toHaveText('Retry');
  // Soon it is also sent again by itself.
  await expect(async () => {
    if ((await forward.textContent()) === 'Retry') await forward.tap({ timeout: 500 });
    await expect(forward).toHaveText('Sent', { timeout: 1000 });
  }).toPass();
  const isCopy = ({ isForward, message }: MessageRow) => isForward && message === 'Ok bạn hiền.';
  expect([...world.messages.values()].filter(isCopy)).toHaveLength(1);

  await button(page, 'Close').tap();
  // Also what is sent again by itself.
  world.obstruct('SOCKET addMessage', { answer: { error: { message: 'OUT_OF_ORDER' } }, times: 100 });
  await field(page).fill('Mai gặp nhé');
  await button(page, 'Send').tap();
  await expect(button(page, 'Retry')).toBeVisible();
  await button(page, 'Back').tap();
  // The mark of a failure is a character of the icon font.
  await expect(page.getByRole('button').filter({ hasText: /Mai gặp nhé[\uE000-\uF8FF]/ })).toBeVisible();
});

test('a long message unfolds below its first lines and folds in view; where somebody is blocked, nothing is offered that fails', async ({
  page,
  services: { world },
}) => {
  const message = `Lịch trình:\n${'Sáng đi chợ nổi, trưa ăn bún cá, chiều về. '.repeat(60)}`;
  sendMessage(world, { conversationCode: PAIR, userId: PEOPLE.partner, message });
  await openSignedIn(page, world);
  await openScreen(page, 'MESSAGE_DETAIL', { conversationCode: PAIR });
  const text = page.getByText(/^Lịch trình/).last();
  const topOf = async () => (await text.boundingBox())!.y;
  await expect(text).toBeInViewport();
  const { y, height } = (await text.boundingBox())!;
  await page.getByRole('link', { name: 'See more' }).tap();
  await expect.poll(async () => (await text.boundingBox())!.height).toBeGreaterThan(height * 2);
  expect(Math.abs((await topOf()) - y)).toBeLessThan(3);

  // Folded from further down it comes back into view.
  await drag(page, { x: 200, y: 700 }, { x: 200, y: 150 });
  await expect.poll(topOf).toBeLessThan(0);
  await page.touchscreen.tap(200, 400);
  await expect.poll(async () => (await text.boundingBox())!.height).toBe(height);
  await expect(text).toBeInViewport({ ratio: 1 });

  const dialog = page.getByRole('dialog');
  await openMenu(page, 'Ok bạn hiền.');
  await expect(button(dialog, /Reply/)).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(dialog).toBeHidden();

  world.blocks.add({ userId: PEOPLE.partner, blockedId: PEOPLE.main, createdAt: new Date().toISOString() });
  tellBlockStatus(world, PEOPLE.partner, PEOPLE.main);
  await expect(page.getByText('Cannot contact this user')).toBeVisible();
  await openMenu(page, 'Ok bạn hiền.');
  await expect(dialog.getByRole('button').filter({ hasText: /./ })).toHaveText([/Forward$/, /Copy$/]);
});
