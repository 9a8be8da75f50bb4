/*
 * Plays one evening with three accounts on two devices. An signs in on the first; Linh, on the
 * second, likes and comments on An's post and asks to follow; An answers and logs out. Minh then
 * signs in on An's device, and the app's store is searched for what An left. The steps build on
 * each other: the counts and notices expected later come from what was pressed before.
 */
import { PEOPLE, SAMPLE_PASSWORD } from '../services/accounts/samples';
import { asPerson, button, meet, type Person } from './person';
import { dev, expect, test, writePost } from './test';

const { main, newcomer, partner } = PEOPLE;

/** Signs in by the form: only then do the services send notices to this phone. */
const signIn = async (person: Person, email: string) => {
  await person.pressTab('Message');
  await person.pressButton('Sign-in Now');
  await person.pressButton('Sign in');
  await person.write('Email', email);
  await person.write('Password', SAMPLE_PASSWORD);
  await person.page.keyboard.press('Enter');
  await expect(person.see('tab', 'Home')).toBeVisible();
};

test('after a trip: answers and followers come in; who uses the phone next sees nothing of them', async ({
  browser,
  page,
  services: { world },
}) => {
  // Triples the time limit, as this journey is much longer than the others.
  test.slow();
  // Set before anybody signs in, because the language of an account changes the labels by which
  // the buttons are found.
  for (const id of [newcomer, partner]) world.accounts.need(id).settings = { language: 'en' };
  writePost(world, 'Hội An về đêm', { creatorId: newcomer });
  const an = asPerson(page);
  await page.goto('/');
  await an.pressButton('Skip');
  await signIn(an, 'an@tavuro.test');
  await an.pressTab('Profile');
  await expect(an.see('button', '0 Followers')).toBeVisible();

  const linh = await meet(browser, world, main);
  await linh.pressTab('Community');
  await linh.press(linh.see('button', 'Like').first());
  await linh.press(linh.see('button', 'Comment').first());
  await linh.write('Enter text', 'Đẹp quá! Đi mấy ngày vậy?');
  await linh.pressButton('Send');
  await expect(linh.see('button', '1 comment')).toBeVisible();
  await linh.press(linh.see('button', 'Lê Hà An').first());
  await linh.pressButton('Follow');
  // A request is not yet a follower: An's count goes from 0 to 1 only after "Confirm".
  await expect(linh.see('button', 'Requested')).toBeVisible();

  // Three notices for three deeds of Linh: the like, the comment and the request to follow.
  await an.pressButton('Notifications, 3');
  await an.pressButton('Confirm');
  await an.pressButton(/commented on your post/);
  await an.pressButton('Reply');
  await an.write('Enter text', 'Hai ngày thôi chị');
  await an.pressButton('Send');
  await expect(an.see('button', '2 comments')).toBeVisible();
  // The first step leaves the post, the second the notices, back to the profile with the number of
  // followers.
  await an.pressButton('Back');
  await an.pressButton('Back');
  await expect(an.see('button', '1 Followers')).toBeVisible();

  await an.pressButton('Menu');
  await an.pressButton('Logout');
  // The menu has a "Logout" too, so the button is looked for within the question.
  const question = an.see('dialog').filter({ hasText: 'Are you sure you want to logout?' });
  await an.press(button(question, 'Logout'));

  // Another name for the same page. Nothing is loaded anew in between, so logging out itself has
  // to clear the store in memory.
  const minh = an;
  await expect(minh.see('tab', 'Home')).toBeVisible();
  await signIn(minh, 'minh@tavuro.test');
  await minh.pressTab('Profile');
  await expect(minh.see('heading', 'Nguyễn Đức Minh')).toBeVisible();
  // Read once Minh's profile is shown, and as one text, so that a trace is found wherever in the
  // state it may be: An's address from the log-in, or the words of the reply.
  const known = await dev(page).state((state) => JSON.stringify(state));
  for (const trace of ['an@tavuro.test', 'Hai ngày thôi chị']) expect(known).not.toContain(trace);
});
