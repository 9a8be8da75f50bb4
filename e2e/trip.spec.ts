import { PEOPLE } from '../services/accounts/samples';
import { addPlan } from '../services/plans/data';
import { loseLine, meet } from './person';
import { dev, expect, test } from './test';

const { main, newcomer } = PEOPLE;

test('on a trip: a planned place is marked, reviewed and shown to a friend, past a lost line', async ({
  browser,
  services: { world },
}) => {
  test.slow();
  const createdAt = new Date().toISOString();
  const { id: whereId, location } = world.places.WHERE.find(({ name }) => name === 'Chùa Cầu')!;
  addPlan(
    world,
    {
      userId: newcomer,
      createdAt,
      planName: 'Hội An cuối tuần',
      accessType: 'PUBLIC',
      status: 'COMPLETED',
      totalDay: 1,
    },
    [{ whereId, taskType: 'WHERE', taskDate: '0' }],
  );
  world.follows.add({ userId: main, followingId: newcomer, followStatus: 'ACCEPTED', createdAt });
  const [an, linh] = await Promise.all([meet(browser, world, newcomer), meet(browser, world, main)]);
  await dev(an.page).dispatch('Setting/updateLocationDetailSwipeGuideVisible', { isVisible: false });
  const { latitude, longitude } = location;
  await dev(an.page).call('setPosition', { latitude, longitude });

  // What the profile has told before must follow.
  await an.pressTab('Profile');
  await expect(an.page.getByText('0 Countries')).toBeVisible();
  await an.pressTab('Home');
  await an.pressButton('Plans');
  await an.press(an.page.getByText('Hội An cuối tuần'));
  await an.pressButton(/^Chùa Cầu/);
  await expect(an.see('heading', 'Chùa Cầu')).toBeInViewport();
  await an.press(an.see('button', 'Check in').first());
  await expect(an.page.getByText('Checked-in successfully!')).toBeVisible();
  await an.pressButton('Reviews');
  await an.write('Leave your points of view', 'Nhỏ mà đẹp, nên đi sớm.');
  await an.pressButton('Send');
  await an.hear('Post uploaded successfully');
  await expect(
    an.page
      .getByText(/^\d+ reviews?$/)
      .filter({ visible: true })
      .first(),
  ).toHaveText('1 review');
  await an.pressButton('Back');
  await expect(an.see('heading', 'Hội An cuối tuần')).toBeVisible();

  await an.pressTab('Profile');
  await expect(an.page.getByText('1 Country')).toBeVisible();
  await an.pressButton("Let's share something");
  await an.write(/Use "@"/, 'Hội An về đêm');
  await an.pressButton('Tag Location');
  await an.write('Enter keyword', 'chua cau');
  await an.pressButton(/^Chùa Cầu/);
  await an.pressButton('Add photos/video');
  for (const at of [0, 1]) await an.press(an.see('checkbox').nth(at));
  await an.pressButton('Done (2)');
  const findLine = await loseLine(an, world, newcomer);
  await an.pressButton('Post');
  await expect(an.see('button', 'Retry')).toBeVisible();
  await findLine();
  await an.pressButton('Retry');
  await an.hear('Post uploaded successfully');
  await an.pressButton(/^Hội An về đêm/);
  await expect(an.see('button', /^Picture/)).toHaveCount(2);
  await an.pressButton('Back');
  await an.pressButton(/^View map: I have traveled/);
  await expect(an.see('tab', 'All (1)')).toBeVisible();

  await linh.pressTab('Community');
  await linh.pressTab('Follow');
  await expect(linh.page.getByText('Hội An về đêm')).toBeVisible();
  await linh.press(linh.see('link', 'Chùa Cầu').first());
  await expect(linh.see('heading', 'Chùa Cầu')).toBeInViewport();
  await expect(linh.page.getByText('Nhỏ mà đẹp, nên đi sớm.').filter({ visible: true })).toHaveCount(1);
});
