/*
 * Follows searches and places nearby from the home screen, and checks what is still there after a
 * step back, a failure, another country or a sign-in. Each test sets up its person first and then
 * goes by what is on the screen. Where a failure or a session is needed, it is made in the world
 * of the services, before the press or dispatch that depends on it.
 */
import type { Page } from '@playwright/test';

import { PEOPLE } from '../services/accounts/samples';
import { button, field, seen } from './person';
import { dev, expect, openSignedIn, pressAgain, test } from './test';

const search = (page: Page, name?: string | RegExp) => seen(page, 'search', name).last();
const back = (page: Page) => button(page, 'Back').tap();

test('a region is searched for, and stands among the recent searches afterwards', async ({
  page,
  services: { world },
}) => {
  await openSignedIn(page, world);
  await search(page).tap();
  await field(page).fill('lam dong');
  await button(page, /Lâm Đồng/).tap();
  await expect(page.getByText('Fascinating Experiences').last()).toBeVisible();
  await back(page);

  await search(page).tap();
  // The words of the last search must be gone, as the recent searches are expected in their place.
  await expect(field(page)).toHaveValue('');
  await expect(page.getByText('Recent searches')).toBeVisible();
  await button(page, /Lâm Đồng, Việt Nam/).tap();
  await expect(page.getByText('Weather').last()).toBeVisible();
});

test('what is near: one kind, limited to 300 metres, is whole again on the way back', async ({
  page,
  services: { world },
}) => {
  await openSignedIn(page, world);
  await button(page, 'Nearby').tap();
  await expect(page.getByText('Food Nearby')).toBeVisible();
  // Matches distances such as "300m" or "1.2km", one for each card, so that cards can be counted
  // whatever their names are.
  const cards = page.getByText(/^\d+(\.\d)?(k?m)$/);
  const all = await cards.count();
  await button(page, 'See more').tap();
  const count = page.getByText(/^Found \d+ locations?$/);
  await expect(count).toBeVisible();
  // Set only after the first list has come, so that the refusal meets the search that the switch
  // starts. Nothing lifts it before Retry, so the test counts on it being used up by one request.
  world.obstruct('searchPlaces', { refuse: 'INTERNAL_SERVER_ERROR' });
  await seen(page, 'switch', '300m').tap();
  await expect(page.getByText('Loading failed')).toBeVisible();
  await expect(count).toHaveCount(0);
  await button(page, 'Retry').tap();
  // The plural leaves out a single result, which would read "1 location".
  await expect(page.getByText(/^Found [0-3] locations$/)).toBeVisible();
  await back(page);
  // The limit belongs to the list alone: the cards behind it must be as many as before.
  await expect(cards).toHaveCount(all);
});

test('a search follows the country, and the page of a country names it again after one of its regions', async ({
  page,
  services: { world },
}) => {
  await openSignedIn(page, world);
  const choose = async (country: string) => {
    const row = button(page, country);
    await pressAgain(button(page, /^Choose country/), row);
    await row.tap();
    // Waits until the choice is closed, or the next step could still meet its rows.
    await expect(row).toBeHidden();
  };
  await search(page).tap();
  await field(page).fill('bangkok');
  await expect(page.getByText('No result found')).toBeVisible();
  await choose('Thái Lan');
  // Nothing was typed since the last result, so the change of country alone must have searched
  // again.
  await expect(button(page, /Bangkok, Thái Lan/)).toBeVisible();
  await choose('Việt Nam');
  // The same text once more.
  await field(page).fill('bangkok ');
  await expect(page.getByText('No result found')).toBeVisible();
  await choose('Thái Lan');

  // Behind its picture.
  await button(page, /^\S Thái Lan$/).tap();
  await expect(search(page, 'Thái Lan')).toBeVisible();
  await button(page, /^Bangkok/).tap();
  await expect(search(page, /^Bangkok/)).toBeVisible();
  await back(page);
  // The page of the region had put its own name into the search field; going back has to restore
  // that of the country.
  await expect(search(page, 'Thái Lan')).toBeVisible();
});

test('what a guest has found nearby is marked as saved once its owner signs in', async ({
  page,
  services: { world },
}) => {
  await page.goto('/');
  await dev(page).dispatch('startup/setShowOnboarding', false);
  await page.getByRole('tab').first().waitFor();
  await button(page, 'Nearby').tap();
  await expect(page.getByText('Food Nearby')).toBeVisible();
  const saved = button(page, 'Saved');
  // Without this, a mark that was there from the start would pass for one that the sign-in
  // brought.
  await expect(saved).toHaveCount(0);
  // The language has to be set before the session is made, as the texts are looked up in English.
  world.accounts.need(PEOPLE.main).settings = { language: 'en' };
  const { accessToken: token, ...session } = world.signIn(PEOPLE.main);
  await dev(page).dispatch('Profile/login', { token, ...session });
  // Attached is enough, since a marked card may lie outside the visible part of its row.
  await expect(saved.first()).toBeAttached();
});
