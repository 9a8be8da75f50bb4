import { getState } from './storeHandle';

export const formatToken = (token?: string) => `Bearer ${token}`;

/** The signed-in user's access token; nothing before the store exists. */
export const getUserToken = () => getState()?.profile.token;

/** Empty when nobody is signed in: callers then send no Authorization header. */
export const getFormatToken = () => {
  const token = getUserToken();
  return token ? formatToken(token) : '';
};
