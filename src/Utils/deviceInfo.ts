import { notifications } from '@/Device/notifications';
import { platform } from '@/Device/platform';

/** The version text that every request carries and that the sign-up screen shows. */
export const getVersionTavuro = async () => platform.appVersion;

/** Merged into the bodies of the requests that open or renew a session. */
export const getDeviceInfoForLogin = async () => ({
  deviceOs: platform.os,
  deviceOsVersion: platform.osVersion,
  appVersion: platform.appVersion,
  timeZone: platform.timeZone,
});

/** The device's push token, or an empty text: a sign-in never waits for a token. */
export const getDeviceToken = async () => {
  try {
    return await notifications.getToken();
  } catch {
    return '';
  }
};
