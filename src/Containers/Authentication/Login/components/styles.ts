/*
 * Holds the styles that the login notices share. The `card` group dresses the small notices, while
 * `page`, `bar` and `content` build the full-screen ones.
 */
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Metrics } from '@/Themes';

/**
 * Keys with a leading underscore, such as `_width`, are no React Native style names and have a
 * meaning only through `getStylesHook`. `barLeft` and `barRight` are absolute so that a button
 * does not push the logo off centre. A logo 140 wide at a ratio of 3.6 is about 39 high and fits
 * the bar's 56.
 */
export const useStyles = getStylesHook({
  blockedText: { lineHeight: 24 },
  contact: { alignSelf: 'center', marginTop: 32 },

  card: {
    _width: Metrics.screenWidth - 24,
    paddingHorizontal: 20,
    paddingVertical: 24,
    gap: 12,
    borderRadius: 16,
    backgroundColor: Colors.white,
  },
  cardButton: { marginTop: 12 },
  centred: { textAlign: 'center' },
  muted: { textAlign: 'center', color: Colors.gray },

  page: {
    _width: Metrics.screenWidth,
    flex: 1,
    _paddingTop: Metrics.statusBarHeight,
    backgroundColor: Colors.white,
  },
  bar: { height: 56, paddingHorizontal: 16, alignItems: 'center', justifyContent: 'center' },
  logo: { _width: 140, aspectRatio: 3.6 },
  barLeft: { position: 'absolute', left: 12 },
  barRight: { position: 'absolute', right: 8 },
  content: { paddingHorizontal: 24, paddingTop: 16, paddingBottom: 40, gap: 12 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  titleText: { flex: 1 },
  close: { fontSize: 20 },
  grey: { color: Colors.gray, lineHeight: 22 },
  reasons: { padding: 16, borderRadius: 12, backgroundColor: Colors.azureRadiance005 },
  field: { borderWidth: 1, borderColor: Colors.silver },
  feedback: { height: 100, paddingTop: 12, textAlignVertical: 'top' },
  error: { textAlign: 'center' },
});
