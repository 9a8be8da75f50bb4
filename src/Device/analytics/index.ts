import { send } from './send';
import type { Analytics } from './types';

export const analytics: Analytics = {
  logEvent: (name, data = {}) => send(name, data),
  logScreen: (name, screenClass = name) => send('screen_view', { name, screenClass }),
};
