import { dev, expect, test } from './test';

for (const [locale, home] of [
  ['vi-VN', 'Trang chủ'],
  ['en-GB', 'Home'],
] as const)
  test(`a first start in a ${locale} browser speaks its language`, async ({ browser, services }) => {
    const context = await browser.newContext({ locale, baseURL: services.address });
    const page = await context.newPage();
    await page.goto('/');
    await dev(page).dispatch('startup/setShowOnboarding', false);
    await expect(page.getByText(home, { exact: true })).toBeVisible();
    expect(await dev(page).state(({ profile, setting }) => [profile.token, setting.userColorScheme])).toEqual(
      ['', 'light'],
    );
    await context.close();
  });

test('a chosen language stays over a reload', async ({ page }) => {
  await page.goto('/');
  await dev(page).dispatch('startup/setShowOnboarding', false);
  await expect(page.getByText('Home', { exact: true })).toBeVisible();
  await dev(page).dispatch('Language/setLanguageLocal', 'vi');
  await expect(page.getByText('Trang chủ', { exact: true })).toBeVisible();
  await expect.poll(() => dev(page).stored('persist:languagePersist')).toContain('vi');
  await page.reload();
  await expect(page.getByText('Trang chủ', { exact: true })).toBeVisible();
});

test('state of an older layout is thrown away, once', async ({ page }) => {
  await page.goto('/');
  await dev(page).dispatch('startup/setShowOnboarding', false);
  await expect.poll(() => dev(page).stored('tavuro-persist')).toContain('showOnboarding\\":false');
  await page.evaluate(
    () =>
      new Promise((resolve) => {
        const open = indexedDB.open('tavuro', 1);
        open.onsuccess = () => {
          const change = open.result.transaction('values', 'readwrite');
          change.objectStore('values').put('1.0', 'reducerVersion');
          change.oncomplete = resolve;
        };
      }),
  );
  await page.reload();
  // The app starts anew while this looks on.
  await expect(async () => {
    expect(await dev(page).stored('reducerVersion')).toBe('2.0');
    expect(await dev(page).state(({ startup }) => startup.showOnboarding)).toBe(true);
  }).toPass();
  await dev(page).dispatch('startup/setShowOnboarding', false);
  await expect.poll(() => dev(page).stored('tavuro-persist')).toContain('showOnboarding\\":false');
  await page.reload();
  await expect(page.getByText('Home', { exact: true })).toBeVisible();
});

test('broken stored state does not lock anybody out', async ({ page }) => {
  await page.goto('/');
  await dev(page).dispatch('startup/setShowOnboarding', false);
  await expect(page.getByText('Home', { exact: true })).toBeVisible();
  await expect.poll(() => dev(page).stored('tavuro-persist')).toContain('showOnboarding\\":false');
  await page.evaluate(
    () =>
      new Promise((resolve) => {
        const open = indexedDB.open('tavuro', 1);
        open.onsuccess = () => {
          const change = open.result.transaction('values', 'readwrite');
          const values = change.objectStore('values');
          const read = values.get('tavuro-persist');
          read.onsuccess = () => {
            const root = JSON.parse(read.result);
            values.put(JSON.stringify({ ...root, cache: '{"broken' }), 'tavuro-persist');
          };
          values.put('no json', 'persist:settingPersist');
          change.oncomplete = resolve;
        };
      }),
  );
  await page.reload();
  await expect(page.getByText('Home', { exact: true })).toBeVisible();
});
