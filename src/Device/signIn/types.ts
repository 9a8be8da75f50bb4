type GoogleUser = { id: string; email: string; name: string; photo: string };

export type GoogleResult =
  | { status: 'ok'; user: GoogleUser; idToken: string }
  | { status: 'cancelled' | 'inProgress' | 'noPlayServices' | 'failed' };

type AppleName = { givenName: string; familyName: string };

export type AppleResult =
  | {
      status: 'ok';
      identityToken: string;
      authorizationCode: string;
      /** Stays the same for this user and this app. */
      user: string;
      /** Apple tells it at the first sign-in only; later its members are empty. */
      fullName: AppleName;
    }
  | { status: 'cancelled' | 'failed' };

export type SignIn = {
  /** Whose accounts can be used here. */
  offers: { google: boolean; apple: boolean };
  google(): Promise<GoogleResult>;
  /** Forgets the Google account, so that the next sign-in asks for one. */
  googleRevoke(): Promise<void>;
  apple(): Promise<AppleResult>;
};
