/*
 * Drives the app's account screens in a browser: signing up, proving an address with a code,
 * replacing a forgotten password, adding one to a Google account, and the words shown when a
 * request fails. Each test has its own page and its own `world`, whose mails, sessions and
 * accounts it reads or changes directly, and whose requests it can make fail with
 * `world.obstruct`. The helpers lead to the welcome and log-in forms, send a form off with Enter
 * and fetch a code from the mails. What the user sees is checked by its English words; whether
 * somebody is in, by the token in the app's store.
 */
import type { Page } from '@playwright/test';

import { PEOPLE, SAMPLE_EMAIL, SAMPLE_PASSWORD } from '../services/accounts/samples';
import type { World } from '../services/world';
import { button } from './person';
import { dev, expect, openScreen, test } from './test';

/**
 * Tells two kinds of code field apart: the screens for a new password say "Enter the verification
 * code" instead, which this text does not match.
 */
const CODE = 'Enter verification code';

/**
 * Several alerts can be on the page at once; the last in document order is the one that the tests
 * read.
 */
const message = (page: Page) => page.getByRole('alert').last();
/** In both languages: that of an account changes the labels. */
const TABS = { message: /^(Message|Tin nhắn)$/, profile: /^(Profile|Cá nhân)$/ };
const tab = (page: Page, name: keyof typeof TABS) => page.getByRole('tab', { name: TABS[name] });
/**
 * Looks at the store once and does not wait, so a test that expects a change wraps it in
 * `expect.poll`.
 */
const isSignedIn = (page: Page) => dev(page).state(({ profile }) => !!profile.token);

/**
 * Takes the way of a first visitor: past the introduction, then to the invitation that a guest
 * finds under the message tab. It returns only when the Google button is there, so callers can
 * press any button of the welcome screen next.
 */
const openWelcome = async (page: Page) => {
  await page.goto('/');
  await button(page, 'Skip').click();
  await tab(page, 'message').click();
  await button(page, 'Sign-in Now').click();
  await button(page, 'Sign in with Google').waitFor();
};
const openLogin = async (page: Page) => {
  await openWelcome(page);
  await button(page, 'Sign in').click();
};
/**
 * Placeholders match as parts of longer ones and without regard to case, so "Email" would also
 * find "Enter your email" if it were not exact. `send` is declared further down, which works
 * because this runs only within a test.
 */
const signIn = async (page: Page, email: string, password: string) => {
  await page.getByPlaceholder('Email', { exact: true }).fill(email);
  await send(page, 'Password', password);
};

/** Types into a field and sends the form off: its button would ignore presses as quick as a test's. */
const send = async (page: Page, placeholder: string, text: string) => {
  const field = page.getByPlaceholder(placeholder, { exact: true });
  await field.fill(text);
  await field.press('Enter');
};

/** The code of the newest mail, once there are so many to this address. */
const readMail = async ({ mails }: World, address: string, count = 1) => {
  // Filters anew at every call, because the services add to `mails` while the poll below is
  // waiting.
  const received = () => mails.filter(({ to }) => to === address);
  // The number must match exactly. After a resend, a caller passes 2: with 1 it could take the old
  // code before the second mail is there, or fail once it is.
  await expect.poll(() => received().length).toBe(count);
  return received()[0]!.code;
};

