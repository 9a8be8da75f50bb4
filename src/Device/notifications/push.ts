import type { Messaging, RemoteMessage } from '@react-native-firebase/messaging';
import { Platform, TurboModuleRegistry } from 'react-native';

import { crashReporting } from '../crashReporting';
import { orElse } from '../crashReporting/orElse';
import { inTime } from '../inTime';
import type { Off } from '../types';

type Firebase = typeof import('@react-native-firebase/messaging');
type Connection = { firebase: Firebase; messaging: Messaging };

const TOKEN_MS = 10_000;
const ENDING_MS = 5000;
const PAUSE_MS = 200;

let connection: Connection | null | undefined;

/** Null in a build without the settings of the push service: it lacks the native part (react-native.config.js). */
function connect(): Connection | null {
  if (connection !== undefined) return connection;
  connection = null;
  if (!TurboModuleRegistry.get('NativeRNFBTurboApp')) return null;
  try {
    const firebase = require('@react-native-firebase/messaging') as Firebase;
    connection = { firebase, messaging: firebase.getMessaging() };
  } catch (error) {
    crashReporting.recordError(error);
  }
  return connection;
}

const pause = () => new Promise((resolve) => setTimeout(resolve, PAUSE_MS));

/** iOS hands out its own token some time after each start; until then the push service has none either. */
async function waitForSystem({ firebase, messaging }: Connection): Promise<void> {
  if (Platform.OS !== 'ios') return;
  for (let waited = 0; waited < TOKEN_MS; waited += PAUSE_MS) {
    if (await firebase.getAPNSToken(messaging)) return;
    await pause();
  }
}

async function register(to: Connection): Promise<string> {
  const { firebase, messaging } = to;
  if (!messaging.isDeviceRegisteredForRemoteMessages)
    await firebase.registerDeviceForRemoteMessages(messaging);
  await waitForSystem(to);
  return firebase.getToken(messaging);
}

async function unregister({ firebase, messaging }: Connection): Promise<void> {
  // Without a line the token stays: each start without a signed-in user comes here again.
  await inTime(firebase.deleteToken(messaging), ENDING_MS).catch(() => {});
  await firebase.unregisterDeviceForRemoteMessages(messaging).catch(orElse(undefined));
}

/** The end of the former registration. A sign-in waits for it, or it would end the new registration too. */
let ending: Promise<void> = Promise.resolve();

export const push = {
  async getToken(): Promise<string> {
    const to = connect();
    if (!to) return '';
    await ending;
    return inTime(register(to), TOKEN_MS).catch(orElse(''));
  },
  turnOff(): Promise<void> {
    const from = connect();
    if (from) ending = ending.then(() => unregister(from));
    return ending;
  },
  onMessage(received: (message: RemoteMessage) => void): Off {
    const to = connect();
    return to ? to.firebase.onMessage(to.messaging, received) : () => {};
  },
  onBackground(received: (message: RemoteMessage) => Promise<void>): void {
    const to = connect();
    to?.firebase.setBackgroundMessageHandler(to.messaging, received);
  },
};
