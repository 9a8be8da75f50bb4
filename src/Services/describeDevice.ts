import { getDeviceInfoForLogin, getDeviceToken } from '@/Utils/deviceInfo';

import { session } from './session';

/** What a sign-in tells of the device. Await it right before: a log-out that is still on its way comes first. */
export const describeDevice = async () => {
  await session.hasLeft();
  const [info, deviceToken] = await Promise.all([getDeviceInfoForLogin(), getDeviceToken()]);
  return { ...info, deviceToken };
};
