import type { Page } from '@playwright/test';

import { expect, openSignedIn, test } from './test';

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
