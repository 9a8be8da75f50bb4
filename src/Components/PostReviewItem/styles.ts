/*
 * Styles of the review card and its parts, with the thumbnail size worked out from the screen
 * width.
 */
import { IS_IOS } from '@/Constants/platform';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Metrics, Size, Styles } from '@/Themes';

/**
 * Four squares fill the row: the screen less the margins at both sides and the three gaps between
 * them. On a screen 375 wide, with the sizes at their plain 24 and 3, that is (375 - 24 - 9) / 4 =
 * 85.5. A change to the margin or gap of `medias`, or to the number of thumbnails shown, must be
 * made here too.
 */
const THUMBNAIL = (Metrics.screenWidth - Size.width24 - 3 * Size.width3) / 4;
/** The font stands high in its line there. */
const lowered = { marginTop: IS_IOS ? 1 : 0 };

/**
 * The like and comment buttons are squares of 44 around much smaller pictures, which gives fingers
 * room.
 */
export const useStyles = getStylesHook({
  item: { backgroundColor: Colors.white },
  writer: { paddingTop: 12, paddingBottom: 12 },
  content: { marginHorizontal: 12, marginTop: 12 },

  pills: { flexDirection: 'row', marginHorizontal: 12, columnGap: 12 },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 4,
    paddingVertical: 5,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 30,
    borderColor: Colors.concrete,
    dark: { _borderColor: Colors.tundora },
  },
  pillText: { fontSize: 16, ...lowered },

  medias: { flexDirection: 'row', marginTop: 12, marginHorizontal: 12, _columnGap: Size.width3 },
  thumbnail: { _width: THUMBNAIL, _height: THUMBNAIL, borderRadius: 12, overflow: 'hidden' },

  social: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    marginTop: 12,
    paddingLeft: 2,
    paddingRight: 12,
  },
  group: { flexDirection: 'row', alignItems: 'center' },
  button: { ...Styles.square(44), ...Styles.contentCenter },
  // In a browser a touch never ends when what it began on has been replaced meanwhile.
  face: { width: 20, height: 20, pointerEvents: 'none' },
  icon: { pointerEvents: 'none' },
  counters: { flexDirection: 'row', alignItems: 'center', columnGap: 12 },
  reactions: { flexDirection: 'row', alignItems: 'center', minHeight: 44 },
  count: { fontSize: 14, ...lowered },
  afterFaces: { marginLeft: 3 },
});
