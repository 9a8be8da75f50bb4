/** Why the session ended, when the service has blocked the account. */
type LogoutReason = { isBlocked?: boolean; blockMessage?: string; blockKey?: string };

class AuthenticationService {
  /** Set by the navigation root when it starts; until then nobody can be signed out from here. */
  logout: ((reason?: LogoutReason) => void) | null = null;
}

export const AuthService = new AuthenticationService();
