import * as Sentry from '@sentry/react-native';

import { Config } from '@/Config';

import { dev } from '../dev';
import type { CrashReporting } from './types';

export const crashReporting: CrashReporting = {
  start() {
    if (!Config.SENTRY_DSN) return;
    Sentry.init({
      dsn: Config.SENTRY_DSN,
      environment: Config.ENV,
      sendDefaultPii: false,
      // Traces of requests hold tokens and addresses of users.
      maxBreadcrumbs: 0,
    });
  },
  recordError(error) {
    dev.record('crashReporting', 'recordError', error);
    Sentry.captureException(error);
  },
};
