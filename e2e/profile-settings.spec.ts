import { PEOPLE } from '../services/accounts/samples';
import { button, field, seen, tab } from './person';
import { expect, openScreen, openSignedIn, pressAgain, test } from './test';

test('somebody is blocked and forgiven, another may follow; the language, a saved place and a message to the team', async ({
  page,
  services: { world },
}) => {
  test.slow();
  const choice = (name: string) => page.getByRole('radio', { name }).filter({ visible: true });
  const { name } = world.accounts.need(PEOPLE.partner);
  await openSignedIn(page, world);

  await openScreen(page, 'OTHER_PROFILE', { userId: PEOPLE.partner, isGoBack: true });
  await button(page, 'Menu').tap();
  await button(page, 'Block').tap();
  await button(page, 'Block').tap();
  await expect(page.getByText('You have blocked this person')).toBeVisible();

  await tab(page, 'Profile').tap();
  await button(page, 'Menu').tap();
  await button(page, 'Setting').tap();
  await button(page, 'Blocked users').tap();
  const blocked = button(page, `Unblock ${name}`);
  world.obstruct('unblockUser', { refuse: 'INTERNAL_SERVER_ERROR' });
  for (const isRefused of [true, false]) {
    await pressAgain(blocked, button(page, 'Unblock'));
    await button(page, 'Unblock').tap();
    await expect(button(page, 'Unblock')).toBeHidden();
    if (isRefused) await expect(page.getByRole('alert').last()).toBeVisible();
  }
  await expect(blocked).toHaveCount(0);

  await button(page, 'Back').tap();
  await choice('Vietnamese').tap();
  await expect(tab(page, 'Trang chủ')).toBeVisible();
  await choice('Tiếng Anh').tap();
  await expect(tab(page, 'Home')).toBeVisible();

  await openScreen(page, 'NOTIFICATION');
  const countAsking = () =>
    world.follows.where((row) => row.followingId === PEOPLE.main && row.followStatus === 'REQUESTED').length;
  const asking = countAsking();
  await seen(page, 'button', 'Confirm').first().tap();
  await expect.poll(countAsking).toBe(asking - 1);

  const countSaved = () => world.bookmarks.where(({ userId }) => userId === PEOPLE.main).length;
  const before = countSaved();
  await openScreen(page, 'PROFILE_BOOKMARK');
  // The newest one has been blocked since; it can still be removed.
  await seen(page, 'button', 'Delete').first().tap();
  await button(page, 'Agree').tap();
  await expect.poll(countSaved).toBe(before - 1);

  await openScreen(page, 'PROFILE_FEEDBACK');
  const message = field(page, 'What problem are you having?');
  await message.fill('More maps, please');
  await button(page, 'Send').tap();
  await expect(page.getByText('More maps, please')).toBeVisible();
  await expect(message).toHaveValue('');
  await expect(page.getByText('Lỗi đã được sửa, bạn thử lại nhé.').first()).toBeVisible();
});
