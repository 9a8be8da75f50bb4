import { randomBytes, scryptSync, timingSafeEqual } from 'node:crypto';
import { Refusal } from '../refusal.ts';

// Cheap on purpose: many accounts sign in during the tests, and no real password comes here.
const derive = (password: string, salt: string) => scryptSync(password, salt, 32, { N: 1024 });

export function hashPassword(password: string) {
  const salt = randomBytes(8).toString('hex');
  return `${salt}:${derive(password, salt).toString('hex')}`;
}

export function isPassword(password: string, hashed: string | undefined) {
  if (!hashed) return false;
  const [salt = '', hash = ''] = hashed.split(':');
  return timingSafeEqual(derive(password, salt), Buffer.from(hash, 'hex'));
}

/** At least 6 characters with a letter and a digit, the rule that the app's forms tell. */
export function needGoodPassword(password: string) {
  if (!/^(?=.*[a-z])(?=.*\d).{6,}$/is.test(password)) throw new Refusal('PASSWORD_INVALID');
}
