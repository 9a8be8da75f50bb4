import { getAppleAccount } from './appleAccount';

const tokenWith = (payload: object) =>
  ['{}', JSON.stringify(payload), ''].map((part) => Buffer.from(part).toString('base64url')).join('.');

const credential = (email?: string, fullName = { givenName: '', familyName: '' }) => ({
  status: 'ok' as const,
  identityToken: tokenWith({ email }),
  authorizationCode: 'code',
  user: 'an',
  fullName,
});
const stored = { user: 'an', email: 'an@tavuro.test', givenName: '', familyName: '' };

test.each([
  ['its own', 'new@tavuro.test', stored, 'new@tavuro.test'],
  ['the stored one of the same account', undefined, stored, 'an@tavuro.test'],
  ['never that of another account', undefined, { ...stored, user: 'binh' }, ''],
  ['none', undefined, undefined, ''],
])('the address sent for an Apple account: %s', (_case, email, kept, sent) => {
  expect(getAppleAccount(credential(email), kept).email).toBe(sent);
});

test.each([
  [{ familyName: 'Nguyễn', givenName: 'An' }, { name: 'Nguyễn An' }],
  [{ familyName: '', givenName: 'An' }, { name: ' An' }],
])('the name of %j', (fullName, sent) => {
  expect(getAppleAccount(credential(undefined, fullName))).toMatchObject(sent);
  expect(getAppleAccount(credential())).not.toHaveProperty('name');
});
