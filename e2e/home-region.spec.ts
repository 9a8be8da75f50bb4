/*
 * Drives the app through a region's page, its map and the stores on it, with a signed-in person
 * and a world of services that the test can read. The first test goes from the tabs of the page to
 * the map and compares the number of pins before and after each limit. The second writes a review,
 * leaves it unsent for another store and looks for traces of it there.
 */
import { asPerson, button, field, seen, tab } from './person';
import { dev, expect, openScreen, openSignedIn, test } from './test';

test('a region: its page, its map, and what the map is limited to', async ({ page, services: { world } }) => {
  await openSignedIn(page, world);
  // What is told of its places names the region too, and may be there before it.
  await button(page, 'Đà Nẵng').click();

  // The chips and the page go together.
  await page.getByText('Best tourist destinations').waitFor();
  await tab(page, 'Weather').click();
  await expect(page.getByText('Today')).toBeInViewport();
  await expect(page.getByRole('tab', { name: 'Weather', selected: true })).toBeVisible();
  // The wheel turns whatever is under the mouse, so the mouse has to be over the page first.
  await page.mouse.move(190, 600);
  // Turned again until the first tab is selected; the short timeout keeps a failed try from using
  // up the time.
  await expect(async () => {
    await page.mouse.wheel(0, -20_000);
    const first = page.getByRole('tab', { name: 'Tourist destination', selected: true });
    await expect(first).toBeVisible({ timeout: 300 });
  }).toPass();

  await button(page, 'Map').click();
  const pins = page.getByTestId(/^pin-/);
  // The page that slides down has such a tab, too.
  await button(page, 'TOP 10 PLACES').waitFor();
  await seen(page, 'tab', 'Stay').first().click();
  await expect(pins.first()).toBeAttached();
  // The measure for all that follows: each limit must give fewer pins, and lifting the first must
  // give exactly this many.
  const all = await pins.count();
  await button(page, 'TOP 10 PLACES').click();
  await expect.poll(() => pins.count()).toBeLessThan(all);
  await button(page, 'TOP 10 PLACES').click();
  await expect(pins).toHaveCount(all);

  const { press } = asPerson(page);
  await press(button(page, 'Filter'));
  await expect(button(page, 'Apply')).toBeVisible();
  // Closes the filter without applying it. It must open again afterwards.
  await page.keyboard.press('Escape');
  await expect(button(page, 'Apply')).toHaveCount(0);
  await press(button(page, 'Filter'));
  await page.getByLabel('From').fill('8000000');
  await button(page, 'Apply').click();
  await expect(page.getByTestId('filter-dot')).toBeVisible();
  await expect.poll(() => pins.count()).toBeLessThan(all);
});

test('what was written about one store is not there for the next one', async ({
  page,
  services: { world },
}) => {
  await openSignedIn(page, world);
  await dev(page).dispatch('Setting/updateLocationDetailSwipeGuideVisible', { isVisible: false });
  const [region] = world.regions.where(({ name }) => name === 'Đà Nẵng');
  const pageTitle = 'home.rental.services';
  await openScreen(page, 'HOME_MAP_LIST_MORE', { adId: region!.id, type: 1, pageTitle });
  await button(page, /Đặc sản Cô Ba/).click();

  const review = field(page, 'Leave your points of view');
  await review.fill('Half a review');
  await button(page, /Lều Trại Sơn Trà/).click();
  await button(page, 'Cancel post').click();
  await expect(page.getByRole('heading', { name: 'Lều Trại Sơn Trà' })).toBeInViewport();
  // The locator is looked up anew here, so this is the field of the second store, not the one that
  // was filled.
  await expect(review).toHaveValue('');

  // The second has taken the place of the first.
  await button(page, 'Back').click();
  // A single step back is enough to reach the search field. Had the second store been put on top
  // of the first, that one would show instead.
  await expect(field(page)).toBeInViewport();
});
