import type { IncomingMessage } from 'node:http';
import type { World } from './world.ts';

/** This machine, as it calls itself, and as the Android emulator calls it. */
const HERE = ['localhost', '127.0.0.1', '10.0.2.2'];

/** Whether a page of another site sends this, from the browser of whoever runs the services. */
export function isForeign({ headers: { origin } }: IncomingMessage, { address }: World) {
  if (!origin) return false;
  const hosts = [...HERE, new URL(address).hostname];
  return !URL.canParse(origin) || !hosts.includes(new URL(origin).hostname);
}
