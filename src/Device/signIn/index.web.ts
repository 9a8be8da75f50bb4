import { Config } from '@/Config';

import { dev } from '../dev';
import { choose } from './choose';
import type { AppleResult, GoogleResult, SignIn } from './types';

const FAILED = { status: 'failed' } as const;
const CANCELLED = { status: 'cancelled' } as const;

// The local services read who signs in from tokens of these two forms.
const googleAccount = (email: string, name: string): GoogleResult => ({
  status: 'ok',
  user: { id: `google-${email}`, email, name, photo: '' },
  idToken: `dev-google:${email}`,
});

const appleAccount = (user: string, email: string, givenName = '', familyName = ''): AppleResult => ({
  status: 'ok',
  user,
  identityToken: `dev-apple:${user}:${email}`,
  authorizationCode: 'dev-apple-code',
  fullName: { givenName, familyName },
});

let nextGoogle: GoogleResult | undefined;
let nextApple: AppleResult | undefined;

dev.addControls({
  /** Result of the next sign-in, in place of the question: `{ status: "cancelled" }` for instance. */
  setNextGoogle: (result: GoogleResult) => void (nextGoogle = result),
  setNextApple: (result: AppleResult) => void (nextApple = result),
});

// The accounts below are samples.
const hasSamples = Config.ENV === 'Development';

export const signIn: SignIn = {
  offers: { google: hasSamples, apple: hasSamples },
  async google() {
    dev.record('signIn', 'google');
    const played = nextGoogle;
    nextGoogle = undefined;
    const answer =
      played ??
      (await choose('Google account', {
        'google@tavuro.test': googleAccount('google@tavuro.test', 'Google'),
        'A new account': googleAccount('new.google@tavuro.test', 'Minh Anh'),
        'A failure': FAILED,
      }));
    return answer ?? CANCELLED;
  },
  async googleRevoke() {
    dev.record('signIn', 'googleRevoke');
  },
  async apple() {
    dev.record('signIn', 'apple');
    const played = nextApple;
    nextApple = undefined;
    const answer =
      played ??
      (await choose('Apple account', {
        'apple@tavuro.test': appleAccount('apple-user', 'apple@tavuro.test'),
        'A new account': appleAccount('new-user', 'new.apple@tavuro.test', 'Minh Anh', 'Nguyễn'),
        'A new account with a hidden address': appleAccount('new-hidden-user', '', 'Thu', 'Trần'),
        'A failure': FAILED,
      }));
    return answer ?? CANCELLED;
  },
};
