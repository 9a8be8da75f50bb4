import assert from 'node:assert/strict';
import { PEOPLE, SAMPLE_EMAIL, SAMPLE_PASSWORD } from '../accounts/samples.ts';
import { openWorld, test } from './client.ts';

const { world, post, send, ask, logIn } = await openWorld();

test('signing up takes the mailed code, once', async () => {
  const email = 'moi@tavuro.test';
  const { data } = await post('/auth/register', {
    name: 'Mới',
    email: ' Moi@Tavuro.test',
    password: 'abc123',
  });
  assert.equal((await logIn(email, 'abc123')).code, 'UNVERIFICATION_EMAIL');
  assert.equal((await post('/auth/verify', { email, code: '000000' })).code, 'INVALID_CODE');

  const { code } = world.mails[0]!;
  const verified = await post('/auth/verify', { email, code: code.toLowerCase() });
  assert.equal(verified.data.currentUser.id, data.id);
  assert.equal((await post('/auth/verify', { email, code })).code, 'INVALID_CODE');
  assert.equal((await logIn(email, 'abc123')).status, 200);
});

test('addresses that cannot sign up', async () => {
  const cases = [
    [SAMPLE_EMAIL, 'DUPLICATE_EMAIL'],
    ['unverified@tavuro.test', 'EMAIL_NEED_VERIFY'],
    ['somebody@mailinator.com', 'DISPOSABLE_DOMAIN'],
    ['nobody', 'INVALID_EMAIL'],
  ];
  for (const [email, code] of cases)
    assert.equal((await post('/auth/register', { name: 'A', email, password: 'abc123' })).code, code, email);
});

test('accounts that cannot log in', async () => {
  const cases = [
    ['nobody@tavuro.test', 'INVALID_EMAIL_OR_PASSWORD'],
    ['unverified@tavuro.test', 'UNVERIFICATION_EMAIL'],
    ['google@tavuro.test', 'NO_PASSWORD_FOR_GOOGLE_ACCOUNT'],
    ['apple@tavuro.test', 'NO_PASSWORD_FOR_APPLE_ACCOUNT'],
  ];
  for (const [email, code] of cases) assert.equal((await logIn(email)).code, code, email);
  assert.equal((await logIn(SAMPLE_EMAIL, 'wrong1')).code, 'INVALID_EMAIL_OR_PASSWORD');

  const lockOf = async (email: string) => JSON.parse((await logIn(email)).code!);
  const blocked = await lockOf('blocked@tavuro.test');
  assert.equal(blocked.errorMessage, 'ACCOUNT_HAS_BEEN_BLOCKED');
  assert.equal(blocked.blockedKey, 'POLICY,FAKE');
  assert.equal(blocked.isPermanentLock, false);
  assert.equal((await lockOf('locked@tavuro.test')).isPermanentLock, true);
  assert.equal((await lockOf('deleted@tavuro.test')).isPermanentDelete, true);
});

test('the first sign-in decides the language of who has chosen none', async () => {
  for (const language of ['en', 'vi']) {
    const { data } = await post('/auth/login', { email: SAMPLE_EMAIL, password: SAMPLE_PASSWORD, language });
    const settings = await ask('{ getUserSettings { language currencyCode } }', data.accessToken);
    assert.deepEqual(settings.data.getUserSettings, { language: 'en', currencyCode: 'VND' });
  }
});

test('a provider sign-in believes the identity token and nothing else', async () => {
  const claimed = { email: SAMPLE_EMAIL, id: '1', name: 'Kẻ Lạ', language: 'en' };
  const stranger = await post('/auth/login/google', { ...claimed, token: 'dev-google:la@tavuro.test' });
  assert.equal(stranger.data.currentUser.email, 'la@tavuro.test');
  const settings = await ask('{ getUserSettings { language } }', stranger.data.accessToken);
  assert.equal(settings.data.getUserSettings.language, 'en');
  assert.equal((await post('/auth/login/google', { ...claimed, token: '' })).code, 'INVALID_TOKEN');

  // Whoever signed up with somebody else's address loses it to the owner, password and all.
  const email = 'unverified@tavuro.test';
  await post('/auth/login/google', { name: 'Chủ', token: `dev-google:${email}` });
  assert.equal((await logIn(email)).code, 'NO_PASSWORD_FOR_GOOGLE_ACCOUNT');
});

test('an expired token fails every field until it is renewed', async () => {
  const { data: tokens } = await logIn(SAMPLE_EMAIL);
  const countries = '{ getCountriesBySetting(filter: {}) { count } }';
  world.expireTokens();
  const refused = await ask(countries, tokens.accessToken);
  assert.deepEqual([refused.code, refused.statusCode], ['EXPIRED_ACCESS_TOKEN', 401]);

  const { data: renewed } = await post('/auth/refresh', { ...tokens, deviceToken: 'new name' });
  assert.equal((await ask(countries, renewed.accessToken)).code, undefined);
  // A request that was under way with the old token must not look like a log-out.
  assert.equal((await ask(countries, tokens.accessToken)).code, 'EXPIRED_ACCESS_TOKEN');

  await post('/auth/logout', { deviceToken: 'new name' });
  assert.equal((await ask(countries, renewed.accessToken)).code, 'INVALID_TOKEN');
  assert.equal((await post('/auth/refresh', renewed)).code, 'EXPIRED_REFRESH_TOKEN');
});

test('a forgotten password is set anew and ends all sessions', async () => {
  const { email } = world.accounts.need(4);
  const { accessToken } = world.signIn(4);
  await post('/auth/forgot-password', { email, language: 'en' });
  const { code } = world.mails[0]!;
  assert.equal((await post('/auth/reset-password', { email, code, password: 'new456' })).status, 200);
  assert.equal((await ask('{ getUserSettings { language } }', accessToken)).code, 'INVALID_TOKEN');
  assert.equal((await logIn(email)).code, 'INVALID_EMAIL_OR_PASSWORD');
  assert.equal((await logIn(email, 'new456')).status, 200);
});

test('a deleted account can come back for a day', async () => {
  const account = world.accounts.need(5);
  const { accessToken } = world.signIn(5);
  assert.equal((await send('DELETE', '/auth/delete', { password: 'wrong1' }, accessToken)).status, 400);
  await send('DELETE', '/auth/delete', { password: SAMPLE_PASSWORD }, accessToken);

  const back = await logIn(account.email);
  assert.equal(back.data.isDeleting, true);
  await post('/auth/post-login', {}, back.data.accessToken);
  assert.equal((await logIn(account.email)).data.isDeleting, false);

  const finds = async () => {
    const { data } = await ask(`{ searchUsersCommunity(search: { q: "${account.name}" }) { count } }`);
    return data.searchUsersCommunity.count > 0;
  };
  assert.equal(await finds(), true);
  account.deletionAskedAt = Date.now() - 25 * 3600_000;
  assert.equal(await finds(), false);
  assert.equal(JSON.parse((await logIn(account.email)).code!).isPermanentDelete, true);
});

test('the viewer is whoever the token names', async () => {
  const { accessToken } = world.signIn(PEOPLE.newcomer);
  await ask(`mutation { updateProfile(id: ${PEOPLE.main}, input: { name: "An" }) }`, accessToken);
  assert.equal(world.accounts.need(PEOPLE.newcomer).name, 'An');
  assert.equal(world.accounts.need(PEOPLE.main).name, 'Trần Khánh Linh');
  const { code } = await ask('mutation { blockUser(id: 2) }');
  assert.equal(code, 'INVALID_TOKEN');
});
