import { randomInt } from 'node:crypto';
import { Refusal } from '../refusal.ts';
import type { World } from '../world.ts';

const LETTERS = 'ABCDEFGHJKLMNPQRSTUVWXYZ23456789';
const CODE_TIME = 10 * 60_000;

const subjects = {
  verify: { vi: 'Xác minh địa chỉ email', en: 'Verify your e-mail address' },
  password: { vi: 'Đặt mật khẩu mới', en: 'Set a new password' },
};

/** Mails a code. Only the newest code of an address is good, whatever it was asked for. */
export function mailCode(world: World, to: string, purpose: keyof typeof subjects, language: string) {
  const code = Array.from({ length: 6 }, () => LETTERS[randomInt(LETTERS.length)]).join('');
  const subject = subjects[purpose][language === 'en' ? 'en' : 'vi'];
  const mail = { to, subject, code, language, until: Date.now() + CODE_TIME, isUsed: false };
  world.mails.unshift(mail);
  world.events.emit('mail', mail);
}

/** Accepts the code that an address got, once. */
export function takeCode(world: World, address: string, code: string) {
  const mail = world.mails.find(({ to }) => to === address);
  if (!mail || mail.isUsed || mail.code !== code.trim().toUpperCase()) throw new Refusal('INVALID_CODE');
  if (mail.until < Date.now()) throw new Refusal('EXPIRED_CODE');
  mail.isUsed = true;
}
