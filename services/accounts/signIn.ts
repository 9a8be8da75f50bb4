/*
 * Turns passwords, provider tokens and refresh tokens into sessions, and ends the sessions of a
 * device. Body values go through text or emailOf before use, and each route that signs somebody in
 * answers with what openSession returns. Password login makes its checks here, while the provider
 * routes leave finding the account to accountByGoogle and accountByApple.
 */
import { Router } from 'express';
import { Refusal } from '../refusal.ts';
import { emailOf, text } from '../text.ts';
import type { World } from '../world.ts';
import { accountByEmail, keepLanguage, refuseLocked, refuseWithoutPassword } from './accounts.ts';
import { isPassword } from './password.ts';
import { accountByApple, accountByGoogle } from './providers.ts';
import { endSessions, needViewer, openSession, renewSession, tokenOf } from './sessions.ts';

const readNewAccount = ({ name, language }: { name?: unknown; language?: unknown }) => ({
  name: text(name),
  language: text(language),
});

export function signInRoutes(world: World) {
  const routes = Router();

  routes.post('/login', ({ body }, response) => {
    const account = accountByEmail(world, emailOf(body.email));
    if (!account) throw new Refusal('INVALID_EMAIL_OR_PASSWORD');
    refuseWithoutPassword(account);
    // The lock and the verification are looked at only after the password has matched, so a wrong
    // password is refused without telling of either state.
    if (!isPassword(text(body.password), account.password)) throw new Refusal('INVALID_EMAIL_OR_PASSWORD');
    refuseLocked(account);
    if (!account.isVerified) throw new Refusal('UNVERIFICATION_EMAIL');
    keepLanguage(account, text(body.language));
    // Signing in leaves deletionAskedAt as it is; isDeleting only reports it, and /post-login is
    // the call that clears it.
    response.json({
      ...openSession(world, account, text(body.deviceToken)),
      isDeleting: !!account.deletionAskedAt,
    });
  });

  // A user who comes back in time calls the deletion off.
  routes.post('/post-login', (request, response) => {
    needViewer(world, request).deletionAskedAt = undefined;
    response.json({});
  });

  routes.post('/login/google', ({ body }, response) => {
    const account = accountByGoogle(world, text(body.token), readNewAccount(body));
    response.json(openSession(world, account, text(body.deviceToken)));
  });

  routes.post('/login/apple', ({ body }, response) => {
    const account = accountByApple(world, text(body.identityToken), readNewAccount(body));
    response.json(openSession(world, account, text(body.deviceToken)));
  });

  routes.post('/refresh', (request, response) => {
    const { body } = request;
    // Only the presence of the old token counts, and only while the habit is on; the renewal
    // itself rests on the refresh token.
    if (world.habits.wantsOldToken && !tokenOf(request)) throw new Refusal('TOKEN_IS_NULL');
    response.json(renewSession(world, text(body.refreshToken), text(body.deviceToken)));
  });

  // Comes without a token: the device names itself. A device without a push token has nothing to end.
  routes.post('/logout', ({ body }, response) => {
    const device = text(body.deviceToken);
    if (device) endSessions(world, ({ deviceToken }) => deviceToken === device);
    response.json({});
  });

  return routes;
}
