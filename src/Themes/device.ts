import { platform } from '@/Device/platform';
import { getFrame } from './frame';
import { insets } from './insets';

const { width, height } = getFrame();
const isIOS = platform.os === 'ios';

const isIPhoneX = () => isIOS && Math.min(width, height) === 375 && Math.max(width, height) === 812;

const isIPad = () => isIOS && !isIPhoneX() && (width === height || Math.min(width, height) >= 768);

export const Device = {
  isIPhoneX,
  isIPad,
  STATUS_BAR_HEIGHT: insets.top,
  /** Height of the strip at the bottom that belongs to the system; 0 where there is none. */
  BOTTOM_BAR_HEIGHT: insets.bottom,
  hasNotch: platform.hasNotch(),
};
