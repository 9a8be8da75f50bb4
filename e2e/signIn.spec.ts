/*
 * Takes a new visitor through the introduction and the sign-in form, including wrong input, a lost
 * network, a late log-out answer and accounts in special states. Most tests start with
 * `openWelcome`, which comes from the message tab, and end with `expectSignedIn`, which expects to
 * be back on that tab. `signIn` needs the form to be open already. Signing in can change the app's
 * language, so the helpers used afterwards accept both languages.
 */
import type { Page } from '@playwright/test';

import { PEOPLE, SAMPLE_EMAIL, SAMPLE_PASSWORD } from '../services/accounts/samples';
import { drag } from './finger';
import { button } from './person';
import { dev, expect, test } from './test';

/**
 * An older message may still be on the page, so the last one counts. The locator is looked up anew
 * at each use.
 */
const message = (page: Page) => page.getByRole('alert').last();
/** Signing in changes to the language of the account. */
const TABS = {
  home: /^(Home|Trang chủ)/,
  community: /^(Community|Cộng đồng)/,
  message: /^(Message|Tin nhắn)/,
};
/**
 * The patterns are anchored only at the start, so a tab name with something after it, such as
 * "Message 3", still matches.
 */
const tab = (page: Page, name: keyof typeof TABS) => page.getByRole('tab', { name: TABS[name] });
const expectTab = (page: Page, name: keyof typeof TABS) =>
  expect(tab(page, name)).toHaveAttribute('aria-selected', 'true');

const swipeLeft = (page: Page) => drag(page, { x: 350, y: 300 }, { x: 50, y: 300 });

/** A guest on the community tab wants to see the messages, and is invited to sign in. */
const openWelcome = async (page: Page) => {
  await page.goto('/');
  await button(page, 'Skip').click();
  // Stopping at another tab first makes the later check meaningful: ending on the message tab then
  // shows that the app remembered the wish, not merely the last open tab.
  await tab(page, 'community').click();
  await expectTab(page, 'community');
  await tab(page, 'message').click();
  await button(page, 'Sign-in Now').click();
  await expect(page.getByRole('heading', { name: 'Welcome to Tavuro' })).toBeVisible();
  await button(page, 'Sign in with Google').waitFor();
};

const fillIn = async (page: Page, email: string, password = SAMPLE_PASSWORD) => {
  await page.getByPlaceholder('Email').fill(email);
  await page.getByPlaceholder('Password').fill(password);
};
/**
 * A missing password is passed on as undefined, which makes `fillIn` use the sample password.
 */
const signIn = async (page: Page, email: string, password?: string) => {
  await fillIn(page, email, password);
  await page.getByPlaceholder('Password').press('Enter');
};

const expectSignedIn = async (page: Page, userId: number) => {
  // Waiting for the form to vanish and the tab to appear comes first, because the state below is
  // read only once.
  await expect(page.getByPlaceholder(/Password|Mật khẩu/)).toHaveCount(0);
  await expectTab(page, 'message');
  expect(await dev(page).state(({ profile }) => [!!profile.token, profile.currentUserId])).toEqual([
    true,
    userId,
  ]);
};

test('a first start swipes through the introduction to the tabs, and never sees it again', async ({
  page,
}) => {
  await page.goto('/');
  // The pages of the introduction lie side by side, and one outside the screen would still count
  // as visible; only the viewport check tells which is shown.
  await expect(page.getByRole('heading', { name: 'Everything About Travel' })).toBeInViewport();
  await swipeLeft(page);
  await expect(page.getByRole('heading', { name: 'Comprehensive Support For Travel' })).toBeInViewport();
  await swipeLeft(page);
  await button(page, 'Start').click();
  await expectTab(page, 'home');
  await expect(button(page, 'Start')).toHaveCount(0);
  // The reload must wait until the flag is stored. The backslash is there because the stored text
  // is JSON inside JSON, with its quotes escaped.
  await expect.poll(() => dev(page).stored('tavuro-persist')).toContain('showOnboarding\\":false');
  await page.reload();
  await expectTab(page, 'home');
  await expect(button(page, 'Skip')).toHaveCount(0);
});

test('a guest learns what is wrong with the form, signs in and is where they wanted to go', async ({
  page,
}) => {
  await openWelcome(page);
  await button(page, 'Sign in').click();
  // Both fields are wrong at once: an address without a domain, and five characters where six are
  // needed.
  await fillIn(page, 'linh', '12345');
  await button(page, 'Sign in').click();
  await expect(page.getByText('Email is invalid!')).toBeVisible();
  await expect(page.getByText('Password must be at least 6 characters')).toBeVisible();

  // Six characters pass the form's own check, so this time the answer concerns the account.
  await signIn(page, SAMPLE_EMAIL, 'wrong1');
  await expect(message(page)).toHaveText('Email or Password is invalid!');
  // What is needed next stays free while the message is there.
  await page.getByRole('link', { name: 'Forgot Password?' }).click({ trial: true, timeout: 1500 });
  await page.context().setOffline(true);
  await expect(page.getByText("Can't connect to the network")).toBeInViewport();
  // The notice covers no button of the form.
  await button(page, 'Sign in with Apple').click({ trial: true });
  await signIn(page, SAMPLE_EMAIL);
  await expect(message(page)).toHaveText("Can't connect to the network");
  await page.context().setOffline(false);

  await signIn(page, SAMPLE_EMAIL);
  await expectSignedIn(page, PEOPLE.main);
});

