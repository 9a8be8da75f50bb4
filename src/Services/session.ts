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

/** How long a sign-in waits for the former session to end, in milliseconds. */
const LONGEST_FAREWELL = 4000;

let present = new AbortController();
let farewell: { controller: AbortController; end: Promise<unknown> } | undefined;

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

  /** Aborts what a user still sends when they leave. Take it when the work begins. */
  getSignal: () => present.signal,
  /** To be called when somebody has signed in or out. */
  change: () => {
    present.abort();
    present = new AbortController();
  },

  /** What the services and the phone have to hear when nobody is signed in any more. */
  leave: (tell: (controller: AbortController) => Promise<unknown>) => {
    const controller = new AbortController();
    farewell = { controller, end: tell(controller).catch(() => undefined) };
    return farewell.end;
  },
  /** Whether `leave` has been called since the app's launch. */
  wasLeft: () => !!farewell,
  /**
   * To be awaited before a sign-in: the former log-out names the same device, and would end the new session.
   * One that takes too long is called off.
   */
  hasLeft: async () => {
    if (!farewell || farewell.controller.signal.aborted) return;
    const { controller, end } = farewell;
    let timer: ReturnType<typeof setTimeout> | undefined;
    await Promise.race([end, new Promise((resolve) => (timer = setTimeout(resolve, LONGEST_FAREWELL)))]);
    clearTimeout(timer);
    controller.abort();
  },
};
