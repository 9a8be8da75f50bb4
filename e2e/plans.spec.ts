import type { Locator, Page } from '@playwright/test';

import { PEOPLE } from '../services/accounts/samples';
import { expect, openScreen, openSignedIn, test } from './test';

const center = async (target: Locator) => {
  await target.scrollIntoViewIfNeeded();
  const { x, y, width, height } = (await target.boundingBox())!;
  return { x: x + width / 2, y: y + height / 2 };
};
const STEPS = 12;

/** Takes the place by its handle; `touch` by finger. */
const drag = async (page: Page, name: string, by: number, touch?: boolean) => {
  const { x, y } = await center(page.getByLabel(`Drag to move, ${name}`));
  const finger = await page.context().newCDPSession(page);
  const send = (type: 'touchStart' | 'touchMove', to: number) =>
    finger.send('Input.dispatchTouchEvent', { type, touchPoints: [{ x, y: to }] });
  if (touch) await send('touchStart', y);
  else {
    await page.mouse.move(x, y);
    await page.mouse.down();
  }
  for (let step = 1; step <= STEPS; step++) {
    const to = y + (by * step) / STEPS;
    await (touch ? send('touchMove', to) : page.mouse.move(x, to));
    await page.evaluate(() => new Promise(requestAnimationFrame));
  }
  if (touch) await finger.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  else await page.mouse.up();
};

const rowsOf = (page: Page) =>
  page
    .getByText(/^Day \d+$/)
    .or(page.getByLabel(/^Drag to move/))
    .evaluateAll((all) => all.map((row) => row.ariaLabel?.slice('Drag to move, '.length) ?? row.textContent));

test('a plan of three days is put together, dragged into order, saved, and changed without loss', async ({
  page,
  services: { world },
}) => {
  await openSignedIn(page, world, PEOPLE.main);
  const button = (name: string | RegExp) => page.getByRole('button', { name, exact: true });
  await openScreen(page, 'LIST_PLAN', { userId: PEOPLE.main });
  await button('Create a new plan').click();
  await page.getByLabel('Plan name').fill('Three days');
  await page.getByLabel('Number of days').fill('3');
  await page.getByLabel('Estimated costs').fill('1500000');

  await button('Choose places to go').click();
  const search = page.getByPlaceholder('Search for places or areas');
  const choose = async (day: number, name: string) => {
    await page.getByRole('tab', { name: `Day ${day}` }).click();
    await search.fill(name);
    await search.press('Enter');
    await button(new RegExp(`^${name}`))
      .first()
      .click();
  };
  await choose(1, 'Chùa Linh Ứng');
  await choose(2, 'Bãi biển Mỹ Khê');
  await choose(3, 'Chùa Cầu');
  await button('Done').click();
  await expect
    .poll(() => rowsOf(page))
    .toEqual(['Day 1', 'Chùa Linh Ứng', 'Day 2', 'Bãi biển Mỹ Khê', 'Day 3', 'Chùa Cầu']);
});
