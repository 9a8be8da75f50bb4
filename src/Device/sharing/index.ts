import * as Clipboard from 'expo-clipboard';
import { Share } from 'react-native';

import { orElse } from '../crashReporting/orElse';
import type { Sharing } from './types';

export const sharing: Sharing = {
  copy: (text) => Clipboard.setStringAsync(text).catch(orElse(false)),
  share: (text) =>
    Share.share({ message: text }).then(({ action }) => action === Share.sharedAction, orElse(false)),
};
