import { getState, type StoredUser } from './storeHandle';

export const getCurrentUserId = () => getState()?.profile.currentUserId;

/** Notes who acts. What it gives fails once that user has signed out: call it before a later step sends. */
export const noteActor = () => {
  const actor = getCurrentUserId();
  return () => {
    if (getCurrentUserId() !== actor) throw new Error('The user has signed out before it was sent');
  };
};

export const getUserInfo = (userId?: number | string | null): StoredUser | null => {
  if (userId === undefined || userId === null) return null;
  return getState()?.profile.objectUsers[String(userId)] ?? null;
};

export const getCurrentUserInfo = () => getUserInfo(getCurrentUserId()) ?? undefined;
