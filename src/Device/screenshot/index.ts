import { addScreenshotListener } from 'expo-screen-capture';

import type { Screenshot } from './types';

export const screenshot: Screenshot = {
  listen(taken) {
    const listener = addScreenshotListener(taken);
    return () => listener.remove();
  },
};
