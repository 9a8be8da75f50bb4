import type { SignInAnswer } from '@/Services/rest/authentication';
import { ProfileActions } from '@/State/Profile';
import { StartupActions } from '@/State/Startup';

import { store } from './store';

/**
 * For `window.dev`: leaves the introduction and signs in with what the service answers to a log-in, without the
 * form. Without an answer a guest looks around.
 */
export const signIn = (answer?: SignInAnswer) => {
  store.dispatch(StartupActions.setShowOnboarding(false));
  if (!answer) return;
  const { accessToken: token, ...session } = answer;
  store.dispatch(ProfileActions.login({ token, ...session }));
};
