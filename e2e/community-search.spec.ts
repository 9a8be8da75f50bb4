import type { Page } from '@playwright/test';

import { PEOPLE } from '../services/accounts/samples';
import { button, field, seen, tab } from './person';
import { dev, expect, openScreen, openSignedIn, test } from './test';

const goBack = (page: Page) => button(page, 'Back').tap();

test('one word finds people, posts and places; a post opens, and somebody found can be written to', async ({
  page,
  services: { world },
}) => {
  const asked: string[] = [];
  page.on('request', (request) => {
    const sent = request.postData() ?? '';
    const [search] = /search(Users|Posts|Locations)Community/.exec(sent) ?? [];
    // Further pages come as the lists are looked through.
    if (search && sent.includes('"offset":0')) asked.push(search);
  });
  const [tuan] = world.accounts.where(({ name }) => name === 'Ngô Quang Tuấn');
  await openSignedIn(page, world);
  await tab(page, 'Community').tap();
  await button(page, 'Search').tap();

  // The search field has the focus at once.
  await expect(field(page)).toBeFocused();
  await page.keyboard.type('an', { delay: 30 });
  const person = button(page, /^Ngô Quang Tuấn, \d+ followers?/);
  await expect(person).toBeVisible();
  await tab(page, 'Location').tap();
  await expect(button(page, /At: .*An/)).toBeVisible();
  await tab(page, 'Post').tap();
  const post = seen(page, 'button', /^Hồ Thu Mai, /).first();
  await expect(post).toBeVisible();
  await tab(page, 'User').tap();
  await expect(person).toBeVisible();
  expect(asked).toEqual(['searchUsersCommunity', 'searchLocationsCommunity', 'searchPostsCommunity']);

  // A word that names nobody may stand in a post.
  await field(page).fill('hoàng hôn');
  await button(page, 'Search posts').tap();
  await expect(page.getByText('Hoàng hôn tím ở Ao Nang')).toBeVisible();
  await field(page).fill('an');

  await tab(page, 'Post').tap();
  await post.tap();
  await expect(page.getByRole('searchbox')).not.toBeInViewport();
  await goBack(page);
  await tab(page, 'User').tap();

  await seen(page, 'button', 'Inbox').first().tap();
  const writtenTo = () =>
    world.conversations.where(
      ({ type, memberIds }) =>
        type === 'PAIR' && memberIds.includes(PEOPLE.main) && memberIds.includes(tuan.id),
    )[0]?.code;
  await expect.poll(writtenTo).toBeTruthy();
  // The chat has taken the place of the search.
  await expect(page.getByRole('searchbox')).not.toBeInViewport();
});

test("one user's posts stay where they were while another user's are read above them", async ({
  page,
  services: { world },
}) => {
  const open = (userId: number) => openScreen(page, 'POST_LIST', { type: 2, userId });
  await openSignedIn(page, world);
  await tab(page, 'Community').tap();
  await expect(button(page, 'Search')).toBeVisible();
  await open(PEOPLE.main);
  const list = page.getByTestId('posts').first();
  const post = list.getByText('Chiều nay Mỹ Khê vắng đến lạ');
  await expect(button(list, 'Menu')).toBeVisible();
  await expect(async () => {
    await list.evaluate((view) => (view.scrollTop += 300));
    await expect(post).toBeInViewport({ timeout: 300 });
  }).toPass({ intervals: [100] });
  const place = () => post.boundingBox();
  const before = await place();

  await open(PEOPLE.partner);
  await expect(page.getByTestId('posts').last().getByText('Nguyễn Đức Minh').first()).toBeVisible();
  await goBack(page);
  await expect(page.getByTestId('posts')).toHaveCount(1);
  // Its first page comes anew.
  await expect.poll(() => dev(page).state(({ profile }) => profile.listPostProfile.length)).toBe(5);
  expect(await place()).toEqual(before);
  await expect(async () => {
    await list.evaluate((view) => (view.scrollTop += 600));
    await expect(list.getByText('Hạ Long trong sương')).toBeInViewport({ timeout: 300 });
  }).toPass({ intervals: [100] });
});
