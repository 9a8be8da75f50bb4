import * as Clipboard from 'expo-clipboard';
import { Share } from 'react-native';

import type { Sharing } from './types';

export const sharing: Sharing = {
  copy: (text) => Clipboard.setStringAsync(text).catch(() => false),
  async share(text) {
    try {
      const { action } = await Share.share({ message: text });
      return action === Share.sharedAction;
    } catch {
      return false;
    }
  },
};
