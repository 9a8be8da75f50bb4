import { getDeviceInfoForLogin, getDeviceToken } from '@/Utils/deviceInfo';

import { owedLogout } from './owedLogout';
import { session } from './session';
import { signIns } from './signIns';

/** What a sign-in tells of the device. Await it right before: a log-out that is still on its way comes first. */
export const describeDevice = async () => {
  await session.hasLeft();
  // Sent later, it would end the new session.
  void owedLogout.settle();
  await session.hasLeft();
  signIns.begin();
  const [info, deviceToken] = await Promise.all([getDeviceInfoForLogin(), getDeviceToken()]);
  return { ...info, deviceToken };
};
