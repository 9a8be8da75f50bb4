/*
 * Styles of the card over the map, with its usual contents or with the notice for a blocked place.
 * Bookmark button and badge share the upper left corner of the picture, which works because the
 * card draws only one of them.
 */
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Size, Styles } from '@/Themes';

/**
 * With its margins the picture is 76 + 2 * 8 = 92 high, so `minHeight` matters only for the
 * notice. The undefined `right` in `onPicture` cancels one from an earlier style in the same list,
 * leaving `left` to place the button. `loading` repeats the radius of the card to keep within its
 * corners.
 */
export const useStyles = getStylesHook({
  card: {
    _width: Size.screenWidth - Size.width24,
    minHeight: 90,
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 16,
    backgroundColor: Colors.white,
    shadowColor: Colors.black0,
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.2,
    shadowRadius: 6,
    elevation: 5,
    dark: { backgroundColor: '#2A2A2A' },
  },
  closed: { flex: 1, borderWidth: 0, paddingTop: 12, paddingBottom: 12 },
  pictureBox: { ...Styles.square(76), margin: 8 },
  picture: { width: '100%', height: '100%', borderRadius: 8 },
  onPicture: { top: 4, left: 4, right: undefined },
  badge: {
    ...Styles.square(24),
    position: 'absolute',
    top: 4,
    left: 4,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
  },
  texts: { flex: 1, rowGap: 2, paddingVertical: 8, paddingRight: 12 },
  direct: { alignSelf: 'flex-end', paddingHorizontal: 0, paddingVertical: 0 },
  loading: { borderRadius: 16, backgroundColor: Colors.white },
});
