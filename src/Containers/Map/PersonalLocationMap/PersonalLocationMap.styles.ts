/*
 * Holds the styles that the map screen shares with the cards and the grid of its list.
 */
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Device, Metrics, Size } from '@/Themes';

/**
 * Two cards fill a row exactly: the side padding of the rows (2 × 6) and the margins of both cards
 * (4 × 6) add up to the 36 that is taken off the screen width before halving.
 */
export const useStyles = getStylesHook(() => ({
  screen: { flex: 1, backgroundColor: Colors.white },
  create: { minHeight: 44, marginHorizontal: 12, marginBottom: 12 },

  rows: { flexGrow: 1, paddingHorizontal: 6, _paddingBottom: Device.BOTTOM_BAR_HEIGHT + Size.width20 },
  title: { marginHorizontal: 6, marginBottom: 12 },
  card: { _width: (Metrics.screenWidth - Size.width36) / 2, marginHorizontal: 6, marginBottom: 16 },
  pictureBox: {
    aspectRatio: 0.82,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: Colors.azureRadiance02,
  },
  picture: { width: '100%', height: '100%' },
  address: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    padding: 8,
    _backgroundColor: Colors.black06,
  },
  name: { marginTop: 8 },
}));
