import { dev } from '../dev';
import { send } from './send';
import type { Analytics } from './types';

export const analytics: Analytics = {
  logEvent(name, data = {}) {
    dev.record('analytics', 'logEvent', name, data);
    send(name, data);
  },
  logScreen(name, screenClass = name) {
    dev.record('analytics', 'logScreen', name, screenClass);
    send('screen_view', { name, screenClass });
  },
};
