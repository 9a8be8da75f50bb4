import { dev } from '../dev';
import type { CrashReporting } from './types';

const recordError = (error: unknown) => dev.record('crashReporting', 'recordError', error);

export const crashReporting: CrashReporting = {
  start() {
    globalThis.addEventListener?.('error', (event) => recordError(event.error ?? event.message));
    globalThis.addEventListener?.('unhandledrejection', (event) => recordError(event.reason));
  },
  recordError,
};
