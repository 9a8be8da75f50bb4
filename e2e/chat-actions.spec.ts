import type { Page } from '@playwright/test';

import { PEOPLE } from '../services/accounts/samples';
import { sendMessage } from '../services/chat';
import { hold } from './finger';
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
  const choose = (name: string) => page.getByRole('dialog').getByRole('button', { name }).tap();
  const send = async (text: string) => {
    await page.getByRole('textbox').fill(text);
    await page.getByRole('button', { name: 'Send' }).tap();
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
  await page.getByRole('button', { name: 'Scroll to the newest message' }).tap();
  await expect(find('Nhớ chỗ này không?')).toBeInViewport();
});
