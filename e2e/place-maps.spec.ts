import { PEOPLE } from '../services/accounts/samples';
import { tab } from './person';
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
  await page.getByRole('button', { name: 'Back' }).last().click();
  await page.getByRole('button', { name: 'No', exact: true }).click();

  world.obstacles.put('createPost', { refuse: 'INTERNAL_SERVER_ERROR' });
  await page.getByRole('button', { name: 'Send', exact: true }).click();
  await expect(page.getByText('Post failed!')).toBeVisible();
  await expect(text).toHaveValue('Sóng êm, nước trong.');
  await page.getByRole('button', { name: 'Retry' }).click();
  await expect(text).toHaveValue('');
  const reviews = await dev(page).state(({ location }) => location.locationReviewJson);
  const post = world.posts.find(({ rawContent }) => rawContent === 'Sóng êm, nước trong.')!;
  expect(reviews[`WHERE-${id}-ALL`][0].id).toBe(post.id);
  expect(post).toMatchObject({ whereId: id, point: 50 });
});

test('the user takes a place from their map and shares the rest; a friend sees it by kinds', async ({
  page,
  services: { world },
}) => {
  await openSignedIn(page, world);
  await openScreen(page, 'MY_MAP');
  const handle = page.getByRole('button', { name: 'Map', exact: true }).last();
  const pins = async () => (await dev(page).call<object[]>('mapPins')).length;
  await expect(tab(page, 'All (22)')).toBeVisible();
  await tab(page, 'Food: 4').click();
  await expect.poll(pins).toBe(4);
  await handle.click();
  await page.getByRole('button', { name: 'Menu', exact: true }).first().click();
  await page.getByText('Delete', { exact: true }).click();
  await expect(page.getByText('Do you want to remove this location from your map?')).toBeVisible();
  await page.getByRole('button', { name: 'Delete', exact: true }).last().click();
  await expect(tab(page, 'Food: 3')).toBeVisible();
  expect(world.visits.where(({ userId }) => userId === PEOPLE.main)).toHaveLength(21);

  await page.getByRole('button', { name: 'Share', exact: true }).last().click();
  await page.getByRole('textbox').last().fill('Ba quốc gia');
  await page.getByRole('button', { name: 'Share', exact: true }).last().click();
  await expect(page.getByText('Post uploaded successfully')).toBeVisible();
  const post = world.posts.find(({ rawContent }) => rawContent === 'Ba quốc gia')!;

  await openScreen(page, 'POST_DETAIL', { id: post.id });
  await page.getByText('View map').click();
  await expect(tab(page, 'All (21)')).toBeVisible();
  await tab(page, 'Food: 3').click();
  await handle.click();
  await expect(page.getByText('Chợ Nishiki').last()).toBeVisible();
});
