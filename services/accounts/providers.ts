import { Refusal } from '../refusal.ts';
import { emailOf } from '../text.ts';
import type { World } from '../world.ts';
import { accountByEmail, keepLanguage, refuseLocked } from './accounts.ts';
import type { AccountRow } from './data.ts';

/**
 * The browser's sign-in stands in for Google and Apple with identity tokens of this form:
 * `dev-google:<email>` and `dev-apple:<user>:<email>`, the address empty where Apple hides it.
 * Only the token says who signs in; the other fields of the request could be anybody's.
 */
function readToken(token: string, provider: string) {
  const [issuer, ...claims] = token.split(':');
  if (issuer !== `dev-${provider}` || !claims[0]) throw new Refusal('INVALID_TOKEN');
  return claims;
}

/** What the app tells of a new account beside the token. */
type NewAccount = { name: string; language: string };

function enter(
  world: World,
  known: AccountRow | undefined,
  identity: Partial<AccountRow>,
  { name, language }: NewAccount,
) {
  refuseLocked(known);
  if (!known) {
    if (!name.trim()) throw new Refusal('INVALID_NAME');
    const createdAt = new Date().toISOString();
    return world.accounts.add({
      ...identity,
      name: name.trim(),
      createdAt,
      isVerified: true,
      settings: { language: language || 'vi' },
      publicField: {},
    });
  }
  // Somebody else may have signed up with this address and never proved it: that password must not work.
  if (!known.isVerified) Object.assign(known, { isVerified: true, password: undefined, ...identity });
  known.deletionAskedAt = undefined;
  keepLanguage(known, language);
  return known;
}

export function accountByGoogle(world: World, token: string, given: NewAccount) {
  const [claim] = readToken(token, 'google');
  const email = emailOf(claim);
  return enter(world, accountByEmail(world, email), { email, provider: 'google' }, given);
}

export function accountByApple(world: World, token: string, given: NewAccount) {
  const [appleUser, claim] = readToken(token, 'apple');
  const email = emailOf(claim) || undefined;
  const known =
    world.accounts.find((account) => account.appleUser === appleUser) ?? accountByEmail(world, email ?? '');
  const account = enter(world, known, { appleUser, email, provider: 'apple' }, given);
  account.appleUser = appleUser;
  return account;
}
