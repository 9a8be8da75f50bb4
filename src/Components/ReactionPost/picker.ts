import { Dimensions } from 'react-native';
import { makeMutable } from 'react-native-reanimated';

import { getFrame } from '@/Themes';

/**
 * From the left edge of the window to that of the app, while the picker is open; else null. A slide that
 * began on a button counts only then.
 */
export const pickerLeft = makeMutable<number | null>(null);

const releasedAt = makeMutable(0);

/** To be called when the finger that opened the picker leaves the button. */
export const noteRelease = () => {
  'worklet';
  releasedAt.set(Date.now());
};

let hideBar: (() => void) | undefined;

/** To be called by the picker when it opens; the function that it gives back ends that. */
export const registerPicker = (hide: () => void) => {
  const window = Dimensions.get('window');
  pickerLeft.set((window.width - getFrame(window).width) / 2);
  hideBar = hide;
  return () => {
    if (hideBar !== hide) return;
    hideBar = undefined;
    pickerLeft.set(null);
  };
};

/** Lets the open picker go, from wherever the choice was made. */
export const closeReactionPicker = () => hideBar?.();

/** In a phone's browser that finger's release also counts as a press on what lies above the button now. */
const ECHO = 150;

export const closeByPressBeside = () => {
  if (Date.now() - releasedAt.get() > ECHO) closeReactionPicker();
};
