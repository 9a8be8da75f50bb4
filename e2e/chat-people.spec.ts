import { PEOPLE } from '../services/accounts/samples';
import { button, tab } from './person';
import { expect, openScreen, openSignedIn, test } from './test';

test('somebody finds a friend to write to, gathers a group, brings in one more and hands it over', async ({
  page,
  services: { world },
}) => {
  await openSignedIn(page, world);
  await tab(page, /^Message/).tap();
  const heading = (name: string) => page.getByRole('heading', { name, exact: true });
  const search = page.getByPlaceholder('Enter username');
  const messages = page.getByTestId('messages');

  await button(page, 'New message').tap();
  await search.fill('duc minh');
  await button(page, 'Nguyễn Đức Minh').tap();
  await expect(heading('New message')).toHaveCount(0);
  await expect(messages).toBeVisible();
  await button(page, 'Back').tap();
  await expect(messages).toBeHidden();

  await button(page, 'New message').tap();
  await page.getByText('Create a new group').tap();
  const done = button(page, 'Done');
  await page.getByRole('checkbox', { name: 'Lê Ngọc Mai' }).tap();
  await expect(done).toBeDisabled();
  // The strip of those who were chosen has come meanwhile.
  await page.getByRole('checkbox', { name: 'Hoàng Gia Khoa' }).tap();
  await done.tap();
  await expect(messages).toBeVisible();
  await expect(heading('New message')).toHaveCount(0);
  const findGroup = () => world.conversations.where(({ adminId }) => adminId === PEOPLE.main).at(-1)!;
  const { code: conversationCode, memberIds } = findGroup();
  expect(memberIds).toHaveLength(3);

  await openScreen(page, 'ADD_MEMBER', { conversationCode });
  await expect(page.getByRole('checkbox', { name: 'Phạm Hữu Tuấn' })).toBeVisible();
  await expect(page.getByRole('checkbox', { name: 'Lê Ngọc Mai' })).toHaveCount(0);
  await page.getByRole('checkbox', { name: 'Phạm Hữu Tuấn' }).tap();
  await button(page, 'Add').tap();
  await expect.poll(() => findGroup().memberIds.length).toBe(4);

  await openScreen(page, 'CHOOSE_NEW_MESSAGE_ADMIN', { conversationCode });
  await page.getByRole('checkbox', { name: 'Phạm Hữu Tuấn' }).tap();
  await done.tap();
  await expect(heading('Make a new admin')).toHaveCount(0);
  const newAdmin = world.accounts.need(
    world.conversations.where(({ code }) => code === conversationCode)[0]!.adminId!,
  );
  expect(newAdmin.name).toBe('Phạm Hữu Tuấn');
});