test('somebody new signs up with a code from the mail and is in after "Start"', async ({
  page,
  services: { world },
}) => {
  await openWelcome(page);
  await button(page, 'Sign up').click();
  await page.getByPlaceholder('Enter your name').fill('Nguyễn Thảo');
  await page.getByPlaceholder('Enter your email').fill(SAMPLE_EMAIL);
  // Seven letters are refused although the message asks for six characters; the same word with a
  // digit passes the form's check, and then the services' answer about the email appears.
  await page.getByPlaceholder('Enter your password').fill('matkhau');
  await button(page, 'Sign up').click();
  await expect(page.getByText('Password must be at least 6 characters')).toBeVisible();
  await send(page, 'Enter your password', 'matkhau1');
  await expect(page.getByText('This email is already in use')).toBeVisible();

  // Changing the address takes the refusal away before anything is sent. The password typed
  // earlier stays in its field, so Enter there is enough to send the form again.
  await page.getByPlaceholder('Enter your email').fill('thao@example.com');
  await expect(page.getByText('This email is already in use')).toBeHidden();
  await page.getByPlaceholder('Enter your password').press('Enter');
  // `getByText` does not see what is typed into a field, so this waits until the page itself names
  // the address, after the form has been accepted.
  await expect(page.getByText('thao@example.com')).toBeVisible();
  // Mail programs copy the blanks around a word along.
  await page.getByPlaceholder(CODE).fill(` ${await readMail(world, 'thao@example.com')} `);
  await button(page, 'Complete').click();
  await expect(page.getByRole('heading', { name: 'Signed up successfully' })).toBeVisible();
  // The right code alone does not sign in on this device: the app takes the token over only with
  // "Start".
  expect(await isSignedIn(page)).toBe(false);

  await button(page, 'Start').click();
  // Waits until the success screen has left the page, so that the press on the tab cannot come
  // while it is still closing.
  await expect(page.getByRole('heading', { name: 'Signed up successfully' })).toHaveCount(0);
  await tab(page, 'message').click();
  await expect(tab(page, 'message')).toHaveAttribute('aria-selected', 'true');
});

test('a wrong and an expired code are refused, a new one is good', async ({ page, services: { world } }) => {
  // The password of this account is right, but its address is not proved yet, so logging in sends
  // a mail and asks for the code.
  const email = 'unverified@tavuro.test';
  await openLogin(page);
  await signIn(page, email, SAMPLE_PASSWORD);
  // Read before the wrong attempt, as the same code is tried later, once it has expired.
  const code = await readMail(world, email);
  const refusal = page.getByText('The verification code is invalid!');
  await send(page, CODE, '000000');
  await expect(refusal).toBeVisible();

  // The services run in the process of the test, so the newest mail can be changed in place: an
  // end at 0 lies in the past and makes the right code too old.
  world.mails[0]!.until = 0;
  await page.getByPlaceholder(CODE).fill(code);
  // The first refusal has to go before Enter is pressed; otherwise the check after it would be met
  // by the old message.
  await expect(refusal).toBeHidden();
  await page.getByPlaceholder(CODE).press('Enter');
  await expect(refusal).toBeVisible();

  await button(page, 'Resend your verification code').click();
  await send(page, CODE, await readMail(world, email, 2));
  await button(page, 'Start').click();
  await expect.poll(() => isSignedIn(page)).toBe(true);
  // One session, although three codes were sent: the two refused ones opened none.
  expect(world.sessions.size).toBe(1);
});

test('who goes back instead of pressing "Start" leaves no session behind', async ({
  page,
  services: { world },
}) => {
  const email = 'unverified@tavuro.test';
  await openLogin(page);
  await signIn(page, email, SAMPLE_PASSWORD);
  await send(page, CODE, await readMail(world, email));
  await button(page, 'Start').waitFor();
  // The services open the session as soon as the code is accepted, before "Start". Without this
  // check, the zero after going back would also hold if there had never been one.
  expect(world.sessions.size).toBe(1);
  await page.goBack();
  await expect.poll(() => world.sessions.size).toBe(0);
});

