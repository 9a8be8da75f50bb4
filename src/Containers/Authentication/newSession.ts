import { navigate, ROUTE_NAME } from '@/Navigation/service';
import { AuthServiceApi, type SignInAnswer } from '@/Services/rest/authentication';
import type { ProfileActions } from '@/State/Profile';
import { tellFailure } from '@/Utils/tellFailure';

type LoginPayload = Parameters<typeof ProfileActions.login>[0];

export const toLoginPayload = (answer: SignInAnswer, email: string): LoginPayload => {
  const { accessToken: token, refreshToken, currentUser, isSetPassword } = answer;
  return { token, refreshToken, currentUser, isSetPassword, saveLastUserEmail: email };
};

type CodeRequest = Parameters<typeof AuthServiceApi.sendVerifyCode>[0];

/** For a screen that opens meanwhile: there the user would wait in vain for a mail that could not be sent. */
export const requestCode = async (request: CodeRequest) => {
  const reply = await AuthServiceApi.sendVerifyCode(request);
  if (!reply.ok) tellFailure(reply);
};

/** For an account of another service that has no password here: a code for the next screen goes out by mail. */
export const openFirstPassword = ({ email: typed, language }: CodeRequest) => {
  const email = typed.trim();
  navigate(ROUTE_NAME.VERIFY_SOCIAL_ACCOUNT, { email });
  void requestCode({ email, language });
};

/** Congratulates. Nothing is kept of the session before the user presses "Start" there. */
export const openSuccess = (answer: SignInAnswer, email: string, login: (payload: LoginPayload) => void) => {
  const setToken = () => login(toLoginPayload(answer, email));
  navigate(ROUTE_NAME.SIGN_UP_SUCCESS, { setToken });
};
