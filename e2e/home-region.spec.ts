import { expect, openSignedIn, test } from './test';

test('a region: its page, its map, and what the map is limited to', async ({ page, services: { world } }) => {
  await openSignedIn(page, world);
  await page.getByText('Đà Nẵng').first().click();

  // The chips and the page go together.
  await page.getByText('Best tourist destinations').waitFor();
  await page.getByRole('tab', { name: 'Weather' }).click();
  await expect(page.getByText('Today')).toBeInViewport();
  await expect(page.getByRole('tab', { name: 'Weather', selected: true })).toBeVisible();
  await page.mouse.move(190, 600);
  await expect(async () => {
    await page.mouse.wheel(0, -20_000);
    const first = page.getByRole('tab', { name: 'Tourist destination', selected: true });
    await expect(first).toBeVisible({ timeout: 300 });
  }).toPass();

  await page.getByRole('button', { name: 'Map', exact: true }).click();
  const pins = page.getByTestId(/^pin-/);
  await page.getByRole('tab', { name: 'Stay' }).first().click();
  await expect(pins.first()).toBeAttached();
  const all = await pins.count();
  await page.getByRole('button', { name: 'TOP 10 PLACES' }).click();
  await expect.poll(() => pins.count()).toBeLessThan(all);
  await page.getByRole('button', { name: 'TOP 10 PLACES' }).click();
  await expect(pins).toHaveCount(all);

  await page.getByRole('button', { name: 'Filter' }).click();
  await page.getByLabel('From').fill('8000000');
  await page.getByRole('button', { name: 'Apply' }).click();
  await expect(page.getByTestId('filter-dot')).toBeVisible();
  await expect.poll(() => pins.count()).toBeLessThan(all);
});