test('a forgotten password is replaced with a code, and the new one opens the account', async ({
  page,
  services: { world },
}) => {
  // The clock must be in place before the page loads, so that the app's timers use it and the wait
  // for "Resend" can be skipped later.
  await page.clock.install();
  await openLogin(page);
  await page.getByPlaceholder('Email', { exact: true }).fill(SAMPLE_EMAIL);
  // A locator searches anew at each use, so this one also serves after the return to the log-in
  // form. The password typed here is what must be gone by then.
  const password = page.getByPlaceholder('Password', { exact: true });
  await password.fill(SAMPLE_PASSWORD);
  await page.getByRole('link', { name: 'Forgot Password?' }).click();
  for (const [email, answer] of [
    ['nobody@example.com', 'No account found with this email address'],
    ['blocked@tavuro.test', 'This email has been blocked'],
  ] as const) {
    await send(page, 'Enter your email', email);
    await expect(page.getByText(answer)).toBeVisible();
  }
  await page.getByPlaceholder('Enter your email').fill(SAMPLE_EMAIL);
  await button(page, 'Continue').click();
  // The code is not used; this only makes sure that the first mail is out, so that the later count
  // of 2 stands for the resent one.
  await readMail(world, SAMPLE_EMAIL);

  await expect(button(page, 'Resend')).toBeDisabled();
  // Jumps one minute ahead, 60,000 ms, after which the button can be pressed again.
  await page.clock.fastForward(60_000);
  await button(page, 'Resend').click();
  await page.getByPlaceholder('Enter the verification code').fill(await readMail(world, SAMPLE_EMAIL, 2));
  // Phones add a blank after a word that they have proposed.
  await send(page, 'Enter password', 'duong2bien ');
  await expect(message(page)).toHaveText('Password updated successfully');
  // The old one is worth nothing any more.
  await expect(password).toHaveValue('');
  await expect(page.getByPlaceholder('Email', { exact: true })).toHaveValue(SAMPLE_EMAIL);
  // The app has emptied the field itself, which must not bring up the complaint about a password
  // that is too short.
  await expect(page.getByText(/^Password must be/)).toHaveCount(0);

  await signIn(page, SAMPLE_EMAIL, SAMPLE_PASSWORD);
  await expect(message(page)).toHaveText('Email or Password is invalid!');
  // Typed without the blank that was added above, and still accepted: the blank did not become
  // part of the password.
  await signIn(page, SAMPLE_EMAIL, 'duong2bien');
  await expect.poll(() => isSignedIn(page)).toBe(true);
});

test('an account of Google gets a password from the log-in screen', async ({ page, services: { world } }) => {
  const email = 'google@tavuro.test';
  await openLogin(page);
  await signIn(page, email, 'whatever1');
  // Only the first request is refused. The second press gets through, and the single mail that
  // `readMail` expects shows that the refused one sent nothing.
  world.obstruct('POST /auth/send-verify-code', { refuse: 'OUT_OF_ORDER' });
  await button(page, 'Create password').click();
  await expect(message(page)).toHaveText('Something went wrong. Please try again.');
  await button(page, 'Back').click();
  await signIn(page, email, 'whatever1');
  await button(page, 'Create password').click();
  await page.getByPlaceholder('Enter password').fill('duong2bien');
  await page.getByPlaceholder(CODE).fill(await readMail(world, email));
  await button(page, 'Complete').click();
  await button(page, 'Start').click();
  await expect.poll(() => isSignedIn(page)).toBe(true);
});

test('a signed-in user makes a password, and changes it only with the old one', async ({
  page,
  services: { world },
}) => {
  const email = 'google@tavuro.test';
  // Signing in brings the language of the account with it, so it is set to English beforehand for
  // the labels that follow.
  world.accounts.need(PEOPLE.google).settings = { language: 'en' };
  await openWelcome(page);
  const user = { id: 'g', email, name: 'Google', photo: '' };
  await dev(page).call('setNextGoogle', { status: 'ok', user, idToken: `dev-google:${email}` });
  await button(page, 'Sign in with Google').click();
  await tab(page, 'profile').click();
  await expect(tab(page, 'profile')).toHaveAttribute('aria-selected', 'true');

  await openScreen(page, 'CREATE_PASSWORD');
  await page.getByPlaceholder('Password', { exact: true }).fill('duong2bien');
  await page.getByPlaceholder('Enter the verification code').fill(await readMail(world, email));
  await button(page, 'Save').click();
  await expect(message(page)).toHaveText('New password created successfully');
  // The next screen has a "Save" of its own; this one must be gone before that opens.
  await expect(button(page, 'Save')).toHaveCount(0);

  await openScreen(page, 'CHANGE_PASSWORD');
  // "Enter password" takes the old password, "Password" the new one. After the refusal only the
  // old one is typed again, as the new one is still in its field.
  await page.getByPlaceholder('Enter password').fill('wrong1');
  await page.getByPlaceholder('Password', { exact: true }).fill('nui3rung');
  await button(page, 'Save').click();
  await expect(page.getByText('Password is invalid')).toBeVisible();
  await send(page, 'Enter password', 'duong2bien');
  await expect(message(page)).toHaveText('Password changed successfully');
  await expect(button(page, 'Save')).toHaveCount(0);
});

