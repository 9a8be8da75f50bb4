import { GoogleSignin, isErrorWithCode, statusCodes } from '@react-native-google-signin/google-signin';
import * as Apple from 'expo-apple-authentication';

import { Config } from '@/Config';

import { crashReporting } from '../crashReporting';
import { platform } from '../platform';
import type { GoogleResult, SignIn } from './types';

const FAILURES: Record<string, Exclude<GoogleResult, { status: 'ok' }>['status']> = {
  [statusCodes.IN_PROGRESS]: 'inProgress',
  [statusCodes.PLAY_SERVICES_NOT_AVAILABLE]: 'noPlayServices',
  [statusCodes.SIGN_IN_CANCELLED]: 'cancelled',
};

/** `false` without the client's identifier: on iOS the sign-in would end the app. */
function configureGoogle(): boolean {
  const webClientId = platform.os === 'ios' ? Config.CLIENT_ID : Config.WEB_CLIENT_ID;
  if (!webClientId) return false;
  GoogleSignin.configure({ webClientId, iosClientId: Config.CLIENT_ID });
  return true;
}

export const signIn: SignIn = {
  offers: { google: true, apple: platform.os === 'ios' },
  async google() {
    if (!configureGoogle()) return { status: 'failed' };
    try {
      await GoogleSignin.hasPlayServices({ showPlayServicesUpdateDialog: true });
      const answer = await GoogleSignin.signIn();
      if (answer.type === 'cancelled') return { status: 'cancelled' };
      const { user, idToken } = answer.data;
      if (!idToken) return { status: 'failed' };
      const { id, email, name, photo } = user;
      return { status: 'ok', user: { id, email, name: name ?? '', photo: photo ?? '' }, idToken };
    } catch (error) {
      const known = isErrorWithCode(error) && FAILURES[error.code];
      if (!known) crashReporting.recordError(error);
      return { status: known || 'failed' };
    }
  },
  async googleRevoke() {
    try {
      if (configureGoogle()) await GoogleSignin.revokeAccess();
    } catch {
      // Nobody was signed in.
    }
  },
  async apple() {
    try {
      const { FULL_NAME, EMAIL } = Apple.AppleAuthenticationScope;
      const answer = await Apple.signInAsync({ requestedScopes: [EMAIL, FULL_NAME] });
      if (!answer.identityToken) return { status: 'failed' };
      return {
        status: 'ok',
        identityToken: answer.identityToken,
        authorizationCode: answer.authorizationCode ?? '',
        user: answer.user,
        fullName: {
          givenName: answer.fullName?.givenName ?? '',
          familyName: answer.fullName?.familyName ?? '',
        },
      };
    } catch (error) {
      if (isErrorWithCode(error) && error.code === 'ERR_REQUEST_CANCELED') return { status: 'cancelled' };
      crashReporting.recordError(error);
      return { status: 'failed' };
    }
  },
};
