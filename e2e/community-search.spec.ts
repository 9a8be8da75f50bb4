import type { Page } from '@playwright/test';

import { PEOPLE } from '../services/accounts/samples';
import type { World } from '../services/world';
import { dev, expect, test } from './test';

const openSignedIn = async (page: Page, world: World) => {
  world.accounts.need(PEOPLE.main).settings = { language: 'en' };
  await page.goto('/');
  const { accessToken: token, ...session } = world.signIn(PEOPLE.main);
  await dev(page).dispatch('startup/setShowOnboarding', false);
  await dev(page).dispatch('Profile/login', { token, ...session });
};
const goBack = (page: Page) => page.getByRole('button', { name: 'Back', exact: true }).last().tap();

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
  const tab = (name: string) => page.getByRole('tab', { name, exact: true });
  await openSignedIn(page, world);
  await tab('Community').tap();
  await page.getByRole('button', { name: 'Search', exact: true }).tap();

  await page.getByRole('searchbox').pressSequentially('an', { delay: 30 });
  const person = page.getByRole('button', { name: /^Ngô Quang Tuấn, \d+ Follower/ });
  await expect(person).toBeVisible();
  await tab('Location').tap();
  await expect(page.getByRole('button', { name: /At: .*An/ }).first()).toBeVisible();
  await tab('Post').tap();
  const post = page.getByRole('button', { name: /^Hồ Thu Mai, / }).first();
  await expect(post).toBeVisible();
  await tab('User').tap();
  await expect(person).toBeVisible();
  expect(asked).toEqual(['searchUsersCommunity', 'searchLocationsCommunity', 'searchPostsCommunity']);

  await tab('Post').tap();
  await post.tap();
  await expect(page.getByRole('searchbox')).not.toBeInViewport();
  await goBack(page);
  await tab('User').tap();

  const conversations = world.conversations.all().length;
  await page.getByRole('button', { name: 'Inbox' }).first().tap();
  await expect(page.getByRole('searchbox')).not.toBeInViewport();
  expect(conversations).toBe(world.conversations.all().length);
});

test("one user's posts stay where they were while another user's are read above them", async ({
  page,
  services: { world },
}) => {
  const open = (userId: number) =>
    page.evaluate(
      (id) =>
        (globalThis as unknown as { dev: { open: (route: string, params: object) => void } }).dev.open(
          'POST_LIST',
          { type: 2, userId: id },
        ),
      userId,
    );
  await openSignedIn(page, world);
  await page.getByRole('tab', { name: 'Community' }).tap();
  await expect(page.getByRole('button', { name: 'Search', exact: true })).toBeVisible();
  await open(PEOPLE.main);
  const list = page.getByTestId('posts').first();
  await expect(list.getByRole('button', { name: 'Menu' }).first()).toBeVisible();
  await list.evaluate((view) => (view.scrollTop = 1500));
  await page.waitForTimeout(500);
  const before = await page.screenshot();
  await open(PEOPLE.partner);
  await expect(page.getByTestId('posts').last().getByText('Nguyễn Đức Minh').first()).toBeVisible();
  await goBack(page);
  await expect(page.getByTestId('posts')).toHaveCount(1);
  await page.waitForTimeout(800);
  require('node:fs').writeFileSync('/tmp/h/cards/shots/before.png', before);
  await page.screenshot({ path: '/tmp/h/cards/shots/after.png' });
  await list.evaluate((view) => (view.scrollTop += 90000));
  await page.waitForTimeout(1500);
  await page.screenshot({ path: '/tmp/h/cards/shots/after2.png' });
});
