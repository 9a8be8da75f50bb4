/*
 * Checks how a signed-in session survives reloads, expired tokens and slow uploads. The tests
 * change the services' data directly through `world`, act on the app through `dev(page)` or by
 * touch, and compare the screen, the app's state and its storage.
 */
import type { Page } from '@playwright/test';

import { PEOPLE, SAMPLE_EMAIL } from '../services/accounts/samples';
import { button, tab } from './person';
import { dev, expect, openSignedIn, pressAgain, test } from './test';

const expectName = async (page: Page, name: string) => {
  await tab(page, 'Profile').tap();
  await expect(page.getByText(name, { exact: true }).last()).toBeVisible();
};
/** The sign-out may come after the press, and leads home. */
const expectGuest = (page: Page) => pressAgain(tab(page, 'Profile'), button(page, 'Sign-in Now'));

test('a reload keeps the session and brings what has changed elsewhere; a log-out leaves nothing of it', async ({
  page,
  services: { world },
}) => {
  // The row is the services' own object: the new name set below is what the reload fetches.
  const account = world.accounts.need(PEOPLE.main);
  await openSignedIn(page, world);
  await expectName(page, account.name!);
  account.name = 'Linh Trần';
  await page.reload();
  await expectName(page, 'Linh Trần');

  await dev(page).dispatch('Profile/logout');
  await expectGuest(page);
  await expect.poll(() => dev(page).stored('tavuro-persist')).toContain('\\"token\\":\\"\\"');
  // Read once, without retrying, so it must follow the poll that waits for the log-out to reach
  // the storage.
  expect(await dev(page).stored('tavuro-persist')).not.toContain(SAMPLE_EMAIL);
  await page.reload();
  await expectGuest(page);
});

test('an expired token is renewed once for all who need it; a refused renewal signs out', async ({
  page,
  services: { world },
}) => {
  await openSignedIn(page, world);
  const renewals: string[] = [];
  page.on('request', (request) => {
    // The method is checked because a browser may send an OPTIONS request to the same address
    // first.
    if (request.url().endsWith('/auth/refresh') && request.method() === 'POST') renewals.push(request.url());
  });
  world.expireTokens();
  world.accounts.need(PEOPLE.main).name = 'Linh Trần';
  // A start asks for many things at once.
  await page.reload();
  await expectName(page, 'Linh Trần');
  // The new name on the screen shows that renewed requests were answered, so the count is taken
  // after the renewal.
  expect(renewals).toHaveLength(1);

  world.expireTokens();
  // Refusing without limit keeps a second attempt from rescuing the session.
  world.obstruct('POST /auth/refresh', { refuse: 'EXPIRED_REFRESH_TOKEN', times: Infinity });
  await page.reload();
  await expectGuest(page);
});

test('a new avatar on a slow line and a new bio both arrive', async ({
  page,
  services: { world, address },
}) => {
  const account = world.accounts.need(PEOPLE.main);
  // Copies the old id, since `account` itself changes.
  const { avatarId } = account;
  await openSignedIn(page, world);
  // The delay lets the bio overtake the avatar.
  world.obstruct('POST /media-contents/upload/avatar', { delay: 1500 });
  const picture = `${address}/media-store/avatar/tiny/2.jpeg`;
  await dev(page).dispatch('Profile/updateProfileRequest', {
    data: { avatar: { uri: picture, url: picture, resourceType: 'IMAGE', width: 100, height: 100 } },
  });
  await dev(page).dispatch('Profile/updateProfileRequest', { data: { bio: 'Đi là để trở về' } });
  await tab(page, 'Profile').tap();
  await expect(page.getByText('Đi là để trở về')).toBeVisible();
  await expect.poll(() => account.avatarId, { timeout: 10_000 }).not.toBe(avatarId);
  // Checked after the avatar has arrived, so a late answer that wiped the bio would show.
  expect(account.bio).toBe('Đi là để trở về');
  // No text on the screen tells which picture is shown.
  await expect
    .poll(() => dev(page).state(({ profile }) => profile.objectUsers[PEOPLE.main].avatar.id))
    .toBe(account.avatarId);
});
