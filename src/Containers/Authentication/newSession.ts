import { navigate, ROUTE_NAME } from '@/Navigation/service';
import { AuthServiceApi, type SignInAnswer } from '@/Services/rest/authentication';
import type { ProfileActions } from '@/State/Profile';

type LoginPayload = Parameters<typeof ProfileActions.login>[0];

export const toLoginPayload = (answer: SignInAnswer, email: string): LoginPayload => {
  const { accessToken: token, refreshToken, currentUser, isSetPassword } = answer;
  return { token, refreshToken, currentUser, isSetPassword, saveLastUserEmail: email };
};

/** For an account of another service that has no password here: a code for the next screen goes out by mail. */
export const openFirstPassword = ({ email: typed, language }: { email: string; language: string }) => {
  const email = typed.trim();
  navigate(ROUTE_NAME.VERIFY_SOCIAL_ACCOUNT, { email });
  void AuthServiceApi.sendVerifyCode({ email, language });
};

/** Congratulates. Nothing is kept of the session before the user presses "Start" there. */
export const openSuccess = (answer: SignInAnswer, email: string, login: (payload: LoginPayload) => void) => {
  const setToken = () => login(toLoginPayload(answer, email));
  navigate(ROUTE_NAME.SIGN_UP_SUCCESS, { setToken });
};
