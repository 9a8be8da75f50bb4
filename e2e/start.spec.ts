/*
 * Checks what the app makes of its stored state and its surroundings when it starts: the browser's
 * language, a failed first request, and records that are outdated, broken or very long. The tests
 * open the app as a guest, change the store or the device's records through `dev`, and reload.
 * Saving happens some time after a change, so they poll the stored record before a reload that
 * depends on it.
 */
import { dev, expect, openAsGuest, test } from './test';

for (const [locale, first, other, chosen] of [
  ['vi-VN', 'Trang chủ', 'en', 'Home'],
  ['en-GB', 'Home', 'vi', 'Trang chủ'],
] as const)
  test.describe(`in a ${locale} browser`, () => {
    test.use({ locale });
    test('a first start speaks its language, later ones the chosen one', async ({ page }) => {
      await openAsGuest(page);
      await expect(page.getByText(first, { exact: true })).toBeVisible();
      const known = dev(page).state(({ profile, setting }) => [profile.token, setting.userColorScheme]);
      expect(await known).toEqual(['', 'light']);
      await dev(page).dispatch('Language/setLanguageLocal', other);
      await expect(page.getByText(chosen, { exact: true })).toBeVisible();
      // A reload before the choice is written would bring back the language of the browser.
      await expect.poll(() => dev(page).stored('persist:languagePersist')).toContain(other);
      await page.reload();
      await expect(page.getByText(chosen, { exact: true })).toBeVisible();
    });
  });

test('what a start has missed comes when a lost line is back', async ({
  page,
  context,
  services: { world },
}) => {
  const countCurrencies = () =>
    dev(page).state(({ generalInformation }) => generalInformation.currencyList.length);
  world.obstruct('getGeneralInformation', { refuse: 'OUT_OF_ORDER' });
  // Listens before the page is opened, as the answer could otherwise be gone before anybody waits
  // for it. The operation is recognised by its name in the body of the request.
  const refused = page.waitForResponse(
    (answer) => !!answer.request().postData()?.includes('getGeneralInformation'),
  );
  await page.goto('/');
  await refused;
  expect(await countCurrencies()).toBe(0);
  // Going offline and back makes the browser report a regained connection, upon which the app asks
  // again; the refusal was for one request only.
  await context.setOffline(true);
  await context.setOffline(false);
  await expect.poll(countCurrencies).toBe(2);
});

test('state of an older layout is thrown away, once', async ({ page }) => {
  await openAsGuest(page);
  // The parts of this record are JSON texts within JSON, hence the backslash before the quotation
  // mark.
  await expect.poll(() => dev(page).stored('tavuro-persist')).toContain('showOnboarding\\":false');
  await dev(page).store({ reducerVersion: '1.0' });
  await page.reload();
  // The app starts anew while this looks on.
  await expect(async () => {
    expect(await dev(page).stored('reducerVersion')).toBe('2.0');
    expect(await dev(page).state(({ startup }) => startup.showOnboarding)).toBe(true);
  }).toPass();
  // Passes the introduction again. After the next reload "Home" must appear directly, which shows
  // that the state is not thrown away a second time.
  await dev(page).signIn();
  await expect.poll(() => dev(page).stored('tavuro-persist')).toContain('showOnboarding\\":false');
  await page.reload();
  await expect(page.getByText('Home', { exact: true })).toBeVisible();
});

test('broken stored state does not lock anybody out', async ({ page }) => {
  await openAsGuest(page);
  await expect(page.getByText('Home', { exact: true })).toBeVisible();
  await expect.poll(() => dev(page).stored('tavuro-persist')).toContain('showOnboarding\\":false');
  // Only `cache` is spoilt: the outer record stays valid JSON, so the app meets the damage when it
  // reads that part. The settings are unreadable as a whole.
  const root = JSON.parse((await dev(page).stored('tavuro-persist'))!);
  await dev(page).store({
    'tavuro-persist': JSON.stringify({ ...root, cache: '{"broken' }),
    'persist:settingPersist': 'no json',
  });
  await page.reload();
  await expect(page.getByText('Home', { exact: true })).toBeVisible();
});

test('a long record is read like a short one', async ({ page }) => {
  await openAsGuest(page);
  await expect.poll(() => dev(page).stored('tavuro-persist')).toContain('showOnboarding\\":false');
  const root = (await dev(page).stored('tavuro-persist'))!;
  // JSON allows blanks at its end, so the content is the same with half a million characters more.
  await dev(page).store({ 'tavuro-persist': root + ' '.repeat(500_000) });
  await page.reload();
  await expect(page.getByText('Home', { exact: true })).toBeVisible();
  // Shows that the record was really read: had it been dropped, the introduction would be due
  // again.
  expect(await dev(page).state(({ startup }) => startup.showOnboarding)).toBe(false);
});
