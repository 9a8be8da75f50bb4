import { PEOPLE } from '../services/accounts/samples';
import { asPerson, button, field, tab } from './person';
import { dev, expect, openScreen, openSignedIn, pressAgain, test } from './test';

test('the user changes what the profile tells, and others see what they may', async ({
  page,
  services: { world },
}) => {
  await openSignedIn(page, world);
  await tab(page, 'Profile').tap();
  await button(page, /^Đi để kể lại/).tap();
  await field(page, 'Describe yourself').fill('  Back from the sea ');
  world.obstruct('updateProfile', { refuse: 'INTERNAL_SERVER_ERROR' });
  await button(page, 'Save').tap();
  await expect(page.getByRole('alert').last()).toBeVisible();
  await pressAgain(button(page, 'Save'), button(page, 'Back from the sea'));

  await button(page, 'Change avatar photo').tap();
  await button(page, 'Select from photo library').tap();
  await page.getByRole('checkbox').first().tap();
  const before = world.accounts.need(PEOPLE.main).avatarId;
  await button(page, /^Done/).tap();
  await expect.poll(() => world.accounts.need(PEOPLE.main).avatarId).not.toBe(before);

  await openScreen(page, 'PROFILE_INFORMATION');
  await button(page, 'Edit profile').tap();
  await field(page, 'Occupation').fill('Sailor');
  await page.getByRole('switch', { name: /^Residence/ }).tap();
  await page.getByRole('switch', { name: /^Phone number/ }).tap();
  await button(page, 'Save').tap();
  await expect(button(page, 'Edit profile')).toBeVisible();

  // Another person on the same phone: the app need not start again.
  await dev(page).dispatch('Profile/logout');
  world.accounts.need(PEOPLE.partner).settings = { language: 'en' };
  await dev(page).signIn(world.signIn(PEOPLE.partner));
  await openScreen(page, 'OTHER_PROFILE', { userId: PEOPLE.main });
  await expect(page.getByText('(Sailor)')).toBeVisible();
  await openScreen(page, 'PROFILE_INFORMATION', { userId: PEOPLE.main });
  await expect(page.getByText('0905 123 456')).toBeVisible();
  await expect(page.getByText('Hải Châu, Đà Nẵng')).toHaveCount(0);
});

test('somebody is found among many followers, also after a look at theirs', async ({
  page,
  services: { world },
}) => {
  const { main, partner } = PEOPLE;
  await openSignedIn(page, world);
  const linh = asPerson(page);
  await openScreen(page, 'PROFILE_FOLLOW', { userId: main });
  const minh = linh.see('button', /^Nguyễn Đức Minh/);
  await linh.write('Enter username', 'Nguyễn');
  await expect(linh.see('button', /^Nguyễn/).first()).toBeVisible();
  await linh.write('Enter username', 'Đức Minh');
  await expect(minh).toBeVisible();
  await expect(linh.see('button', /^Nguyễn/)).toHaveCount(1);

  await openScreen(page, 'PROFILE_FOLLOW', { userId: partner });
  await linh.write('Enter username', 'Khánh Linh');
  await expect(linh.see('button', /^Trần Khánh Linh/)).toBeVisible();
  await linh.pressButton('Back');
  await expect(minh).toBeVisible();
});

test('what was saved last and is gone by now hides nothing that was saved before', async ({
  page,
  services: { world },
}) => {
  const { main: userId } = PEOPLE;
  for (let hour = 0; hour < 20; hour += 1) {
    const createdAt = new Date(world.start - hour * 60_000).toISOString();
    for (const gone of [{ postId: 99_998 }, { foodId: 99_998 }])
      world.bookmarks.add({ ...gone, userId, createdAt });
  }
  await openSignedIn(page, world);
  const linh = asPerson(page);
  await openScreen(page, 'PROFILE_BOOKMARK');
  const deletions = linh.see('button', 'Delete');
  await expect(deletions.nth(3)).toBeVisible();

  // What is saved on another screen stands in the list afterwards.
  const { id: whereId, name } = world.places.WHERE.find((place) => place.name === 'Bà Nà Hills')!;
  await dev(page).dispatch('Setting/updateLocationDetailSwipeGuideVisible', { isVisible: false });
  await openScreen(page, 'LOCATION_DETAIL', { data: { whereId } });
  await linh.press(linh.see('button', 'Save').first());
  await linh.hear('Saved');
  await linh.pressButton('Back');
  await expect(linh.see('button', name)).toBeVisible();

  await linh.pressTab('Posts');
  const notices = page.getByText('This content is unavailable').filter({ visible: true });
  await expect(notices.first()).toBeVisible();
  const countOf = () => world.bookmarks.where((row) => row.postId === 99_998).length;
  await linh.press(deletions.first());
  await linh.pressButton('Agree');
  await expect.poll(countOf).toBe(19);
});

test('the saved things stay where they were read when one more is saved from within', async ({
  page,
  services: { world },
}) => {
  const [unsaved, ...places] = world.places.WHERE.where(({ verifyStatus }) => verifyStatus === 'ACCEPTED');
  for (const row of world.bookmarks.where(({ userId }) => userId === PEOPLE.main))
    world.bookmarks.delete(row.id);
  for (const [minute, { id: whereId }] of places.slice(0, 40).entries())
    world.bookmarks.add({
      whereId,
      userId: PEOPLE.main,
      createdAt: new Date(world.start - minute * 60_000).toISOString(),
    });
  await openSignedIn(page, world);
  await dev(page).dispatch('Setting/updateLocationDetailSwipeGuideVisible', { isVisible: false });
  const linh = asPerson(page);
  await openScreen(page, 'PROFILE_BOOKMARK');
  const card = linh.see('button', places[32].name);
  await expect(linh.see('button', places[0].name)).toBeVisible();
  await page.mouse.move(195, 500);
  await expect(async () => {
    await page.mouse.wheel(0, 400);
    await expect(card).toBeInViewport({ timeout: 200 });
  }).toPass();
  await (await card.elementHandle())!.waitForElementState('stable');
  const top = async () => (await card.boundingBox())?.y;
  const place = await top();

  await openScreen(page, 'LOCATION_DETAIL', { data: { whereId: unsaved.id } });
  await linh.press(linh.see('button', 'Save').first());
  await linh.hear('Saved');
  await linh.pressButton('Back');
  await expect(card).toBeInViewport();
  await expect.poll(top).toBe(place);
});

test('own posts are found by month, by country and by area, also far down', async ({
  page,
  services: { world },
}) => {
  await openSignedIn(page, world);
  await tab(page, 'Profile').tap();
  await page.getByText('Your posts').scrollIntoViewIfNeeded();
  await tab(page, 'Location').tap();
  await button(page, 'Thái Lan').tap();
  await expect(page.getByRole('heading', { name: 'Thái Lan' })).toBeVisible();
  await button(page, 'Back').tap();
  await button(page, 'Search').tap();
  await tab(page, 'Location').tap();
  await field(page).fill('quang ninh');
  await expect(page.getByRole('heading', { name: 'Đà Nẵng' })).toHaveCount(0);
  await expect(page.getByRole('heading', { name: 'Quảng Ninh' })).toBeVisible();
});
