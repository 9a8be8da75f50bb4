import { Refusal } from '../refusal.ts';
import type { World } from '../world.ts';
import type { AccountRow } from './data.ts';

const TIME_TO_RETURN = 24 * 3600_000;

export const accountByEmail = (world: World, email: string) =>
  email ? world.accounts.find((account) => account.email === email) : undefined;

/** Why an account is closed for good: by the administration, or since the day to call off its deletion is over. */
export function lockOf({ lock, deletionAskedAt = Infinity }: AccountRow): AccountRow['lock'] {
  const end = deletionAskedAt + TIME_TO_RETURN;
  if (lock || end > Date.now()) return lock;
  return { kind: 'deleted', message: '', reasons: '', since: new Date(end).toISOString() };
}

/** Refuses an account that the administration closed, or whose deletion is past calling off. */
export function refuseLocked(account: AccountRow | undefined) {
  const lock = account && lockOf(account);
  if (!lock) return;
  throw new Refusal(
    JSON.stringify({
      errorMessage: lock.kind === 'deleted' ? 'ACCOUNT_HAS_BEEN_DELETED' : 'ACCOUNT_HAS_BEEN_BLOCKED',
      blockMessage: lock.message,
      blockedKey: lock.reasons,
      isPermanentLock: lock.kind === 'permanentlyLocked',
      isPermanentDelete: lock.kind === 'deleted',
    }),
  );
}

/** An account without a chosen language takes over the one of the app in which its user signs in. */
export function keepLanguage(account: AccountRow, language: string) {
  if (language) account.settings = { ...account.settings, language: account.settings?.language ?? language };
}

/** Refuses an account that can only sign in through Google or Apple. */
export function refuseWithoutPassword({ password, provider }: AccountRow) {
  if (password || !provider) return;
  throw new Refusal(`NO_PASSWORD_FOR_${provider.toUpperCase()}_ACCOUNT`);
}
