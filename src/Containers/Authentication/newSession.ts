import { navigate, ROUTE_NAME } from '@/Navigation/service';
import type { SignInAnswer } from '@/Services/rest/authentication';
import type { ProfileActions } from '@/State/Profile';

type LoginPayload = Parameters<typeof ProfileActions.login>[0];

export const toLoginPayload = (answer: SignInAnswer, email: string): LoginPayload => {
  const { accessToken: token, refreshToken, currentUser, isSetPassword } = answer;
  return { token, refreshToken, currentUser, isSetPassword, saveLastUserEmail: email };
};

/** Congratulates. Nothing is kept of the session before the user presses "Start" there. */
export const openSuccess = (answer: SignInAnswer, email: string, login: (payload: LoginPayload) => void) => {
  const setToken = () => login(toLoginPayload(answer, email));
  navigate(ROUTE_NAME.SIGN_UP_SUCCESS, { setToken });
};
