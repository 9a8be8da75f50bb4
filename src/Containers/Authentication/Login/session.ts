/*
 * Sends the login request, completed with the device's description and the language, and logs a
 * login from its answer.
 */
import { analytics } from '@/Device/analytics';
import { platform } from '@/Device/platform';
import { describeDevice } from '@/Services/describeDevice';
import { AuthServiceApi, type SignInAnswer } from '@/Services/rest/authentication';

export const requestLogin = async (values: { email: string; password: string }, language: string) => {
  const device = await describeDevice();
  // Later spreads win, so `language` would replace a field of that name from the device.
  return AuthServiceApi.login({ ...values, ...device, language });
};

export const logLogin = ({ currentUser: { username, id: userId } }: SignInAnswer) =>
  analytics.logEvent('loginEmail', {
    loginAt: new Date().toISOString(),
    username,
    userId,
    type: 'normal',
    device: platform.os,
  });
