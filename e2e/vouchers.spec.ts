import { getCenter, hold } from './finger';
import { asPerson, button, field, seen, tab } from './person';
import { expect, openScreen, openSignedIn, test } from './test';

const toText = (day: Date) =>
  [day.getDate(), day.getMonth() + 1, day.getFullYear()]
    .map((part) => String(part).padStart(2, '0'))
    .join('/');
const inDays = (count: number) => toText(new Date(Date.now() + count * 24 * 3600 * 1000));

test('a voucher is made, although its pictures are refused once; it is found, changed, saved and deleted', async ({
  page,
  services: { world },
}) => {
  test.slow();
  await openSignedIn(page, world);
  await openScreen(page, 'VOUCHER');
  // A finger stays on the flag for a moment.
  await hold(page, await getCenter(button(page, /^Choose country/)), () => page.waitForTimeout(200));
  await page.getByRole('radio', { name: 'Việt Nam' }).tap();
  await button(page, 'Create new voucher').tap();
  await button(page, 'Close').tap();

  const { pressButton } = asPerson(page);
  // However often the form is refused, the first field that is wrong comes into view.
  for (const phone of ['090', '0905123456']) {
    await field(page, /Contact phone/).fill(phone);
    await expect(field(page, /Enter Voucher name/)).not.toBeInViewport();
    await pressButton('Create');
    await expect(field(page, /Enter Voucher name/)).toBeInViewport();
  }
  await field(page, /Enter Voucher name/).fill('Phở for two');
  await page.getByRole('combobox', { name: /Select Voucher Type/ }).tap();
  await page.getByRole('checkbox', { name: 'Stay' }).tap();
  await expect(page.getByRole('checkbox', { name: 'Stay' })).toBeChecked();
  await button(page, 'Done').tap();
  await field(page, /Start Date/).fill(inDays(0));
  await field(page, /End date/).fill(inDays(3));
  await button(page, 'Add Image').tap();
  for (const at of [0, 1]) await page.getByRole('checkbox').nth(at).tap();
  await button(page, /^Done/).tap();
  await button(page, 'Find a place').tap();
  await field(page).fill('cau rong');
  await page.getByRole('checkbox', { name: /Cầu Rồng/ }).tap();
  await button(page, 'Done').tap();

  // What has been written stands there after a look at another tab.
  await tab(page, 'Community').tap();
  await tab(page, 'Home').tap();
  await expect(field(page, /Enter Voucher name/)).toHaveValue('Phở for two');
  await field(page, /User Guide/).fill('Show it');
  await field(page, /Conditions apply/).fill('Weekdays');

  // Later than a second press would count as one with the first.
  world.obstruct('POST /media-contents/upload', { delay: 600, refuse: 'INTERNAL_SERVER_ERROR', status: 500 });
  await button(page, 'Create').tap();
  await expect(page.getByRole('alert').last()).toBeVisible();
  await button(page, 'Create').tap();
  await button(page, 'Close').tap();
  const [made, ...others] = world.vouchers.where(({ name }) => name === 'Phở for two');
  expect([made?.mediaIds.length, others.length]).toEqual([2, 0]);

  await expect(button(page, 'Phở for two')).toBeVisible();
  await button(page, 'My voucher').tap();
  await field(page).fill('Phở for');
  const card = button(page, 'Phở for two');
  await button(card.locator('..'), 'Menu').tap();
  await button(page, 'Edit').tap();
  await field(page, /End date/).fill(inDays(5));
  // The answer comes while the user is elsewhere: the form is gone when they are back.
  world.obstruct('updateVoucher', { delay: 800 });
  await button(page, 'Save').tap();
  await tab(page, 'Community').tap();
  await expect(page.getByText('Updated successfully')).toBeVisible();
  await tab(page, 'Home').tap();
  await expect(card).toContainText(inDays(5));

  await card.tap();
  // Similar vouchers, which may be here already, have such a button too.
  await seen(page, 'button', 'Save').first().tap();
  await expect.poll(() => world.bookmarks.where(({ voucherId }) => voucherId === made!.id)).toHaveLength(1);
  await button(page, 'Menu').tap();
  await button(page, 'Delete').tap();
  await button(page, 'Delete').tap();
  await expect(page.getByText('No result found')).toBeVisible();
});
