import { SAMPLE_EMAIL, SAMPLE_PASSWORD } from '../services/accounts/samples';
import { dev, expect, test } from './test';

/** Signs in over the authentication service, as the log-in screen does. */
const signIn = async (page: Parameters<typeof dev>[0], address: string) => {
  const answer = await fetch(`${address}/auth/login`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ email: SAMPLE_EMAIL, password: SAMPLE_PASSWORD, deviceToken: 'e2e' }),
  });
  await dev(page).signIn({ ...(await answer.json()), saveLastUserEmail: SAMPLE_EMAIL });
};
const currentUser = ({ profile }: any) => profile.objectUsers[profile.currentUserId];

test('signed in: profile and settings load, a reload keeps the session, log-out clears it', async ({
  page,
  services,
}) => {
  await page.goto('/');
  await signIn(page, services.address);
  await expect
    .poll(() => dev(page).state(currentUser))
    .toMatchObject({ email: SAMPLE_EMAIL, username: expect.any(String) });
  await expect
    .poll(() => dev(page).state(({ generalInformation }) => generalInformation.currencyList.length))
    .toBe(2);

  // The name has been changed on another phone.
  services.world.accounts.find(({ email }) => email === SAMPLE_EMAIL)!.name = 'Linh Trần';
  await page.reload();
  await expect.poll(() => dev(page).state(({ profile }) => !!profile.token)).toBe(true);
  await expect.poll(() => dev(page).state(currentUser)).toMatchObject({ name: 'Linh Trần' });

  await dev(page).dispatch('Profile/logout');
  expect(
    await dev(page).state(({ profile }) => [profile.token, profile.refreshToken, profile.lastUserEmail]),
  ).toEqual(['', '', '']);
  await expect.poll(() => dev(page).stored('tavuro-persist')).toContain('\\"token\\":\\"\\"');
  await page.reload();
  await expect.poll(() => dev(page).state(({ profile }) => profile.token)).toBe('');
  expect(await dev(page).state(({ profile }) => JSON.stringify(profile.objectUsers))).not.toContain(
    SAMPLE_EMAIL,
  );
});

test('an expired token is renewed once for all who need it; a refused renewal signs out', async ({
  page,
  services,
}) => {
  await page.goto('/');
  await signIn(page, services.address);
  await expect.poll(() => dev(page).state(currentUser)).toMatchObject({ email: SAMPLE_EMAIL });

  const renewals: string[] = [];
  page.on('request', (request) => {
    if (request.url().endsWith('/auth/refresh') && request.method() === 'POST') renewals.push(request.url());
  });
  services.world.expireTokens();
  await dev(page).dispatch('Profile/getProfileRequest', { id: 2 });
  await dev(page).dispatch('GeneralInformation/getGeneralInformationRequest');
  await dev(page).dispatch('Notification/getCountNewNotificationRequest');
  await expect.poll(() => dev(page).state(({ profile }) => profile.objectUsers[2]?.name)).toBeTruthy();
  expect(renewals).toHaveLength(1);

  services.world.expireTokens();
  services.world.obstruct('POST /auth/refresh', { refuse: 'EXPIRED_REFRESH_TOKEN' });
  await dev(page).dispatch('Profile/getProfileRequest', { id: 2 });
  await expect.poll(() => dev(page).state(({ profile }) => profile.token)).toBe('');
});

test('a new avatar on a slow line and a new bio both arrive', async ({ page, services }) => {
  await page.goto('/');
  await signIn(page, services.address);
  await expect.poll(() => dev(page).state(currentUser)).toMatchObject({ email: SAMPLE_EMAIL });
  services.world.obstruct('POST /media-contents/upload/avatar', { delay: 1500 });
  const picture = `${services.address}/media-store/avatar/tiny/2.jpeg`;
  await dev(page).dispatch('Profile/updateProfileRequest', {
    data: { avatar: { uri: picture, url: picture, resourceType: 'IMAGE', width: 100, height: 100 } },
  });
  await dev(page).dispatch('Profile/updateProfileRequest', { data: { bio: 'Đi là để trở về' } });
  await expect.poll(() => dev(page).state(currentUser)).toMatchObject({ bio: 'Đi là để trở về' });
  await expect
    .poll(() => dev(page).state(({ profile }) => profile.loadingUpdateAvatar), { timeout: 10000 })
    .toBe(false);
  const { id } = await dev(page).state(currentUser);
  const account = services.world.accounts.need(id);
  expect(account).toMatchObject({ bio: 'Đi là để trở về' });
  expect((await dev(page).state(currentUser)).avatar.id).toBe(account.avatarId);
});
