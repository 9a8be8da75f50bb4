import type { Browser, Locator, Page } from '@playwright/test';

import type { World } from '../services/world';
import { expect, openSignedIn, slowDown } from './test';

type Role = Parameters<Page['getByRole']>[0];
type Place = Page | Locator;

/** All things of a kind that are there to see; a text is their whole name. */
export const seen = (place: Place, role: Role, name?: string | RegExp) =>
  place.getByRole(role, { name, exact: typeof name === 'string' }).filter({ visible: true });
/* What somebody presses and fills in. Of several things the last one is meant, which lies on top. */
export const button = (place: Place, name: string | RegExp) => seen(place, 'button', name).last();
export const tab = (place: Place, name: string | RegExp) => seen(place, 'tab', name).last();
export const field = (place: Place, name?: string | RegExp) =>
  seen(place, 'textbox', name)
    .or(seen(place, 'searchbox', name))
    .last();

/** So soon after the last one, a press on the same control or spot counts as a double one. */
const PAUSE = 800;
const SAME_SPOT = 60;

/** Somebody with a phone, who presses one thing after another as they come into sight. */
export const asPerson = (page: Page) => {
  let last = { name: '', x: 0, y: 0, time: 0 };
  const see = (role: Role, name?: string | RegExp) => seen(page, role, name);
  const press = async (target: Locator) => {
    // While one screen gives way to another, both have a "Back".
    await expect(target).toHaveCount(1);
    // A browser would also push the neighbouring page of a pager halfway into sight.
    await target.evaluate((element) => element.scrollIntoView({ block: 'nearest', inline: 'nearest' }));
    // Its place is known only when it has stopped moving. A trial tap would count as the first of a double one.
    await (await target.elementHandle())!.waitForElementState('stable');
    const { x, y, width, height } = (await target.boundingBox())!;
    const spot = { name: String(target), x: x + width / 2, y: y + height / 2 };
    if (spot.name === last.name || Math.hypot(spot.x - last.x, spot.y - last.y) < SAME_SPOT)
      await page.waitForTimeout(Math.max(0, last.time + PAUSE - Date.now()));
    await target.tap();
    last = { ...spot, time: Date.now() };
  };
  return {
    page,
    see,
    press,
    pressButton: (name: string | RegExp) => press(see('button', name)),
    pressTab: (name: string | RegExp) => press(see('tab', name)),
    /** The button on the card that shows this. */
    near: (shown: string | RegExp, name: string) =>
      page
        .locator('div', { has: see('button', shown) })
        .filter({ has: see('button', name) })
        .last()
        .getByRole('button', { name, exact: true }),
    /** Writes into the one field of this name that is there to see. */
    async write(name: string | RegExp, text: string) {
      const field = see('textbox', name).or(see('searchbox', name));
      await expect(field).toHaveCount(1);
      await field.fill(text);
    },
    /** What the app tells for a moment. */
    hear: (text: string | RegExp) => expect(see('alert').filter({ hasText: text })).toBeVisible(),
  };
};
export type Person = ReturnType<typeof asPerson>;

/** Another person with a phone of their own, signed in; it hears what the services push. */
export const meet = async (browser: Browser, world: World, userId: number) => {
  const context = await browser.newContext({ baseURL: world.address });
  const phone = `phone of ${userId}`;
  await context.addInitScript((token) => localStorage.setItem('pushToken', token), phone);
  const page = await context.newPage();
  await slowDown(page);
  await openSignedIn(page, world, userId);
  for (const owned of world.sessions.values()) if (owned.userId === userId) owned.deviceToken = phone;
  return asPerson(page);
};

/** Takes the line away from a phone, with all that is open over it, until the returned function is called. */
export const loseLine = async ({ page }: Person, world: World, userId: number) => {
  await page.context().setOffline(true);
  for (const socket of world.sockets) if (socket.data.userId === userId) socket.conn.close();
  return () => page.context().setOffline(false);
};

/** The service takes the next change of that name, and the line breaks before it has answered; as above. */
export const loseAnswer = async (page: Page, mutation: string) => {
  let isLost = false;
  await page.route('**/graphql', async (route) => {
    if (isLost || !route.request().postData()?.includes(`mutation ${mutation}(`)) return route.fallback();
    isLost = true;
    await route.fetch();
    await page.context().setOffline(true);
    return route.abort();
  });
  return () => page.context().setOffline(false);
};
