import { platform } from '@/Device/platform';
import { Device } from './device';
import { getFrame } from './frame';

const frame = getFrame();

/** Height of a screen header, the status bar above its content included. */
export const HEADER_HEIGHT = Device.STATUS_BAR_HEIGHT + (platform.os === 'android' ? 56 : 44);

/** Measures of the screen in points, as they are: give them to a style sheet under a key with "_". */
export const Metrics = {
  screenWidth: frame.width,
  screenHeight: frame.height,
  statusBarHeight: Device.STATUS_BAR_HEIGHT,
  /** The strip of the system below the tabs is part of the bar. */
  bottomTabBarHeight: 56 + Device.BOTTOM_BAR_HEIGHT,
  headerHeight: HEADER_HEIGHT,
};
