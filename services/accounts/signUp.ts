/*
 * Creates password accounts and confirms their addresses by mailed codes. /register stores an
 * unverified account and mails a code but opens no session; /verify takes the code, marks the
 * account and opens one. Each route passes the address through emailOf first, so accounts and
 * codes are looked up by the same form of it.
 */
import { Router } from 'express';
import { Refusal } from '../refusal.ts';
import { emailOf, text } from '../text.ts';
import type { World } from '../world.ts';
import { accountByEmail, refuseLocked } from './accounts.ts';
import { mailCode, takeCode } from './mails.ts';
import { hashPassword, needGoodPassword } from './password.ts';
import { openSession } from './sessions.ts';

const DISPOSABLE = ['mailinator.com', 'yopmail.com', 'guerrillamail.com', 'tempmail.dev'];

function needFreeAddress(world: World, email: string) {
  if (!/^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(email)) throw new Refusal('INVALID_EMAIL');
  // The pattern above allows just one "@", so the second part of the split is the whole domain,
  // and it is the whole domain that is compared with the list.
  if (DISPOSABLE.includes(email.split('@')[1] ?? '')) throw new Refusal('DISPOSABLE_DOMAIN');
  const owner = accountByEmail(world, email);
  refuseLocked(owner);
  if (owner) throw new Refusal(owner.isVerified ? 'DUPLICATE_EMAIL' : 'EMAIL_NEED_VERIFY');
}

export function signUpRoutes(world: World) {
  const routes = Router();

  routes.post('/register', ({ body }, response) => {
    const email = emailOf(body.email);
    const name = text(body.name).trim();
    // The address, the name and the password are all checked before the row is added, so a refused
    // registration leaves no account behind.
    needFreeAddress(world, email);
    if (!name) throw new Refusal('INVALID_NAME');
    needGoodPassword(text(body.password));
    const { id } = world.accounts.add({
      name,
      email,
      password: hashPassword(text(body.password)),
      createdAt: new Date().toISOString(),
      isVerified: false,
      settings: { language: text(body.language) || 'vi' },
      publicField: {},
    });
    mailCode(world, email, 'verify', text(body.language));
    response.json({ id });
  });

  routes.post('/verify', ({ body }, response) => {
    const email = emailOf(body.email);
    // Nothing looks at a result of takeCode, so it has to throw to stop a wrong code from
    // verifying the account.
    takeCode(world, email, text(body.code));
    const account = accountByEmail(world, email);
    refuseLocked(account);
    if (!account) throw new Refusal('INVALID_CODE');
    account.isVerified = true;
    response.json(openSession(world, account, text(body.deviceToken)));
  });

  // Answers the same for an unknown address, so that nobody learns from it who has an account.
  routes.post('/send-verify-code', ({ body }, response) => {
    const email = emailOf(body.email);
    const account = accountByEmail(world, email);
    // The state of the account picks the kind of code, not the request: a verified one gets a
    // "password" code.
    if (account) mailCode(world, email, account.isVerified ? 'password' : 'verify', text(body.language));
    response.json({});
  });

  routes.post('/user/check-exist', ({ body }, response) => {
    const account = accountByEmail(world, emailOf(body.username));
    refuseLocked(account);
    response.json({ isExist: !!account });
  });

  return routes;
}
