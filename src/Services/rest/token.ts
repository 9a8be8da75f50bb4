import { formatToken } from '@/Utils/tokens';
import { AuthServiceApi } from './authentication';
import { MessageServiceApi } from './message';

const signedClients = [AuthServiceApi.api, MessageServiceApi.api];

/** From now on requests carry this token. An empty one is a guest's: they carry none. */
export const setToken = (token?: string | null) => {
  for (const api of signedClients) api.authorization = token ? formatToken(token) : '';
};

export const removeToken = () => setToken('');
