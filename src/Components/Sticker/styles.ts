/*
 * Holds the sizes and looks shared by the parts of the sticker panel, with the widths of stickers
 * and emoji worked out from the screen's width.
 */
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Device, Metrics, Size } from '@/Themes';

const EMOJI_IN_ROW = 9;
export const STICKERS_IN_ROW = 5;

/**
 * Nine emoji leave ten gaps, one before each and one at the right end. On a screen 376 wide with
 * gaps of 16, a side is (376 - 160) / 9 = 24.
 */
const emojiSide = (Metrics.screenWidth - (EMOJI_IN_ROW + 1) * Size.width16) / EMOJI_IN_ROW;

export const useStyles = getStylesHook(() => ({
  panel: { flex: 1, backgroundColor: Colors.white },
  tabBar: { backgroundColor: Colors.white, shadowOpacity: 0, elevation: 0 },
  tab: { width: 'auto', minHeight: 0, padding: 4 },
  label: { padding: 6, borderRadius: 10 },
  selected: { backgroundColor: Colors.solitude },
  cover: { width: 30, height: 30, alignItems: 'center', justifyContent: 'center' },
  stickers: { _paddingBottom: Device.BOTTOM_BAR_HEIGHT, paddingTop: 10 },
  cell: {
    _width: (Metrics.screenWidth - Size.width5) / STICKERS_IN_ROW,
    alignItems: 'center',
    marginBottom: 10,
  },
  sticker: { width: 60, height: 60 },
  emojis: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    _paddingBottom: Device.BOTTOM_BAR_HEIGHT + Size.width20,
    paddingTop: 10,
  },
  emoji: { _width: emojiSide, _height: emojiSide, marginLeft: 16, marginBottom: 16 },
}));
