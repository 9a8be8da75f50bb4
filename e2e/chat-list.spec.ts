import { PEOPLE } from '../services/accounts/samples';
import { expect, openSignedIn, pressAgain, test } from './test';

const GROUP = 'Cà phê sáng thứ bảy';

test('a group is found, renamed and left by its admin, who hands it over first', async ({
  page,
  services: { world },
}) => {
  await openSignedIn(page, world);
  await page.getByRole('tab', { name: 'Message' }).tap();
  await page.getByRole('searchbox').fill('ca phe');
  const group = world.conversations.where(({ name }) => name === GROUP)[0]!;
  const rows = page.getByRole('button').filter({ hasText: GROUP });
  await expect(page.getByRole('button').filter({ hasText: 'Nguyễn Đức Minh' })).toHaveCount(0);
  await rows.tap();
  await page.getByRole('button', { name: 'Menu' }).tap();
  const menu = page.getByRole('dialog').filter({ hasText: 'See members' });

  await menu.getByRole('button', { name: 'Rename' }).tap();
  await page.getByRole('textbox', { name: 'Rename the group' }).fill('Cà phê chủ nhật');
  world.obstruct('POST /messages/conversation/rename', { refuse: 'OUT_OF_ORDER' });
  await page.getByRole('button', { name: 'Save' }).tap();
  await expect(page.getByRole('alert')).toBeVisible();
  await pressAgain(page.getByRole('button', { name: 'Save' }), menu.getByText('Cà phê chủ nhật'));

  await menu.getByRole('button', { name: 'Leave' }).tap();
  await page.getByRole('button', { name: 'Make a new admin' }).tap();
  await page.getByRole('checkbox', { name: 'Lê Quang Dũng' }).tap();
  await page.getByRole('button', { name: 'Done' }).tap();
  await page.getByRole('button', { name: 'Agree' }).tap();

  await expect(page.getByText('No result found')).toBeVisible();
  await expect.poll(() => group.memberIds).not.toContain(PEOPLE.main);
  expect(world.accounts.need(group.adminId!).name).toBe('Lê Quang Dũng');
});
