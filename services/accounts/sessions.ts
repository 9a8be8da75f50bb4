import { randomUUID } from 'node:crypto';
import type { Request } from 'express';
import { Refusal } from '../refusal.ts';
import type { Context, World } from '../world.ts';
import { lockOf } from './accounts.ts';
import type { AccountRow, Session } from './data.ts';

const HOUR = 3600_000;
const ACCESS_TIME = HOUR;
const REFRESH_TIME = 60 * 24 * HOUR;

function renew(id: string, session: Session) {
  session.accessToken = `${id}.${randomUUID()}`;
  session.accessUntil = Date.now() + ACCESS_TIME;
  session.refreshUntil = Date.now() + REFRESH_TIME;
}

/** Signs an account in and gives the answer that all ways of signing in share. */
export function openSession(world: World, account: AccountRow, deviceToken?: string) {
  const id = randomUUID();
  const session: Session = {
    userId: account.id,
    deviceToken,
    accessToken: '',
    accessUntil: 0,
    refreshToken: `${id}.${randomUUID()}`,
    refreshUntil: 0,
  };
  renew(id, session);
  world.sessions.set(id, session);
  return {
    accessToken: session.accessToken,
    refreshToken: session.refreshToken,
    currentUser: { id: account.id, email: account.email, username: account.email, name: account.name },
    isSetPassword: !!account.password,
  };
}

const sessionId = (token: string) => token.split('.')[0] ?? '';

/**
 * The refresh token stays the same, so that a renewal whose answer was lost can be asked for again. Push messages
 * go to the device token that came last.
 */
export function renewSession(world: World, refreshToken: string, deviceToken: string) {
  const id = sessionId(refreshToken);
  const session = world.sessions.get(id);
  if (session?.refreshToken !== refreshToken || session.refreshUntil < Date.now())
    throw new Refusal('EXPIRED_REFRESH_TOKEN');
  renew(id, session);
  if (deviceToken) session.deviceToken = deviceToken;
  return { accessToken: session.accessToken, refreshToken: session.refreshToken };
}

/** The session that a token was made for, also after the token has run out. */
export const sessionOf = (world: World, token: string) => world.sessions.get(sessionId(token));

export function endSessions(world: World, isToEnd: (session: Session) => boolean) {
  for (const [id, session] of world.sessions) if (isToEnd(session)) world.sessions.delete(id);
}

/** The account that a token stands for; nobody for a guest. */
export function viewerByToken(world: World, token: string | undefined) {
  if (!token) return undefined;
  const session = sessionOf(world, token);
  if (!session) throw new Refusal('INVALID_TOKEN');
  // A token that a renewal has replaced counts as one that ran out: requests under way still carry it.
  if (session.accessToken !== token || session.accessUntil < Date.now())
    throw new Refusal('EXPIRED_ACCESS_TOKEN', { status: 401 });
  const account = world.accounts.need(session.userId);
  const lock = lockOf(account);
  if (lock) throw new Refusal('ACCOUNT_HAS_BEEN_BLOCKED', { blockMessage: lock.message });
  return account;
}

export const tokenOf = (request: Request) =>
  request
    .get('authorization')
    ?.replace(/^Bearer\s*/, '')
    .trim();

/** The account behind a REST request that guests may not send. */
export function needViewer(world: World, request: Request) {
  const viewer = viewerByToken(world, tokenOf(request));
  if (!viewer) throw new Refusal('INVALID_TOKEN');
  return viewer;
}

/** The account behind a GraphQL field that guests may not use. */
export function signedIn({ viewer }: Context) {
  if (!viewer) throw new Refusal('INVALID_TOKEN');
  return viewer;
}
