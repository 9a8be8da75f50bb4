import { dialogBox } from '@/Components/modalKit/dialogBox';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Metrics, Size, Styles } from '@/Themes';

export const useStyles = getStylesHook(() => ({
  screen: { flex: 1, backgroundColor: Colors.white },
  scroll: { flex: 1 },
  content: {
    paddingHorizontal: 12,
    paddingTop: 8,
    _paddingBottom: Metrics.bottomTabBarHeight + Size.width20,
  },
  step: { rowGap: 8, marginBottom: 24 },
  long: { minHeight: 104, paddingVertical: 12 },
  days: { flexDirection: 'row', columnGap: 12 },
  day: { flex: 1 },
  add: { alignSelf: 'flex-start' },
  search: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 8,
    height: 44,
    paddingHorizontal: 14,
    borderRadius: 22,
    backgroundColor: Colors.concrete,
    dark: { backgroundColor: Colors.tundora },
  },
  chips: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    _maxWidth: (Metrics.screenWidth * 2) / 3,
    borderRadius: 18,
    backgroundColor: Colors.concrete,
    dark: { backgroundColor: Colors.tundora },
  },
  chipName: { flexShrink: 1, paddingLeft: 14, paddingVertical: 8 },
  chipRemove: { ...Styles.contentCenter, ...Styles.square(36) },
  other: { rowGap: 8 },
  otherRemove: {
    ...Styles.circle(24),
    ...Styles.contentCenter,
    position: 'absolute',
    top: -8,
    right: -4,
    _backgroundColor: Colors.crimson,
  },
  more: { alignSelf: 'flex-start' },
  notes: { rowGap: 8, marginBottom: 24 },
  success: { ...dialogBox, rowGap: 12 },
  successText: { textAlign: 'center' },
  successPicture: { width: 90, height: 90 },
}));
