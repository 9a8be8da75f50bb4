import { Config } from '@/Config';

import { platform } from '../platform';

/** Sends an event to the configured address, without waiting: a lost event must not disturb the user. */
export function send(name: string, data: Record<string, unknown>): void {
  if (!Config.ANALYTICS_URL) return;
  const event = {
    name,
    data,
    os: platform.os,
    appVersion: platform.appVersion,
    at: new Date().toISOString(),
  };
  fetch(Config.ANALYTICS_URL, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(event),
  }).catch(() => {});
}
