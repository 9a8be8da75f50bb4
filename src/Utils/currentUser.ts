import { getState, type StoredUser } from './storeHandle';

export const getCurrentUserId = () => getState()?.profile.currentUserId;

export const getUserInfo = (userId?: number | string | null): StoredUser | null => {
  if (userId === undefined || userId === null) return null;
  return getState()?.profile.objectUsers[String(userId)] ?? null;
};

export const getCurrentUserInfo = () => getUserInfo(getCurrentUserId()) ?? undefined;
