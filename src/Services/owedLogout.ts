import { orElse } from '@/Device/crashReporting/orElse';
import { notifications } from '@/Device/notifications';
import { storage } from '@/Device/storage';
import { getDeviceToken } from '@/Utils/deviceInfo';

import { AuthServiceApi } from './rest/authentication';
import { session } from './session';
import { signIns } from './signIns';

/** Holds the device token of a session that still has to be ended, also over a restart. */
const KEY = 'owedLogout';

let attempt: Promise<unknown> | undefined;

/** The request names the device alone: it would end the session of whoever has signed in meanwhile. */
const tell = async (controller: AbortController) => {
  const deviceToken = await storage.getItem(KEY).catch(orElse(null));
  if (deviceToken === null || signIns.isUnderway() || controller.signal.aborted) return;
  if (session.getToken()) return owedLogout.forget();
  const [answer] = await Promise.all([
    AuthServiceApi.logout({ deviceToken }, controller),
    notifications.turnOff().catch(orElse(undefined)),
  ]);
  if (answer.ok) await owedLogout.forget();
};

const leave = (work: (controller: AbortController) => Promise<void>) => {
  const begun = session.leave(work).finally(() => {
    if (attempt === begun) attempt = undefined;
  });
  attempt = begun;
  return begun;
};

/** What the services and the phone's push service have to hear when a user has gone, as soon as there is a line. */
export const owedLogout = {
  /** Ends this device's session now, or later if it can't be done now. */
  add: () =>
    leave(async (controller) => {
      const deviceToken = await getDeviceToken();
      // A sign-in that did not wait any longer keeps its session and its push messages.
      if (session.getToken() || controller.signal.aborted) return;
      await storage.setItem(KEY, deviceToken).catch(orElse(undefined));
      await tell(controller);
    }),
  /** To be called at each start, when a line is back, and before a sign-in. */
  settle: async () => {
    // An attempt that hangs on a dead line does not notice that the line is back: wait for its end and try again.
    while (attempt) await attempt;
    await leave(tell);
  },
  /** Somebody has signed in. */
  forget: () => storage.removeItem(KEY).catch(orElse(undefined)),
};

/** For the answer to a sign-in whose user has gone back meanwhile: the service takes them for signed in. */
export const endLateSession = ({ ok }: { ok: boolean }) => {
  if (ok && !session.getToken()) void owedLogout.add();
};
