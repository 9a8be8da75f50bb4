import { addScreenshotListener, getPermissionsAsync, requestPermissionsAsync } from 'expo-screen-capture';

import type { Screenshot } from './types';

export const screenshot: Screenshot = {
  async requestPermission() {
    const { granted, canAskAgain } = await getPermissionsAsync();
    // Each conversation asks as it opens: whoever has refused for good is left alone.
    return granted || (canAskAgain && (await requestPermissionsAsync()).granted);
  },
  listen(taken) {
    const listener = addScreenshotListener(taken);
    return () => listener.remove();
  },
};
