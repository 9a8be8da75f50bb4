import { platform } from '@/Device/platform';
import { getFrame } from './frame';
import { insets } from './insets';

// Since the first iPhone with a notch its status bar is at least 44 points high, before it was 20.
// Android cuts 24 points for a plain screen and more where a camera stands in it.
const PLAIN_STATUS_BAR = platform.os === 'ios' ? 20 : 24;

const isIPhoneX = () => {
  const { width, height } = getFrame();
  return platform.os === 'ios' && Math.min(width, height) === 375 && Math.max(width, height) === 812;
};

const isIPad = () => {
  const { width, height } = getFrame();
  return platform.os === 'ios' && !isIPhoneX() && (width === height || Math.min(width, height) >= 768);
};

export const Device = {
  isIPhoneX,
  isIPad,
  get STATUS_BAR_HEIGHT() {
    return insets.top;
  },
  /** Height of the strip at the bottom that belongs to the system; 0 where there is none. */
  get BOTTOM_BAR_HEIGHT() {
    return insets.bottom;
  },
  hasNotch: insets.top > PLAIN_STATUS_BAR + 4,
};
