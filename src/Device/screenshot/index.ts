import { addScreenshotListener, requestPermissionsAsync } from 'expo-screen-capture';

import type { Screenshot } from './types';

export const screenshot: Screenshot = {
  requestPermission: async () => (await requestPermissionsAsync()).granted,
  listen(taken) {
    const listener = addScreenshotListener(taken);
    return () => listener.remove();
  },
};
