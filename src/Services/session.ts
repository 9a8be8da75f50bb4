/** What the clients of the server need of the signed-in state. The store connects it when it is built. */
type SessionStore = {
  getTokens: () => { token: string; refreshToken: string };
  getLanguage: () => string;
  saveTokens: (tokens: { accessToken: string; refreshToken: string }) => void;
  signOut: () => void;
};

let store: SessionStore | undefined;
let renewToken: () => Promise<string | null> = async () => null;
let running: Promise<string | null> | undefined;

export const connectSession = (signedInState: SessionStore) => {
  store = signedInState;
};

/** The renewal itself needs the authentication client, which needs this module: so it is handed in. */
export const setRenewal = (renew: () => Promise<string | null>) => {
  renewToken = renew;
};

export const session = {
  getToken: () => store?.getTokens().token ?? '',
  getRefreshToken: () => store?.getTokens().refreshToken ?? '',
  getLanguage: () => store?.getLanguage() ?? '',
  saveTokens: (tokens: { accessToken: string; refreshToken: string }) => store?.saveTokens(tokens),
  signOut: () => store?.signOut(),
  /**
   * Renews the expired access token: one renewal serves everybody who asks while it runs. Gives the new
   * token, or null when there is none.
   */
  renew: () => (running ??= renewToken().finally(() => (running = undefined))),
};
