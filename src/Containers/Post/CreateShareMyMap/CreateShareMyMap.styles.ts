import { RATIO_CROP_MAP } from '@/Config/postLimits';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Metrics } from '@/Themes';

export const useStyles = getStylesHook({
  screen: { flex: 1, backgroundColor: Colors.white },
  page: { flex: 1 },
  map: { flex: undefined, width: '100%', aspectRatio: RATIO_CROP_MAP },
  author: { marginTop: 12, marginHorizontal: 12 },
  share: { width: 100, alignSelf: 'flex-end', marginHorizontal: 12 },
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 8,
    minHeight: 48,
    marginTop: 12,
    paddingHorizontal: 12,
    borderTopWidth: 1,
    borderColor: Colors.concrete,
    dark: { borderColor: Colors.tundora },
  },
  /** Lets the text be scrolled up above the people and places to choose from. */
  room: { _height: Metrics.screenHeight * 0.4 },
});
