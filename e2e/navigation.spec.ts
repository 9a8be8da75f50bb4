/*
 * Checks how tabs, the screens above them and the browser's history fit together, for guests and
 * for signed-in users. The tests move by taps, by the app's `dev` controls and by the browser's
 * back and forward, then compare the address, the selected tab and whether the tab bar is in
 * sight. A bar out of the viewport is how they tell that a screen covers the tabs.
 */
import { PEOPLE } from '../services/accounts/samples';
import type { World } from '../services/world';
import { button } from './person';
import { dev, expect, openAsGuest, pressAgain, test } from './test';

type Page = Parameters<typeof dev>[0];

/**
 * The order has to be that of the bar: `tab` finds a tab by its index here, not by its label.
 */
const TABS = ['home', 'community', 'contribute', 'message', 'profile'] as const;
type Tab = (typeof TABS)[number];

const bar = (page: Page) => page.getByTestId('tab-bar');
const tab = (page: Page, name: Tab) => bar(page).locator('[role=tab]').nth(TABS.indexOf(name));
const expectInFront = (page: Page, name: Tab) =>
  expect(tab(page, name)).toHaveAttribute('aria-selected', 'true');
const invitation = (page: Page) => page.getByText('Sign in to explore this feature!');

/** Opens a post as screens do, with more than an address can hold. */
const openPost = (page: Page, id: number) =>
  page.evaluate((postId) => {
    // The params are built inside the page, because a function such as `onClose` cannot be passed
    // through `evaluate`.
    const { dev: controls } = globalThis as unknown as { dev: { open(name: string, params: object): void } };
    controls.open('POST_DETAIL', { id: postId, post: { content: 'Huế' }, onClose: () => undefined });
  }, id);

const signIn = (page: Page, world: World) => {
  // The language comes before the sign-in, as the tests look for English words.
  world.accounts.need(PEOPLE.main).settings = { language: 'en' };
  return dev(page).signIn(world.signIn(PEOPLE.main));
};

test('guests look around; the other tabs invite them to sign in, and back leads to where they were', async ({
  page,
}) => {
  await openAsGuest(page);
  await tab(page, 'community').tap();
  await expectInFront(page, 'community');
  for (const name of ['contribute', 'message', 'profile'] as const) {
    await tab(page, name).tap();
    await expect(invitation(page)).toBeVisible();
    await button(page, 'Not now').tap();
    await expect(invitation(page)).toBeHidden();
    // The refused tab must not become the selected one: each round ends on the tab it began with.
    await expectInFront(page, 'community');
  }
  await pressAgain(tab(page, 'message'), invitation(page));
  await button(page, 'Sign-in Now').tap();
  await expect(invitation(page)).toBeHidden();
  await expect(bar(page)).toBeHidden();
  await page.goBack();
  await expectInFront(page, 'community');
});

test('each tab keeps its own screens; a log-out closes them all', async ({ page, services: { world } }) => {
  // Placed before the sign-in so that the first request for the total already meets it. A total of
  // 12 has to show as 9+.
  world.obstruct('GET /messages/conversation/total-unread', { answer: { total: 12 }, times: 9 });
  await openAsGuest(page);
  await signIn(page, world);
  await expect(tab(page, 'message')).toContainText('9+');

  await tab(page, 'message').tap();
  await expectInFront(page, 'message');
  await openPost(page, 7);
  await expect(page).toHaveURL(/\/post\/7$/);
  await expect(bar(page)).not.toBeInViewport();
  // Back from the post has to end on the message tab, where it was opened, and not on the home
  // tab.
  await page.goBack();
  await expect(bar(page)).toBeInViewport();
  await expectInFront(page, 'message');
  await expect(page).toHaveURL(/\/$/);
  await page.goForward();
  await expect(page).toHaveURL(/\/post\/7$/);

  await dev(page).dispatch('Profile/logout');
  await expectInFront(page, 'home');
  await expect(page).toHaveURL(/\/$/);
  // The post was the next entry in the history before the log-out. Going forward must not bring it
  // back.
  await page.goForward();
  await expectInFront(page, 'home');
  await pressAgain(tab(page, 'message'), invitation(page));
});

test('a list is where it was when its screen comes back, and has loaded nothing more', async ({ page }) => {
  let pages = 0;
  page.on('request', (request) => {
    // Counts the requests for the feed by a name in their body; requests without a body are passed
    // over.
    if (request.postData()?.includes('getPostCommunity')) pages += 1;
  });
  // The furthest that any div is scrolled, which spares the test from knowing which element holds
  // the list.
  const place = () =>
    page.evaluate(() => Math.max(...[...document.querySelectorAll('div')].map(({ scrollTop }) => scrollTop)));
  await openAsGuest(page);
  await tab(page, 'community').tap();
  const post = page.getByTestId('feed').getByRole('button', { name: 'Comment', exact: true }).first();
  await expect(post).toBeVisible();
  // The wheel scrolls what lies under the pointer, so the pointer goes over the list first.
  await page.mouse.move(195, 400);
  await page.mouse.wheel(0, 600);
  await expect.poll(place).toBe(600);
  // That nothing more is asked for has no state to wait for.
  await page.waitForTimeout(500);
  // Read after the pause, so that pages asked for because of the scrolling are included and only
  // later ones would count as more.
  const loaded = pages;

  await openPost(page, 7);
  await expect(page).toHaveURL(/\/post\/7$/);
  await expect(post).toBeHidden();
  await page.goBack();
  await expect(post).toBeVisible();
  // Read once, without polling: the list must already be in place when its post is visible again.
  expect(await place()).toBe(600);
  await page.waitForTimeout(500);
  expect(pages).toBe(loaded);
});

test('a link to a post opens it above the home tab, for guests and users; a broken one opens the home tab', async ({
  page,
  services: { world },
}) => {
  // The query is dropped from the address once the post is open.
  await openAsGuest(page, '/post/42?from=mail');
  await expect(page).toHaveURL(/\/post\/42$/);
  await expect(bar(page)).not.toBeInViewport();
  // The link was the first thing opened, yet the home tab has to lie beneath it.
  await page.goBack();
  await expect(bar(page)).toBeInViewport();
  await expectInFront(page, 'home');

  await signIn(page, world);
  await page.goto('/post/42');
  await expect(bar(page)).not.toBeInViewport();
  await expect(page).toHaveURL(/\/post\/42$/);

  await page.goto('/post/abc');
  await expect(bar(page)).toBeInViewport();
  await expect(page).toHaveURL(/\/$/);
});