test('a log-out on a slow line does not end the next sign-in', async ({ page, services }) => {
  await openWelcome(page);
  await button(page, 'Sign in').click();
  await signIn(page, SAMPLE_EMAIL);
  await expectSignedIn(page, PEOPLE.main);

  services.world.obstruct('POST /auth/logout', { delay: 3000 });
  // Starts listening before the log-out is sent and is awaited only later, so the answer cannot be
  // missed.
  const left = page.waitForResponse((response) => response.url().endsWith('/auth/logout'));
  await dev(page).dispatch('Profile/logout');
  // The first sign-in may have changed the language, and the button names and placeholders below
  // are English.
  await dev(page).dispatch('Language/setLanguageLocal', 'en');
  await tab(page, 'message').click();
  await button(page, 'Sign-in Now').click();
  await button(page, 'Sign in').click();
  await signIn(page, 'minh@tavuro.test');
  await expect.poll(() => dev(page).state(({ profile }) => profile.currentUserId)).toBe(PEOPLE.partner);
  await left;
  // A further request after the late answer gives the app time to act on it; once this profile has
  // arrived, the account must still be the partner's.
  await dev(page).dispatch('Profile/getProfileRequest', { id: PEOPLE.newcomer });
  await expect
    .poll(() => dev(page).state(({ profile }) => profile.objectUsers[3]?.introduction))
    .toBeDefined();
  expect(await dev(page).state(({ profile }) => profile.currentUserId)).toBe(PEOPLE.partner);
});

test('a blocked account reads why and asks for help; going back ends that', async ({
  page,
  services: { world },
}) => {
  await openWelcome(page);
  await button(page, 'Sign in').click();
  await signIn(page, 'blocked@tavuro.test');
  await expect(page.getByRole('heading', { name: 'Account was Locked' })).toBeVisible();
  await button(page, 'Contact & Support').click();
  await expect(page.getByText('- Fake account')).toBeVisible();
  // An empty feedback cannot be sent; the button is pressed only after the text is filled in.
  await expect(button(page, 'Send')).toBeDisabled();
  await page.getByLabel('Your feedback:').fill('Ảnh là của tôi');
  await button(page, 'Send').click();
  await expect(page.getByText('We have received your message.')).toBeVisible();
  expect(world.feedbacks.find(({ email }) => email === 'blocked@tavuro.test')).toMatchObject({
    content: 'Ảnh là của tôi',
  });

  await button(page, 'Close').click();
  await button(page, 'Back').click();
  await button(page, 'Sign in').click();
  await expect(page.getByPlaceholder('Password')).toBeVisible();
});

test('an account about to be deleted stays out after "Cancel" and is kept after "Sign in"', async ({
  page,
  services: { world },
}) => {
  await openWelcome(page);
  await button(page, 'Sign in').click();
  await signIn(page, 'leaving@tavuro.test');
  await button(page, 'Cancel').click();
  await expect(button(page, 'Cancel')).toHaveCount(0);
  expect(await dev(page).state(({ profile }) => profile.token)).toBe('');

  await signIn(page, 'leaving@tavuro.test');
  // Searched within the dialog, because the form behind it has a button of the same name.
  await page.getByRole('dialog').getByRole('button', { name: 'Sign in' }).click();
  await expectSignedIn(page, PEOPLE.leaving);
  // The state alone would not show this: the request for deletion must be gone from the services'
  // data too.
  expect(world.accounts.need(PEOPLE.leaving).deletionAskedAt).toBeUndefined();
});

test('accounts that a password does not open are led on', async ({ page }) => {
  await openWelcome(page);
  await button(page, 'Sign in').click();
  await signIn(page, 'google@tavuro.test');
  await expect(button(page, 'Create password')).toBeVisible();
  // A click goes to the middle by default, where the dialog may lie; the corner hits the backdrop
  // itself.
  await page.getByTestId('modal-backdrop').click({ position: { x: 5, y: 5 } });
  await expect(button(page, 'Create password')).toHaveCount(0);

  await signIn(page, 'deleted@tavuro.test');
  await page.getByRole('dialog').getByRole('button', { name: 'Sign up' }).click();
  await expect(page.getByRole('heading', { name: 'Sign up' })).toBeVisible();
  // Returns to the sign-in form, which the next `signIn` needs.
  await button(page, 'Back').click();

  await signIn(page, 'unverified@tavuro.test');
  await expect(message(page)).toContainText('Unverified email');
  await expect(page.getByPlaceholder('Enter verification code')).toBeVisible();
});

const google = {
  user: { id: 'g', email: 'google@tavuro.test', name: 'Google', photo: '' },
  idToken: 'dev-google:google@tavuro.test',
};
const apple = {
  user: 'apple-user',
  identityToken: 'dev-apple:apple-user:apple@tavuro.test',
  authorizationCode: 'code',
  fullName: { givenName: '', familyName: '' },
};
// `as const` keeps each row a tuple with literal names, so `act` stays a known action and each
// account keeps its own shape.
for (const [provider, act, account, userId] of [
  ['Google', 'setNextGoogle', google, PEOPLE.google],
  ['Apple', 'setNextApple', apple, PEOPLE.apple],
] as const)
  test(`an account of ${provider} comes in with one press`, async ({ page }) => {
    await openWelcome(page);
    // The provider's reply has to be set before the press that asks for it.
    await dev(page).call(act, { status: 'ok', ...account });
    await button(page, `Sign in with ${provider}`).click();
    await expectSignedIn(page, userId);
  });
