import { Config } from '@/Config';

const TOKEN_KEY = 'pushToken';

/** What the local services send in place of a push service. */
export type Push = { notification?: { title?: string; body?: string }; data: Record<string, string> };

let stream: EventSource | undefined;

// Kept by the page, as a phone keeps its token: after a reload the services still know this device.
const storedToken = () => globalThis.localStorage?.getItem(TOKEN_KEY) ?? '';

/** Listens when the device has a token; a second call changes nothing. */
export function connect(received: (push: Push) => void): void {
  const token = storedToken();
  if (stream || !token || Config.ENV !== 'Development') return;
  stream = new EventSource(`${Config.SERVICES}/dev/push?deviceToken=${encodeURIComponent(token)}`);
  stream.onmessage = ({ data }) => received(JSON.parse(data) as Push);
}

export function ensureToken(): string {
  if (!globalThis.localStorage) return '';
  if (!storedToken()) localStorage.setItem(TOKEN_KEY, `browser-${Math.random().toString(36).slice(2)}`);
  return storedToken();
}

export function disconnect(): void {
  stream?.close();
  stream = undefined;
  globalThis.localStorage?.removeItem(TOKEN_KEY);
}
