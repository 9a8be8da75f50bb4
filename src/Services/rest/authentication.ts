import { AUTH_SERVICE } from '@/Config/endpoints';
import type { getDeviceInfoForLogin } from '@/Utils/deviceInfo';
import { readRecord } from '@/Utils/json';
import { formatToken } from '@/Utils/tokens';
import { signIns } from '../signIns';
import { createClient, type Reply } from './client';

type Device = Awaited<ReturnType<typeof getDeviceInfoForLogin>> & { deviceToken: string; language: string };
type Tokens = { accessToken: string; refreshToken: string };

export type SignInAnswer = Tokens & {
  currentUser: { id: number; email?: string | null; username?: string | null; name?: string | null };
  isSetPassword: boolean;
  /** The account is about to be deleted; `unlockAccount` calls that off. */
  isDeleting?: boolean;
};

type GoogleAccount = {
  email: string;
  id: string;
  name: string;
  picture: { data: { url: string } };
  token: string;
};
type AppleAccount = { email: string; name?: string; authorizationCode: string; identityToken: string };
type DeleteAccountRequest = { password: string; deleteMessage: string; deletedKey: string[] };

const { api, send, ask } = createClient(AUTH_SERVICE);

/** An answer without tokens opens no session, whatever its status says: half of one would be neither user nor guest. */
const askForTokens = async <Answer extends Tokens>(
  ...given: Parameters<typeof ask>
): Promise<Reply<Answer>> => {
  const reply = await ask<Answer>(...given);
  const { accessToken, refreshToken } = readRecord<Tokens>(reply.data);
  return reply.ok && !(accessToken && refreshToken) ? { ok: false, status: reply.status } : reply;
};

const openSession = (route: string, data: Device) =>
  askForTokens<SignInAnswer>('POST', route, { data }).finally(signIns.end);

export const AuthServiceApi = {
  api,

  login: (data: Device & { email: string; password: string }) => openSession('/login', data),
  loginGoogle: (data: Device & GoogleAccount) => openSession('/login/google', data),
  loginApple: (data: Device & AppleAccount) => openSession('/login/apple', data),
  /** The device names itself: whoever has signed in on it meanwhile is not asked. */
  logout: (data: { deviceToken: string }, controller?: AbortController) =>
    send('POST', '/logout', { data, authorization: '', controller }),
  renewToken: (data: Device & Tokens) =>
    askForTokens<Tokens>('POST', '/refresh', {
      data,
      authorization: formatToken(data.accessToken),
      isRenewal: true,
    }),

  register: (data: { name: string; email: string; password: string; language: string }) =>
    send('POST', '/register', { data }),
  verify: (data: Device & { email: string; code: string }) => openSession('/verify', data),
  sendVerifyCode: (data: { email: string; language: string }) => send('POST', '/send-verify-code', { data }),
  checkEmail: (data: { username: string }) =>
    ask<{ isExist: boolean }>('POST', '/user/check-exist', { data }),

  forgotPassword: (data: { email: string; language: string }) => send('POST', '/forgot-password', { data }),
  resetPassword: (data: { email: string; code: string; password: string }) =>
    send('POST', '/reset-password', { data }),
  setPasswordForSocialAccount: (data: Device & { email: string; code: string; password: string }) =>
    openSession('/set-password', data),
  changePassword: (data: { currentPassword: string; newPassword: string; isRevokeAllToken: true }) =>
    send('POST', '/change-password', { data }),
  requestPassword: (data: { language: string }) => send('POST', '/request-password', { data }),
  createPassword: (data: { code: string; newPassword: string }) => send('PUT', '/create-password', { data }),

  deleteAccount: (data: DeleteAccountRequest, token: string) =>
    send('DELETE', '/delete', { data, authorization: formatToken(token) }),
  unlockAccount: (token: string) => send('POST', '/post-login', { authorization: formatToken(token) }),
};
