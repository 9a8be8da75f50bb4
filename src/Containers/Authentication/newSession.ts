import { navigate, ROUTE_NAME } from '@/Navigation/service';
import type { SignInAnswer } from '@/Services/rest/authentication';
import type { ProfileActions } from '@/State/Profile';
import { getDeviceInfoForLogin, getDeviceToken } from '@/Utils/deviceInfo';

type LoginPayload = Parameters<typeof ProfileActions.login>[0];

/** What the service wants to know of the device that a session is opened for. */
export const describeDevice = async () => {
  const [info, deviceToken] = await Promise.all([getDeviceInfoForLogin(), getDeviceToken()]);
  return { ...info, deviceToken };
};

export const toLoginPayload = (answer: SignInAnswer, email: string): LoginPayload => {
  const { accessToken: token, refreshToken, currentUser, isSetPassword } = answer;
  return { token, refreshToken, currentUser, isSetPassword, saveLastUserEmail: email };
};

/** Congratulates. Nothing is kept of the session before the user presses "Start" there. */
export const openSuccess = (answer: SignInAnswer, email: string, login: (payload: LoginPayload) => void) => {
  const setToken = () => login(toLoginPayload(answer, email));
  navigate(ROUTE_NAME.SIGN_UP_SUCCESS, { setToken });
};
