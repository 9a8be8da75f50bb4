import type { Page } from '@playwright/test';

import { PEOPLE } from '../services/accounts/samples';
import { button } from './person';
import { dev, expect, openSignedIn, pressAgain, test } from './test';

const seen = (page: Page, role: 'button' | 'search' | 'switch' | 'link', name?: string | RegExp) =>
  page.getByRole(role, { name }).filter({ visible: true }).last();
const back = (page: Page) => seen(page, 'button', 'Back').tap();

test('a region is searched for, and stands among the recent searches afterwards', async ({
  page,
  services: { world },
}) => {
  await openSignedIn(page, world);
  await seen(page, 'search').tap();
  await page.getByRole('searchbox').last().fill('lam dong');
  await seen(page, 'button', /Lâm Đồng/).tap();
  await expect(page.getByText('Fascinating Experiences').last()).toBeVisible();
  await back(page);

  await seen(page, 'search').tap();
  await expect(page.getByRole('searchbox').last()).toHaveValue('');
  await expect(page.getByText('Recent searches')).toBeVisible();
  await seen(page, 'button', /Lâm Đồng, Việt Nam/).tap();
  await expect(page.getByText('Weather').last()).toBeVisible();
});

test('what is near: one kind, limited to 300 metres, is whole again on the way back', async ({
  page,
  services: { world },
}) => {
  await openSignedIn(page, world);
  await seen(page, 'button', 'Nearby').tap();
  await expect(page.getByText('Food Nearby')).toBeVisible();
  const cards = page.getByText(/^\d+(\.\d)?(k?m)$/);
  const all = await cards.count();
  await seen(page, 'button', 'See more').tap();
  await seen(page, 'switch', '300m').tap();
  await expect(page.getByText(/^Found [0-3] locations$/)).toBeVisible();
  await back(page);
  await expect(cards).toHaveCount(all);
});

test('a search follows the country, and the page of a country names it again after one of its regions', async ({
  page,
  services: { world },
}) => {
  await openSignedIn(page, world);
  const choose = async (country: string) => {
    const row = page.getByRole('button', { name: country, exact: true });
    await pressAgain(seen(page, 'button', /^Choose country/), row);
    await row.tap();
    await expect(row).toBeHidden();
  };
  await seen(page, 'search').tap();
  const field = page.getByRole('searchbox').last();
  await field.fill('bangkok');
  await expect(page.getByText('No result found')).toBeVisible();
  await choose('Thái Lan');
  await expect(seen(page, 'button', /Bangkok, Thái Lan/)).toBeVisible();
  await choose('Việt Nam');
  // The same text once more.
  await field.fill('bangkok ');
  await expect(page.getByText('No result found')).toBeVisible();
  await choose('Thái Lan');

  // Behind its picture.
  await seen(page, 'button', /^\S Thái Lan$/).tap();
  await expect(seen(page, 'search', 'Thái Lan')).toBeVisible();
  await seen(page, 'button', /^Bangkok/).tap();
  await expect(seen(page, 'search', /^Bangkok/)).toBeVisible();
  await back(page);
  await expect(seen(page, 'search', 'Thái Lan')).toBeVisible();
});

test('what a guest has found nearby is marked as saved once its owner signs in', async ({
  page,
  services: { world },
}) => {
  await page.goto('/');
  await dev(page).dispatch('startup/setShowOnboarding', false);
  await page.getByRole('tab').first().waitFor();
  await seen(page, 'button', 'Nearby').tap();
  await expect(page.getByText('Food Nearby')).toBeVisible();
  const saved = button(page, 'Saved');
  await expect(saved).toHaveCount(0);
  world.accounts.need(PEOPLE.main).settings = { language: 'en' };
  const { accessToken: token, ...session } = world.signIn(PEOPLE.main);
  await dev(page).dispatch('Profile/login', { token, ...session });
  await expect(saved.first()).toBeAttached();
});
