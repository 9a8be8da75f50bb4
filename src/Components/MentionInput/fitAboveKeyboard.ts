import { Metrics, Size } from '@/Themes';

/**
 * The place of a list of suggestions that should begin at `top` of the screen. Where it would reach behind the
 * keyboard it stands higher by `overflow`, and what is typed must be scrolled up by as much.
 */
export const fitAboveKeyboard = (top: number, keyboardHeight: number) => {
  const room = Metrics.screenHeight - keyboardHeight;
  const height = room / 2 - Metrics.statusBarHeight;
  const overflow = Math.max(0, top + height - room + Size.width15);
  return { place: { top: top - overflow, maxHeight: height }, overflow };
};
