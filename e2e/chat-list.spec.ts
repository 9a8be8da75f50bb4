import { PEOPLE } from '../services/accounts/samples';
import { button, field, tab } from './person';
import { expect, openSignedIn, pressAgain, test } from './test';

const GROUP = 'Cà phê sáng thứ bảy';

test('a group is found, renamed, gets a new cover and is left by its admin, who hands it over first', async ({
  page,
  services: { world },
}) => {
  await openSignedIn(page, world);
  await tab(page, /^Message/).tap();
  await field(page).fill('ca phe');
  const group = world.conversations.where(({ name }) => name === GROUP)[0]!;
  const rows = page.getByRole('button').filter({ hasText: GROUP });
  await expect(page.getByRole('button').filter({ hasText: 'Nguyễn Đức Minh' })).toHaveCount(0);
  await rows.tap();
  await button(page, 'Menu').tap();
  const menu = page.getByRole('dialog').filter({ hasText: 'See members' });

  await button(menu, 'Rename').tap();
  await field(page, 'Rename the group').fill('Cà phê chủ nhật');
  world.obstruct('POST /messages/conversation/rename', { refuse: 'OUT_OF_ORDER' });
  await button(page, 'Save').tap();
  await expect(page.getByRole('alert')).toBeVisible();
  await pressAgain(button(page, 'Save'), menu.getByText('Cà phê chủ nhật'));

  // The way to the photos takes the menu away.
  await button(menu, 'Change cover').tap();
  await page.getByRole('checkbox').first().tap();
  await button(page, /^Done/).tap();
  await expect.poll(() => group.avatarId).toBeTruthy();
  const messages = page.getByTestId('messages');
  await expect(messages.getByText('You changed the avatar of the conversation')).toBeVisible();
  await button(page, 'Menu').tap();

  await button(menu, 'Leave').tap();
  await button(page, 'Make a new admin').tap();
  await page.getByRole('checkbox', { name: 'Lê Quang Dũng' }).tap();
  await button(page, 'Done').tap();
  await button(page, 'Agree').tap();

  await expect(page.getByText('No result found')).toBeVisible();
  await expect.poll(() => group.memberIds).not.toContain(PEOPLE.main);
  expect(world.accounts.need(group.adminId!).name).toBe('Lê Quang Dũng');
});
