import type { BrowserContext } from '@playwright/test';

import { PEOPLE } from '../services/accounts/samples';
import type { World } from '../services/world';
import { button, field } from './person';
import { dev, expect, openScreen, openSignedIn, test } from './test';

const PAIR = `pair-${PEOPLE.main}-${PEOPLE.partner}`;

/** Signs somebody in and opens the conversation of the two. */
const enter = async (context: BrowserContext, world: World, userId: number) => {
  const page = await context.newPage();
  await openSignedIn(page, world, userId);
  const open = async (conversationCode = PAIR) => {
    await expect(page.getByRole('tablist')).toBeVisible();
    await openScreen(page, 'MESSAGE_DETAIL', { conversationCode });
    await expect(field(page)).toBeVisible();
  };
  await open();
  const write = async (text: string) => {
    await field(page).fill(text);
    await button(page, 'Send').tap();
  };
  return { page, open, write, messages: page.getByTestId('messages') };
};

test('two people write to each other; a broken line and a restart lose and double nothing', async ({
  browser,
  baseURL,
  services: { world },
}) => {
  test.slow();
  const [linhs, minhs] = await Promise.all([1, 2].map(() => browser.newContext({ baseURL, hasTouch: true })));
  const linh = await enter(linhs!, world, PEOPLE.main);
  const minh = await enter(minhs!, world, PEOPLE.partner);

  await field(minh.page).pressSequentially('Mai');
  await expect(linh.page.getByTestId('typing')).toBeVisible();
  await minh.write('Mai đi Huế không?');
  await expect(linh.messages.getByText('Mai đi Huế không?')).toBeInViewport();
  const question = [...world.messages.values()].at(-1)!;
  await expect.poll(() => question.readerIds).toContain(PEOPLE.main);
  await linh.write('Đi chứ!');
  await expect(minh.messages.getByText('Đi chứ!')).toBeInViewport();
  await expect(linh.page.getByTestId('typing')).toBeHidden();

  world.obstruct('SOCKET connect', { drop: true, times: Infinity });
  for (const socket of world.sockets) if (socket.data.userId === PEOPLE.main) socket.conn.close();
  const lines = Array.from({ length: 7 }, (_, index) => `Dòng ${index + 1}.`);
  for (const line of lines.slice(0, 3)) await linh.write(line);
  await expect.poll(() => dev(linh.page).stored('persist:messagePersist')).toContain(lines[2]);
  await linh.page.reload();
  await linh.open();
  for (const line of lines.slice(3, 6)) await linh.write(line);
  world.obstruct('SOCKET connect', {});
  await expect.poll(() => world.sockets.size).toBe(2);
  // It must not overtake those that still wait for their next attempt.
  await linh.write(lines[6]!);

  /** As they stand one below the other. */
  const textsOf = ({ messages }: typeof linh) =>
    messages.getByText(/^(Dòng \d\.|Đi chứ!|Mai đi Huế không\?)$/).evaluateAll((all) =>
      all
        .map((text) => ({ text: text.textContent, top: text.getBoundingClientRect().top }))
        .sort((one, other) => one.top - other.top)
        .map(({ text }) => text),
    );
  const expected = ['Mai đi Huế không?', 'Đi chứ!', ...lines];
  await expect.poll(() => textsOf(minh), { timeout: 20_000 }).toEqual(expected);
  expect(await textsOf(linh)).toEqual(expected);
  await expect(minh.messages.getByText(lines[6]!)).toBeInViewport();
});
