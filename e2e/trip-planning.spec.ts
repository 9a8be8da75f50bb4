import { PEOPLE } from '../services/accounts/samples';
import { meet } from './person';
import { expect, test } from './test';

test('before a trip: places are found and saved, planned for two days, and talked over with a friend', async ({
  browser,
  services: { world },
}) => {
  test.slow();
  const [an, linh] = await Promise.all([
    meet(browser, world, PEOPLE.newcomer),
    meet(browser, world, PEOPLE.main),
  ]);
  world.follows.add({
    userId: PEOPLE.newcomer,
    followingId: PEOPLE.main,
    followStatus: 'ACCEPTED',
    createdAt: new Date().toISOString(),
  });

  await an.press(an.see('search'));
  await an.write('Enter keyword', 'quang nam');
  await an.pressButton(/Quảng Nam Quảng Nam/);
  await an.pressButton('Đi là nhớ mãi');
  await an.pressButton('Chùa Cầu');
  // The guide to the map stays until it has been followed.
  await expect(an.page.getByText('Swipe down to view the map')).toBeVisible();
  await an.pressButton('Map');
  await expect(an.page.getByText('Swipe down to view the map')).toBeHidden();
  await an.pressButton('Map');
  await expect(an.see('heading', 'Chùa Cầu')).toBeInViewport();
  await an.press(an.see('button', 'Save').first());
  await an.hear('Saved');
  await an.pressButton('Back');
  await expect(an.see('heading', 'Đi là nhớ mãi')).toBeVisible();
  await expect(an.see('button', 'Saved')).toHaveCount(1);
  await an.press(an.near('Rừng dừa Bảy Mẫu', 'Save'));
  await expect(an.see('button', 'Saved')).toHaveCount(2);
  await an.pressButton('Back');
  await expect(an.see('search', 'Quảng Nam')).toBeVisible();
  await an.pressButton('Back');

  await an.pressButton('Plans');
  await an.pressButton('Create a new plan');
  await an.write('Plan name', 'Hội An cuối tuần');
  await an.write('Number of days', '2');
  await an.pressButton('Choose places to go');
  await an.pressButton('Saved');
  await an.pressButton('Chùa Cầu');
  await an.pressTab('Day 2');
  await an.pressButton('Rừng dừa Bảy Mẫu');
  await an.pressButton('Done');
  await an.pressButton('Create');
  await an.hear('Plan created successfully');
  await an.pressButton('Menu');
  await an.pressButton('Share plan');
  await an.write(/Use "@"/, 'Hai ngày ở Hội An, ai góp ý với!');
  await an.pressButton('Post');
  await an.pressButton('Yes');
  await an.hear('Post uploaded successfully');

  await an.pressTab('Community');
  await an.pressTab('Plans');
  await expect(an.page.getByText('Hai ngày ở Hội An').first()).toBeVisible();
  await an.press(an.see('button', 'Share').first());
  await an.pressButton('Send in message');
  await an.pressButton('Send');
  await expect(an.see('button', 'Sent')).toBeVisible();
  await an.pressButton('Close');

  await linh.pressTab(/^Message/);
  await linh.pressButton(/Lê Hà An/);
  const messages = linh.page.getByTestId('messages');
  await linh.press(messages.getByText('Hai ngày ở Hội An'));
  await expect(linh.page.getByText('Hội An cuối tuần').filter({ visible: true })).toBeVisible();
  await linh.pressButton('Back');

  await linh.write('Enter text', 'Nhớ mang áo mưa nha!');
  await linh.pressButton('Send');

  await an.pressTab('Message, 1');
  await an.pressButton(/Nhớ mang áo mưa nha!/);
  await an.write('Enter text', 'Em cảm ơn chị!');
  await an.pressButton('Send');
  await expect(messages.getByText('Em cảm ơn chị!')).toBeInViewport();
  await an.pressButton('Back');
  await expect(an.see('tab', 'Message')).toBeVisible();
});
