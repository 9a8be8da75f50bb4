import { Dimensions } from 'react-native';
import { makeMutable } from 'react-native-reanimated';

import { getCurrentRoute, navigation, ROUTE_NAME } from '@/Navigation/service';
import { getFrame } from '@/Themes';
import { removeScreens } from '@/Utils/navigationState';

/**
 * From the left edge of the window to that of the app, while the picker is open; else null. A slide that
 * began on a button counts only then.
 */
export const pickerLeft = makeMutable<number | null>(null);

export const notePickerOpen = () => {
  const window = Dimensions.get('window');
  pickerLeft.set((window.width - getFrame(window).width) / 2);
  return () => pickerLeft.set(null);
};

/** Takes away the picker itself, never the screen on top of it or beneath. */
export const closeReactionPicker = () => {
  if (getCurrentRoute().name === ROUTE_NAME.REACTION_ACTION)
    removeScreens(navigation(), [ROUTE_NAME.REACTION_ACTION]);
};
