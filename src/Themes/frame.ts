import { Dimensions } from 'react-native';
import { platform } from '@/Device/platform';
import { screen } from '@/Device/screen';

type Size = { width: number; height: number };

const WIDEST_PHONE = 500;
const FRAME = { width: 390, height: 844 };

/**
 * The area that the app fills. A wide browser window shows it in a frame of a phone's size;
 * everywhere else it has the window to itself.
 */
export function getFrame({ width, height }: Size = screen.measures() ?? Dimensions.get('window')): Size {
  if (!width || !height) return FRAME; // no window to measure, as in tests
  if (platform.os !== 'web' || width <= WIDEST_PHONE) return { width, height };
  return { width: FRAME.width, height: Math.min(height, FRAME.height) };
}
