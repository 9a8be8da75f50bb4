/*
 * Derives the banner size from the screen width and builds the style sheet for the top of a
 * profile around it. The height is exported by itself, so other code can line up with the banner
 * without calling the hook. It is worked out once, when the module loads, and does not follow a
 * later change of the screen width.
 */
import { FONT_TEXT } from '@/Config/fonts';
import { COVER_RATIO } from '@/Config/mediaRatios';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Metrics, Styles } from '@/Themes';

/**
 * A larger ratio gives a lower banner: at a width of 390, a ratio of 2 would give 195.
 */
export const BANNER_HEIGHT = Metrics.screenWidth / COVER_RATIO;

/**
 * Shared by `banner` and `cover`, so that the absolutely placed one covers exactly the area of the
 * other.
 */
const cover = { _width: Metrics.screenWidth, _height: BANNER_HEIGHT };

/**
 * Some sizes depend on each other. The ring of 108 around the avatar of 100 leaves an edge of (108
 * - 100) / 2 = 4, and the radius of 54 in `avatarLoading` is half of 108.
 */
export const useStyles = getStylesHook(() => ({
  banner: cover,
  /** Stands in for a cover. */
  ground: { backgroundColor: Colors.azureRadiance02, dark: { backgroundColor: Colors.tundora } },
  bannerClosed: { backgroundColor: Colors.silver },
  cover: { ...cover, position: 'absolute', top: 0, left: 0 },
  bar: { pointerEvents: 'box-none' },
  barEnd: { flexDirection: 'row', columnGap: 8 },
  // The same over all covers.
  roundButton: {
    ...Styles.circle(36),
    margin: 0,
    borderWidth: 0.5,
    _borderColor: Colors.white,
    _backgroundColor: Colors.black04,
  },
  icon: { fontSize: 18, _color: Colors.white },
  badge: { top: -4, right: -4 },

  card: {
    alignItems: 'center',
    marginTop: -20,
    paddingHorizontal: 12,
    paddingBottom: 16,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: Colors.white,
  },
  raised: { marginTop: -56 },
  ring: { ...Styles.circle(108), ...Styles.contentCenter, backgroundColor: Colors.white },
  avatar: Styles.circle(100),
  avatarLoading: { borderRadius: 54 },
  camera: {
    ...Styles.circle(30),
    position: 'absolute',
    right: 0,
    bottom: 4,
    borderWidth: 2,
    borderColor: Colors.white,
  },
  cameraIcon: { fontSize: 12 },
  // A long name without blanks breaks rather than reach out of the screen.
  nameRow: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', columnGap: 6, marginTop: 8 },
  name: { flexShrink: 1, minWidth: 0, textAlign: 'center' },
  tick: { width: 20, height: 20 },
  closed: { alignItems: 'center', rowGap: 12, paddingHorizontal: 20, paddingVertical: 32 },
  centred: { textAlign: 'center' },
  bio: { maxWidth: '100%', minHeight: 44, justifyContent: 'center', paddingHorizontal: 20 },
  bioText: { fontFamily: FONT_TEXT.MEDIUM_ITALIC },
  buttons: { flexDirection: 'row', justifyContent: 'center', columnGap: 12, marginTop: 12 },
  button: { width: 'auto', minWidth: 132, height: 40 },
  counters: { flexDirection: 'row', alignSelf: 'stretch', marginTop: 16 },
  counter: { flex: 1, minHeight: 44, alignItems: 'center', justifyContent: 'center', rowGap: 2 },
  counterNext: { borderLeftWidth: 0.5, borderColor: Colors.silver },
}));
