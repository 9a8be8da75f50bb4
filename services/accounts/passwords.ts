import { Router } from 'express';
import { Refusal } from '../refusal.ts';
import { emailOf, text } from '../text.ts';
import type { World } from '../world.ts';
import { accountByEmail, refuseLocked, refuseWithoutPassword } from './accounts.ts';
import type { AccountRow } from './data.ts';
import { mailCode, takeCode } from './mails.ts';
import { hashPassword, isPassword, needGoodPassword } from './password.ts';
import { endSessions, needViewer, openSession, tokenOf } from './sessions.ts';

/** Sets the password of whoever proves with a code that the address is theirs. */
function setPassword(world: World, account: AccountRow | undefined, code: unknown, password: unknown) {
  if (!account?.email) throw new Refusal('INVALID_CODE');
  needGoodPassword(text(password));
  takeCode(world, account.email, text(code));
  refuseLocked(account);
  account.password = hashPassword(text(password));
  account.isVerified = true;
}

function needPassword(account: AccountRow, password: unknown) {
  if (!isPassword(text(password), account.password)) throw new Refusal('INVALID_EMAIL_OR_PASSWORD');
}

export function passwordRoutes(world: World) {
  const routes = Router();

  routes.post('/forgot-password', ({ body }, response) => {
    const account = accountByEmail(world, emailOf(body.email));
    refuseLocked(account);
    if (account) refuseWithoutPassword(account);
    if (account?.email) mailCode(world, account.email, 'password', text(body.language));
    response.json({});
  });

  routes.post('/reset-password', ({ body }, response) => {
    const account = accountByEmail(world, emailOf(body.email));
    setPassword(world, account, body.code, body.password);
    endSessions(world, ({ userId }) => userId === account?.id);
    response.json({});
  });

  routes.post('/set-password', ({ body }, response) => {
    const account = accountByEmail(world, emailOf(body.email));
    if (account?.password) throw new Refusal('UPDATE_PASSWORD_FAIL');
    setPassword(world, account, body.code, body.password);
    response.json(openSession(world, account!, text(body.deviceToken)));
  });

  routes.post('/request-password', (request, response) => {
    const { email } = needViewer(world, request);
    if (!email) throw new Refusal('INVALID_EMAIL');
    mailCode(world, email, 'password', text(request.body.language));
    response.json({});
  });

  routes.put('/create-password', (request, response) => {
    const viewer = needViewer(world, request);
    setPassword(world, viewer, request.body.code, request.body.newPassword);
    response.json({});
  });

  routes.post('/change-password', (request, response) => {
    const viewer = needViewer(world, request);
    const { currentPassword, newPassword, isRevokeAllToken } = request.body;
    needPassword(viewer, currentPassword);
    needGoodPassword(text(newPassword));
    viewer.password = hashPassword(text(newPassword));
    const own = tokenOf(request);
    if (isRevokeAllToken)
      endSessions(world, ({ userId, accessToken }) => userId === viewer.id && accessToken !== own);
    response.json({});
  });

  // The account can come back within a day: the next log-in says so, and "/post-login" calls it off.
  routes.delete('/delete', (request, response) => {
    const viewer = needViewer(world, request);
    if (viewer.password) needPassword(viewer, request.body?.password);
    viewer.deletionAskedAt = Date.now();
    endSessions(world, ({ userId }) => userId === viewer.id);
    response.json({});
  });

  return routes;
}
