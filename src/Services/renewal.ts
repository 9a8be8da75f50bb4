import { t } from '@/Locales';
import { getDeviceInfoForLogin, getDeviceToken } from '@/Utils/deviceInfo';
import { showErrorMessage } from '@/Utils/flashMessage';

import { AuthServiceApi, setToken } from './rest';
import { session, setRenewal } from './session';

/** A proxy's "too slow" and "too many requests": they say nothing about the session. */
const TRY_LATER = [408, 429];

/** There is no way to a new token any more: the user goes on as a guest. */
const endSession = () => {
  session.signOut();
  showErrorMessage({
    message: t('session.user.has.expired.title'),
    description: t('session.user.has.expired.message'),
  });
};

const getNewToken = async (accessToken: string, refreshToken: string) => {
  const [device, deviceToken] = await Promise.all([getDeviceInfoForLogin(), getDeviceToken()]);
  const language = session.getLanguage();
  return AuthServiceApi.renewToken({ ...device, language, deviceToken, accessToken, refreshToken });
};

const renew = async () => {
  const accessToken = session.getToken();
  const refreshToken = session.getRefreshToken();
  if (!refreshToken) {
    if (accessToken) endSession();
    return null;
  }
  const answer = await getNewToken(accessToken, refreshToken);
  // Somebody signed out, or in as another user, while the answer was on its way: it is not theirs.
  if (session.getRefreshToken() !== refreshToken) return null;
  if (answer.ok) {
    session.saveTokens(answer.data);
    setToken(answer.data.accessToken);
    return answer.data.accessToken;
  }
  const { status = 0 } = answer;
  const isRefused = status >= 400 && status < 500 && !TRY_LATER.includes(status);
  if (isRefused) endSession();
  return null;
};

/** From here on every client of the server can renew the session. Called once, when the store is built. */
export const startRenewal = () => setRenewal(renew);
