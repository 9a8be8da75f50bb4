import { PEOPLE } from '../services/accounts/samples';
import { button, seen, tab } from './person';
import { expect, openSignedIn, test, writePost } from './test';

const LOVERS = Array.from({ length: 12 }, (_, index) => 140 + index);

test('those who reacted are read by kind and followed; a refused follow goes back', async ({
  page,
  services: { world },
}) => {
  const post = writePost(world, 'Vừa tới Huế, trời đổ mưa', {
    reactions: new Map([[50, 'WOW'], ...LOVERS.map((id) => [id, 'LOVE'] as const)]),
  });
  const names = LOVERS.map((id) => world.accounts.need(id).name!);
  const findFollow = (id: number) =>
    world.follows.find(({ userId, followingId }) => userId === PEOPLE.main && followingId === id);
  for (const id of LOVERS) {
    const follow = findFollow(id);
    if (follow) world.follows.delete(follow.id);
  }
  await openSignedIn(page, world);
  await tab(page, 'Community').tap();

  await seen(page, 'button', '13 likes').first().tap();
  await expect(tab(page, 'All 13')).toHaveAttribute('aria-selected', 'true');
  await tab(page, 'Love 12').tap();
  const newest = page.getByText(names.at(-1)!, { exact: true }).last();
  await expect(newest).toBeInViewport();
  // The second page.
  await expect(async () => {
    await page.getByText(names[2], { exact: true }).last().scrollIntoViewIfNeeded({ timeout: 300 });
    await page.getByText(names[0], { exact: true }).last().scrollIntoViewIfNeeded({ timeout: 300 });
  }).toPass({ intervals: [100] });

  // Above the message that tells of the refusal.
  const row = page
    .locator('div', { hasText: names[3] })
    .filter({ has: button(page, 'View profile') })
    .last();
  world.obstruct('followUser', { refuse: 'INTERNAL_SERVER_ERROR', delay: 700 });
  await button(row, 'Follow').tap();
  await expect(button(row, 'Requested')).toBeVisible();
  await expect(button(row, 'Follow')).toBeVisible();
  expect(findFollow(LOVERS[3])).toBeUndefined();

  await button(row, 'Follow').tap();
  await expect.poll(() => findFollow(LOVERS[3])?.followStatus).toBe('REQUESTED');
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(seen(page, 'button', '13 likes').first()).toBeInViewport();
  expect(post.reactions.size).toBe(13);
});
