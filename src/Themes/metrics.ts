import { platform } from '@/Device/platform';
import { Device } from './device';
import { getFrame } from './frame';

const frame = getFrame();

const BAR_HEIGHT = platform.os === 'android' ? 56 : 44;

/** Height of a screen header, the status bar above its content included. */
export const HEADER_HEIGHT = Device.STATUS_BAR_HEIGHT + BAR_HEIGHT;

/**
 * Measures of the screen in points, as they are: give them to a style sheet under a key with "_". Frozen, since
 * worklets would otherwise put their first values in the place of those that change.
 */
export const Metrics = Object.freeze({
  screenWidth: frame.width,
  screenHeight: frame.height,
  get statusBarHeight() {
    return Device.STATUS_BAR_HEIGHT;
  },
  /** The strip of the system below the tabs is part of the bar. */
  get bottomTabBarHeight() {
    return 56 + Device.BOTTOM_BAR_HEIGHT;
  },
  get headerHeight() {
    return Device.STATUS_BAR_HEIGHT + BAR_HEIGHT;
  },
});