const NO_ANSWER = { drop: true, times: 20 }; // The browser itself tries again and again.
/**
 * Here the reason is wrapped in JSON text instead of being a bare word like the others, and the
 * app has to find it in there.
 */
const deleted = JSON.stringify({ errorMessage: 'ACCOUNT_HAS_BEEN_DELETED' });
/**
 * Each row names a screen, values that pass its own checks, the request it sends, and pairs of an
 * obstacle and the words that must follow.
 */
const REFUSALS = [
  {
    screen: 'SIGN_UP',
    values: {
      'Enter your name': 'An',
      'Enter your email': 'an@example.com',
      'Enter your password': 'abcde1',
    },
    request: '/auth/register',
    answers: [
      [NO_ANSWER, "Can't connect to the network"],
      [{ status: 500, answer: {} }, 'Something went wrong'],
      [{ refuse: 'DISPOSABLE_DOMAIN' }, 'Your email is invalid!'],
      [{ refuse: 'EMAIL_NEED_VERIFY' }, 'This email is already in use'],
      [{ refuse: deleted }, 'This email has been blocked'],
    ],
  },
  {
    screen: 'VERIFY_SOCIAL_ACCOUNT',
    values: { 'Enter password': 'abcde1', [CODE]: 'ABCDEF' },
    request: '/auth/set-password',
    answers: [
      [NO_ANSWER, "Can't connect to the network"],
      [{ refuse: 'INVALID_CODE' }, 'The verification code is invalid!'],
      [{ refuse: 'EXPIRED_CODE' }, 'The verification code is expired'],
    ],
  },
  {
    screen: 'INPUT_CODE',
    values: { 'Enter the verification code': 'ABCDEF', 'Enter password': 'abcde1' },
    request: '/auth/reset-password',
    answers: [
      [NO_ANSWER, "Can't connect to the network"],
      [{ refuse: 'INVALID_CODE' }, 'The verification code is incorrect'],
      [{ refuse: 'EXPIRED_CODE' }, 'The verification code is expired'],
    ],
  },
] as const;

for (const { screen, values, request, answers } of REFUSALS)
  test(`${screen} tells what went wrong`, async ({ page, services: { world } }) => {
    await page.goto('/');
    await button(page, 'Skip').click();
    await openScreen(page, 'AUTHENTICATION', { screen, params: { email: 'an@example.com' } });
    const fields = Object.entries(values);
    // Filled in once for all answers: a failed attempt must leave the fields as they are.
    for (const [placeholder, text] of fields) await page.getByPlaceholder(placeholder).fill(text);
    for (const [obstacle, words] of answers) {
      // Set before the form is sent. The words differ within a screen, so a message left from one
      // answer cannot pass for the next.
      world.obstruct(`POST ${request}`, obstacle);
      // Entries keep the order of the table, so the field written last there sends the form: for
      // SIGN_UP it is "Enter your password".
      await page.getByPlaceholder(fields.at(-1)![0]).press('Enter');
      await expect(page.getByText(words).last()).toBeVisible();
    }
  });
