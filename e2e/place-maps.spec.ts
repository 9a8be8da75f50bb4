/*
 * Covers what ties places to maps: reviews, the user's own map, the way from an address to its
 * pin, and maps without visits or without a position. Since the map itself is hard to read from
 * the page, the tests ask `dev` for its pins and for the calls made to it. The results of sending,
 * deleting and sharing are compared with `world`. The tests share no data of their own, only
 * `movedTo`, which tells where the map was last sent.
 */
import type { Page } from '@playwright/test';

import { PEOPLE } from '../services/accounts/samples';
import { button, field, seen, tab } from './person';
import { dev, expect, openScreen, openSignedIn, test } from './test';

test('a review that could not be sent keeps its text, and stands on top once it has been', async ({
  page,
  services: { world },
}) => {
  await openSignedIn(page, world);
  await dev(page).dispatch('Setting/updateLocationDetailSwipeGuideVisible', { isVisible: false });
  const { id } = world.places.WHERE.find(({ name }) => name === 'Bãi biển Mỹ Khê')!;
  await openScreen(page, 'LOCATION_DETAIL', { data: { whereId: id }, isRating: true });
  const text = page.getByPlaceholder('Leave your points of view');
  await text.fill('Sóng êm, nước trong.');
  // Leaving with text written brings up a question; "No" keeps the form open, and the text is
  // still there to be sent.
  await button(page, 'Back').click();
  await button(page, 'No').click();

  world.obstacles.put('createPost', { refuse: 'INTERNAL_SERVER_ERROR' });
  await button(page, 'Send').click();
  await expect(page.getByText('Post failed!')).toBeVisible();
  await expect(text).toHaveValue('Sóng êm, nước trong.');
  await button(page, 'Retry').click();
  await expect(text).toHaveValue('');
  // The order is read from the store of the app, where the reviews of a place lie under its kind,
  // its id and the filter. The new post must be the first of them.
  const reviews = await dev(page).state(({ location }) => location.locationReviewJson);
  const post = world.posts.find(({ rawContent }) => rawContent === 'Sóng êm, nước trong.')!;
  expect(reviews[`WHERE-${id}-ALL`][0].id).toBe(post.id);
  // 50 is what goes out when no rating is touched, as here.
  expect(post).toMatchObject({ whereId: id, point: 50 });
});

test('the user takes a place from their map and shares the rest; a friend sees it by kinds', async ({
  page,
  services: { world },
}) => {
  await openSignedIn(page, world);
  await openScreen(page, 'MY_MAP');
  const handle = button(page, 'Map');
  // Counts the pins the map holds, not the cards in the list, so filtering by a tab is checked on
  // both.
  const pins = async () => (await dev(page).call<object[]>('mapPins')).length;
  await expect(tab(page, 'All (22)')).toBeVisible();
  await tab(page, 'Food: 4').click();
  await expect.poll(pins).toBe(4);
  await handle.click();
  await seen(page, 'button', 'Menu').first().click();
  await page.getByText('Delete', { exact: true }).click();
  await expect(page.getByText('Do you want to remove this location from your map?')).toBeVisible();
  await button(page, 'Delete').click();
  await expect(tab(page, 'Food: 3')).toBeVisible();
  // One of the 22 visits is gone; the others must be untouched.
  expect(world.visits.where(({ userId }) => userId === PEOPLE.main)).toHaveLength(21);

  await button(page, 'Share').click();
  await field(page).fill('Ba quốc gia');
  await button(page, 'Share').click();
  await expect(page.getByText('Post uploaded successfully')).toBeVisible();
  const post = world.posts.find(({ rawContent }) => rawContent === 'Ba quốc gia')!;

  await openScreen(page, 'POST_DETAIL', { id: post.id });
  await page.getByText('View map').click();
  // The shared map has to show the 21 places left after the deletion, with 3 for food instead of
  // 4.
  await expect(tab(page, 'All (21)')).toBeVisible();
  await tab(page, 'Food: 3').click();
  await handle.click();
  await expect(page.getByText('Chợ Nishiki').last()).toBeVisible();
});

/**
 * Latitude of the last region the map was told to move to, or `undefined` while there has been no
 * such call, which lets `expect.poll` go on waiting.
 */
const movedTo = async (page: Page) => {
  const regions = await dev(page).calls('map', 'animateToRegion');
  return (regions.at(-1) as [{ latitude: number }] | undefined)?.[0].latitude;
};

test('the address of a place leads back to it from elsewhere on the map', async ({
  page,
  services: { world },
}) => {
  await openSignedIn(page, world);
  await dev(page).dispatch('Setting/updateLocationDetailSwipeGuideVisible', { isVisible: false });
  const { id, location } = world.places.WHERE.find(({ name }) => name === 'Bãi biển Mỹ Khê')!;
  await openScreen(page, 'LOCATION_DETAIL', { data: { whereId: id } });
  const address = button(page, /^Address/);
  await address.click();
  // Sends the map elsewhere first. Without this, the latitude from the first press on the address
  // would still be the last one, and the check at the end would pass even if the second press did
  // nothing.
  await button(page, 'My location').click();
  await expect.poll(() => movedTo(page)).toBe(16.05);
  await button(page, 'Map').click();
  await address.click();
  await expect.poll(() => movedTo(page)).toBe(location.latitude);
});

test('the map of somebody who has been nowhere yet opens around them and says what fills it', async ({
  page,
  context,
  services: { world },
}) => {
  // Set before the app opens, so that the position is already there when the map asks for it.
  await context.setGeolocation({ latitude: 21.03, longitude: 105.85 });
  await openSignedIn(page, world, PEOPLE.newcomer);
  await openScreen(page, 'MY_MAP');
  await expect.poll(() => movedTo(page)).toBe(21.03);
  await expect(page.getByText(/^You have not checked in anywhere yet/).first()).toBeInViewport();
});

test.describe('with the position refused', () => {
  // Takes the permissions away for this group, so the pins have to come without a position to
  // centre on.
  test.use({ permissions: [] });
  test('the map of personal places has its pins at once', async ({ page, services: { world } }) => {
    await openSignedIn(page, world);
    await openScreen(page, 'PERSONAL_LOCATION_MAP');
    await page.getByTestId('map').waitFor();
    await expect.poll(async () => (await dev(page).call<object[]>('mapPins')).length).toBeGreaterThan(0);
  });
});
