import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Device, Size, Styles } from '@/Themes';

export const useStyles = getStylesHook(() => ({
  screen: { flex: 1, backgroundColor: Colors.white },
  scroll: { flex: 1 },
  content: { _paddingBottom: Device.BOTTOM_BAR_HEIGHT + Size.width30 },
  bookmark: { ...Styles.circle(44), top: -22, right: 12 },
  // Without pictures there is no edge to lie on.
  bookmarkAlone: { top: 8 },
  bookmarkIcon: { _fontSize: Size.font18 },
  texts: { paddingHorizontal: 12, rowGap: 10 },
  name: { marginTop: 16, marginRight: 60 },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    columnGap: 6,
    paddingHorizontal: 10,
    paddingVertical: 5,
    borderRadius: 20,
    backgroundColor: Colors.black005,
  },
  heading: { flexDirection: 'row', alignItems: 'center', columnGap: 8, marginTop: 12 },
  places: { rowGap: 10 },
  place: { rowGap: 2, minHeight: 44, justifyContent: 'center' },
  creator: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', columnGap: 10 },
  avatar: Styles.circle(44),
  similar: { paddingHorizontal: 6, paddingTop: 10 },
  similarTitle: { marginHorizontal: 12, marginTop: 24 },
  spinner: { height: 120 },
}));
