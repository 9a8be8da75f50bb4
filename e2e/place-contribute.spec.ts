/*
 * Drives one place through its life: proposed with pictures, edited while it still awaits
 * verification, then changed twice after acceptance. The test works the form as a user would and
 * reads the outcome from `world`, the state of the services. The order matters, because `made`,
 * taken from the first proposal, supplies the id for the later steps. From the moment it is marked
 * accepted, edits are looked for in `world.placeChanges` instead of in the place itself.
 */
import { button, field } from './person';
import { expect, openScreen, openSignedIn, pressAgain, test } from './test';

test('a place is proposed once, although its pictures are refused at first, and its change keeps the rest', async ({
  page,
  context,
  services: { world },
}) => {
  test.slow();
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation({ latitude: 16.05, longitude: 108.2 });
  await openSignedIn(page, world);
  await openScreen(page, 'CREATE_LOCATION');
  await field(page, /Enter location name/).fill('Quán mới');
  await page.getByRole('combobox', { name: /Choose a location category/ }).tap();
  await page.getByRole('radio', { name: 'Food' }).tap();
  await page.getByRole('combobox', { name: /Choose service categories/ }).tap();
  await page.getByRole('checkbox', { name: 'Restaurant' }).tap();
  await page.getByRole('checkbox', { name: 'Buffet' }).tap();
  await button(page, 'Done').tap();

  await button(page, 'Touch here').tap();
  // Without a name, `field` takes the last text or search box in sight, so the search of the map
  // must stand after the fields of the form.
  await field(page).fill('cau rong');
  await button(page, /Cầu Rồng/).tap();
  await button(page, 'Done').tap();
  await expect(field(page, /correct the address/)).toHaveValue(/^Nguyễn Văn Linh/);

  await button(page, 'Add Image/video').tap();
  for (const at of [0, 1]) await page.getByRole('checkbox').nth(at).tap();
  await button(page, /^Done/).tap();
  await field(page, /Price, Min/).fill('35000');
  await page.getByRole('checkbox', { name: 'Open 24/7' }).tap();
  await field(page, /Website/).fill('HTTPS://Quan.VN/Menu');

  // Later than a second press would count as one with the first.
  world.obstruct('POST /media-contents/upload', { delay: 600, refuse: 'INTERNAL_SERVER_ERROR', status: 500 });
  await button(page, 'Done').tap();
  await expect(page.getByRole('alert').last()).toHaveText('upload failure');
  // The alert above shows that the first attempt has ended, so this double press meets a form that
  // can be sent again.
  await button(page, 'Done').dblclick();
  await button(page, 'Rate location').tap();
  await expect(page.getByRole('heading', { name: 'Rate location' })).toBeVisible();

  // Both presses could have made a place; an empty `others` shows that one came of them.
  const [made, ...others] = world.places.FOOD.where(({ name }) => name === 'Quán mới');
  expect(others).toEqual([]);
  expect(made).toMatchObject({
    minPrice: 35_000,
    website: 'https://quan.vn/Menu',
    verifyStatus: 'REQUESTED',
  });
  expect(made!.mediaIds).toHaveLength(2);

  await button(page, 'Back').tap();
  await openScreen(page, 'CREATE_LOCATION', { location: { foodId: made!.id } });
  await field(page, /Enter location name/).fill('Quán cũ');
  await button(page, 'Done').tap();
  await expect(page.getByText('Location edited successfully!')).toBeVisible();
  await button(page, 'Close').tap();
  expect(world.places.FOOD.need(made!.id)).toMatchObject({ ...made, name: 'Quán cũ' });

  // From now on a change waits for approval.
  made!.verifyStatus = 'ACCEPTED';
  // Looks the waiting change up anew at each call, so the check at the end sees what the second
  // edit left.
  const getWanted = () => world.placeChanges.find(({ placeId }) => placeId === made!.id)?.wanted;
  const edit = () => openScreen(page, 'CREATE_LOCATION', { location: { foodId: made!.id } });
  await edit();
  await button(page, 'Adjust').tap();
  await field(page).fill('chua cau');
  await button(page, /Chùa Cầu/).tap();
  await pressAgain(button(page, 'Done'), button(page, 'Close'));
  await button(page, 'Close').tap();
  const { location } = getWanted()!;
  expect(location.areaLevel1).toBe('Quảng Nam');
  // What the second one sends of the address is looked up.
  location.areaLevel1 = undefined;
  await edit();
  // The stored price must have arrived before it is cleared, or filling the form late could bring
  // it back.
  await expect(field(page, /Price, Min/)).toHaveValue('35000');
  await field(page, /Price, Min/).fill('');
  await expect(field(page, /Price, Min/)).toHaveValue('');
  await button(page, 'Done').tap();
  await button(page, 'Close').tap();
  // The province was wiped from the waiting change above, so finding it here means that the second
  // edit supplied it again.
  expect(getWanted()).toMatchObject({ minPrice: undefined, location: { areaLevel1: 'Quảng Nam' } });

  await openScreen(page, 'LOCATION_DETAIL', { data: { foodId: made!.id }, showDataRequestedEdit: true });
  await expect(page.getByText('N/A').last()).toBeVisible();
});
