import type { AppleResult } from '@/Device/signIn/types';
import type { AppleAccountInfo } from '@/State/Profile';
import { jsonParse } from '@/Utils/json';

type Credential = Extract<AppleResult, { status: 'ok' }>;

/** The address in an identity token. The token is only read here: the service checks who it belongs to. */
export const readEmail = (identityToken: string): string => {
  try {
    const payload = identityToken.split('.')[1].replaceAll('-', '+').replaceAll('_', '/');
    return jsonParse<{ email?: string }>(atob(payload)).email ?? '';
  } catch {
    return '';
  }
};

/** Apple tells the address at the first sign-in only; what is kept of it belongs to that one account. */
export const getAppleAccount = (credential: Credential, stored?: AppleAccountInfo | null) => {
  const { identityToken, authorizationCode, user, fullName } = credential;
  const storedEmail = stored?.user === user ? stored.email : '';
  const { familyName, givenName } = fullName;
  const name = familyName + (givenName && ` ${givenName}`);
  return {
    email: readEmail(identityToken) || storedEmail || '',
    ...(name && { name }),
    authorizationCode,
    identityToken,
  };
};
