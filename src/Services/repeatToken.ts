import { getCurrentUserId } from '@/Utils/currentUser';
import { formatToken } from '@/Utils/tokens';

import { session } from './session';

/**
 * Call it when a request is sent. What it gives finds the authorization with which to send that request once
 * more after its token has run out: other requests may have renewed the session meanwhile. Nothing comes back
 * when that failed, or when the sender has signed out or is somebody else by now.
 */
export const noteSender = (authorization: string) => {
  const userId = getCurrentUserId();
  return async () => {
    if (!authorization) return undefined;
    const isPresentToken = authorization === formatToken(session.getToken());
    const token = isPresentToken ? await session.renew() : session.getToken();
    return token && getCurrentUserId() === userId ? formatToken(token) : undefined;
  };
};
