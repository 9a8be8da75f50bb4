import { useEffect, useRef } from 'react';

import { analytics } from '@/Device/analytics';
import { network } from '@/Device/network';
import { platform } from '@/Device/platform';
import { signIn } from '@/Device/signIn';
import { t } from '@/Locales';
import { noteScreen } from '@/Navigation/service';
import { describeDevice } from '@/Services/describeDevice';
import { endLateSession } from '@/Services/owedLogout';
import { AuthServiceApi, type SignInAnswer } from '@/Services/rest/authentication';
import type { Reply } from '@/Services/rest/client';
import { LanguageSelectors } from '@/State/Language';
import { NOT_BLOCKED, ProfileActions, ProfileSelectors } from '@/State/Profile';
import { showErrorMessage } from '@/Utils/flashMessage';
import { LineFailure } from '@/Utils/lineFailure';

import { useAppDispatch, useAppSelector } from '../useAppStore';
import { useDataToRef } from '../useDataToRef';
import { useHandlers } from '../useHandlers';
import { useMergingState } from '../useMergingState';
import { getAppleAccount, readEmail } from './appleAccount';
import { useSocialFailure, type SocialOptions } from './useSocialFailure';

/** Signs in with an Apple or a Google account. One attempt runs at a time. */
export const useLoginSocial = (options: SocialOptions = {}) => {
  const [{ loading }, setState] = useMergingState({ loading: false });
  const showFailure = useSocialFailure(options);
  const data = useDataToRef({
    dispatch: useAppDispatch(),
    language: useAppSelector(LanguageSelectors.selectLanguage),
    appleAccountInfo: useAppSelector(ProfileSelectors.selectAppleAccountInfo),
    showFailure,
  });
  const isBusy = useRef(false);
  const isOffline = useRef(false);
  useEffect(
    () =>
      network.onChange(({ isInternetReachable }) => {
        isOffline.current = isInternetReachable === false;
      }),
    [],
  );

  /** Called without a reply when there is no network. */
  const fail = (reply: Parameters<typeof showFailure>[0] = { ok: false, failure: new LineFailure() }) => {
    setState({ loading: false });
    data.current.showFailure(reply);
  };

  /** Runs one attempt, unless another is on its way or there is no network. Leaving the screen cancels it. */
  const attempt = (signInWithProvider: (isStillHere: () => boolean) => Promise<void>) => async () => {
    if (isBusy.current) return;
    if (isOffline.current) return fail();
    isBusy.current = true;
    data.current.dispatch(ProfileActions.setBlockInfo(NOT_BLOCKED));
    try {
      await signInWithProvider(noteScreen());
    } finally {
      isBusy.current = false;
      setState({ loading: false });
    }
  };

  const describeSignIn = async () => {
    setState({ loading: true });
    return { ...(await describeDevice()), language: data.current.language };
  };

  const finish = (reply: Reply<SignInAnswer>, type: 'apple' | 'google', accountEmail?: string) => {
    if (!reply.ok) return fail(reply);
    const { accessToken, refreshToken, currentUser, isSetPassword } = reply.data;
    data.current.dispatch(
      ProfileActions.login({
        token: accessToken,
        refreshToken,
        currentUser,
        isSetPassword,
        saveLastUserEmail: '',
      }),
    );
    const { username, email, id: userId } = currentUser;
    analytics.logEvent(type === 'apple' ? 'loginApple' : 'loginGoogle', {
      loginAt: new Date().toISOString(),
      username,
      email: accountEmail ?? email,
      userId,
      type,
      device: platform.os,
    });
  };

  /** Nothing is said when the user has closed the provider's dialog. */
  const showProviderFailure = (status: 'cancelled' | 'inProgress' | 'noPlayServices' | 'failed') => {
    if (status === 'inProgress') showErrorMessage({ message: t('sign.in.progressing') });
    if (status === 'noPlayServices') showErrorMessage({ message: t('play.services.not.available') });
    if (status === 'failed') showErrorMessage({ message: t('errors.general') });
  };

  const loginSocialHandlers = useHandlers({
    ON_LOGIN_APPLE: attempt(async (isStillHere) => {
      const credential = await signIn.apple();
      if (credential.status !== 'ok') return showProviderFailure(credential.status);
      const device = await describeSignIn();
      const account = getAppleAccount(credential, data.current.appleAccountInfo);
      const email = readEmail(credential.identityToken);
      if (email) {
        const { user, fullName } = credential;
        data.current.dispatch(ProfileActions.setInfoAccountApple({ ...fullName, email, user }));
      }
      const reply = await AuthServiceApi.loginApple({ ...device, ...account });
      if (!isStillHere()) return endLateSession(reply);
      finish(reply, 'apple');
    }),
    ON_LOGIN_GOOGLE: attempt(async (isStillHere) => {
      const answer = await signIn.google();
      if (answer.status !== 'ok') return showProviderFailure(answer.status);
      const { user, idToken } = answer;
      const { email, id, name, photo } = user;
      const device = await describeSignIn();
      // Lets the user choose the account again next time.
      void signIn.googleRevoke();
      const account = { email, id, name, picture: { data: { url: photo } }, token: idToken };
      const reply = await AuthServiceApi.loginGoogle({ ...device, ...account });
      if (!isStillHere()) return endLateSession(reply);
      finish(reply, 'google', email);
    }),
    ON_HANDLE_ERROR_LOGIN_SOCIAL: fail,
  });
  return { loginSocialHandlers, loginSocialLoading: loading };
};
