import { Colors, Metrics, Size } from '@/Themes';

/** A dialog in the middle of the screen. In the dark scheme a glow parts it from what lies under it. */
export const dialogBox = {
  _width: Metrics.screenWidth - Size.width80,
  alignItems: 'center',
  padding: 20,
  borderRadius: 15,
  backgroundColor: Colors.white,
  dark: {
    _shadowColor: Colors.white,
    shadowOffset: { width: 0, height: 0 },
    shadowOpacity: 0.25,
    shadowRadius: 2.5,
    elevation: 2,
  },
} as const;
