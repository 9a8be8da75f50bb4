/*
 * Plays one newcomer's way from the welcome pages to a confirmed follower, with two people on two
 * pages of the same services. Thảo looks around as a guest, is asked to sign in when reporting a
 * place, registers with a mailed code and writes a post; Linh then finds and follows her. Each
 * part leans on the one before: the link needs the prepared post, and the search needs the new
 * account.
 */
import { PEOPLE } from '../services/accounts/samples';
import { drag } from './finger';
import { asPerson, meet } from './person';
import { expect, test, writePost } from './test';

test('the first hour: a look around as a guest, an account, a first post, a first follower and their notice', async ({
  browser,
  page,
  services: { world },
}) => {
  // Triples the time limit, as this is many journeys in one.
  test.slow();
  const place = world.places.WHERE.find(({ name }) => name === 'Chùa Cầu')!;
  // The mark-up in the text is what the feed shows as the link "Chùa Cầu", pressed further down.
  writePost(world, `Sáng sớm ở &[Chùa Cầu](whereId:${place.id}) chưa có ai.`);
  const thao = asPerson(page);
  const fill = (placeholder: string, text: string) => page.getByPlaceholder(placeholder).fill(text);

  await page.goto('/');
  for (const title of ['Everything About Travel', 'Comprehensive Support For Travel']) {
    await expect(thao.see('heading', title)).toBeInViewport();
    await drag(page, { x: 350, y: 300 }, { x: 50, y: 300 });
  }
  await thao.pressButton('Start');
  await thao.pressTab('Community');
  await thao.press(thao.see('link', 'Chùa Cầu'));
  await expect(thao.see('heading', 'Chùa Cầu')).toBeInViewport();
  // A guest's report would be refused once it is written.
  await thao.pressButton('Menu');
  await thao.pressButton('Report');
  await thao.pressButton('Sign-in Now');

  await thao.pressButton('Sign up');
  await fill('Enter your name', 'Nguyễn Thảo');
  await fill('Enter your email', 'thao@example.com');
  await fill('Enter your password', 'matkhau1');
  await thao.pressButton('Sign up');
  await expect(page.getByText('thao@example.com')).toBeVisible();
  // Leaves the code page and signs up again with the same details, which must lead back to it.
  await thao.pressButton('Back');
  await thao.pressButton('Sign up');
  await expect(page.getByText('thao@example.com')).toBeVisible();
  const [mail, ...others] = world.mails.filter(({ to }) => to === 'thao@example.com');
  // The second sign-up must not have sent another mail; the code of the only one is used.
  expect(others).toEqual([]);
  await fill('Enter verification code', mail!.code);
  await thao.pressButton('Complete');
  await thao.pressButton('Start');
  // After registering she is back at the place whose report made her sign in.
  await expect(thao.see('heading', 'Chùa Cầu')).toBeInViewport();
  await thao.pressButton('Back');

  await thao.pressTab('Profile');
  await thao.pressButton("Let's share something");
  await thao.write(/Use "@"/, 'Chuyến đi đầu tiên');
  await thao.pressButton('Post');
  await thao.hear('Post uploaded successfully');
  await expect(thao.see('button', /^Chuyến đi đầu tiên/)).toBeVisible();

  const linh = await meet(browser, world, PEOPLE.main);
  await linh.pressTab('Community');
  await linh.pressButton('Search');
  await linh.see('searchbox').fill('Nguyễn Thảo');
  await linh.pressButton(/^Nguyễn Thảo, 0 followers/);
  await expect(linh.see('button', /^Chuyến đi đầu tiên/)).toBeVisible();
  await linh.pressButton('Follow');
  // A follow starts as a request: it turns into "Following" only when the other side confirms.
  await expect(linh.see('button', 'Requested')).toBeVisible();

  await thao.pressButton('Notifications, 1');
  await expect(thao.see('button', /^Trần Khánh Linh sent you a follow request ./)).toBeVisible();
  await thao.pressButton('Confirm');
  // Linh does nothing here; her open page has to learn of the confirmation by itself.
  await expect(linh.see('button', 'Following')).toBeVisible();
  await thao.pressButton('Back');
  await expect(thao.see('button', /^1\s*Followers/)).toBeVisible();
});
