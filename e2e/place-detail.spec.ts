/*
 * Follows two visitors through the detail screen of a place: a guest who swipes, is asked to sign
 * in and scrolls through the reviews, and a signed-in user who checks in. The second test feeds
 * positions to the app through `dev` and counts the visits in `world`, so the messages on the
 * screen are compared with what was stored.
 */
import { PEOPLE } from '../services/accounts/samples';
import { button, seen } from './person';
import { dev, expect, openAsGuest, openScreen, openSignedIn, pressAgain, test } from './test';

const BEACH = 'Bãi biển Mỹ Khê';

test('a guest is shown the way to the map once, reads all reviews, and signs in to save', async ({
  page,
  services: { world },
}) => {
  await openAsGuest(page);
  await page.getByRole('tab').first().waitFor();
  const { id } = world.places.WHERE.find(({ name }) => name === BEACH)!;
  const open = () => openScreen(page, 'LOCATION_DETAIL', { data: { whereId: id } });
  await open();
  const guide = page.getByText('Swipe down to view the map');
  const handle = button(page, 'Map');
  await expect(guide).toBeVisible();
  // A slow swipe down the middle of a screen 390 wide, from near its top to near its bottom. The
  // steps give the app movements in between, as a finger would.
  await page.mouse.move(195, 90);
  await page.mouse.down();
  await page.mouse.move(195, 400, { steps: 5 });
  await page.mouse.move(195, 800, { steps: 5 });
  await page.mouse.up();
  await expect(guide).toBeHidden();
  await handle.click();
  await expect(page.getByRole('heading', { name: BEACH })).toBeInViewport();

  await seen(page, 'button', 'Save').first().click();
  await page.getByText('Not now').click();

  // Each review has a button for its comments.
  const reviews = page.getByRole('button', { name: 'Comment', exact: true });
  // The wheel turns whatever lies under the mouse, so the mouse has to rest over the list first.
  await page.mouse.move(195, 500);
  // The first 10 come without scrolling, then 10 more and the last 5. The short timeout lets a
  // failed count end soon, so that `toPass` turns the wheel again.
  for (const count of [10, 20, 25])
    await expect(async () => {
      if (count > 10) await page.mouse.wheel(0, 1500);
      await expect(reviews).toHaveCount(count, { timeout: 300 });
    }).toPass();
});

test('who stands at a place marks it as visited and is led to the review', async ({
  page,
  services: { world },
}) => {
  await openSignedIn(page, world, PEOPLE.main);
  // Puts the swipe guide away beforehand, since this test is about checking in.
  await dev(page).dispatch('Setting/updateLocationDetailSwipeGuideVisible', { isVisible: false });
  const { id, location } = world.places.FOOD.find(({ name }) => name === 'Cơm gà Bà Buội')!;
  const { latitude, longitude } = location as { latitude: number; longitude: number };
  const stand = (position: object | string) => dev(page).call('setPosition', position);
  const visits = () => world.visits.where(({ userId, foodId }) => userId === PEOPLE.main && foodId === id);
  await openScreen(page, 'LOCATION_DETAIL', { data: { foodId: id } });
  const flag = seen(page, 'button', 'Check in').first();

  await stand('PERMISSION_DENIED');
  await flag.click();
  await page.getByText('No, thanks').click();
  // 0.05 degrees of latitude are about 5.5 km, too far to count as standing there.
  await stand({ latitude: latitude + 0.05, longitude });
  await pressAgain(flag, page.getByText('Check-in failed!'));
  await page.getByText('Close', { exact: true }).click();
  // Neither the refused position nor the distant one may leave a visit behind.
  expect(visits()).toHaveLength(0);

  await stand({ latitude, longitude });
  await pressAgain(flag, page.getByText('Checked-in successfully!'));
  await button(page, 'Reviews').click();
  await expect(page.getByText('Your review')).toBeInViewport();
  expect(visits()).toHaveLength(1);
});
