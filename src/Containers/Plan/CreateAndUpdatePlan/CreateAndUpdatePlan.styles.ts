/*
 * Gives the plan screen and its components their styles through one hook, useStyles, which each of
 * them calls for itself. The keys follow the screen from top to bottom: the head of the list with
 * its fields and map preview, then the rows for days and places, then the sheet for the note. Some
 * keys belong together across components: a day and a place are drawn by different ones, yet their
 * marks must stand on one line.
 */
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Device, Metrics, Size, Styles } from '@/Themes';

/**
 * Item passes this number to the swipeable as the width of its actions, and the delete style below
 * uses it too, so the row opens just as far as the strip is wide. The button in it is 60 wide,
 * which leaves 25 for the space beside it.
 */
export const DELETE_WIDTH = 85;

/**
 * The columns left and dayName are both 72 wide, so that the rail beside them runs straight
 * through days and places: change one and the other must follow. The preview gets its height from
 * its width: 351 wide, it is 351 * 171 / 375, about 160, high. The price row shares its width 2 to
 * 1 between amount and currency, and minWidth 0 lets both shrink below their content.
 */
export const useStyles = getStylesHook(() => ({
  screen: { flex: 1, backgroundColor: Colors.white },
  list: { flex: 1 },
  content: { _paddingBottom: Metrics.bottomTabBarHeight + Size.width40 },

  /* The head of the list. */
  head: { paddingHorizontal: 12, paddingTop: 12, paddingBottom: 8, rowGap: 16 },
  days: { width: 150 },
  daysText: { textAlign: 'center' },
  dates: { flexDirection: 'row', alignItems: 'flex-start', columnGap: 12 },
  group: { rowGap: 8 },
  price: { flexDirection: 'row', alignItems: 'flex-end', columnGap: 8 },
  amount: { flex: 2, minWidth: 0 },
  currency: { flex: 1, minWidth: 0 },
  preview: { width: '100%', aspectRatio: 375 / 171, borderRadius: 12, overflow: 'hidden' },
  seeMap: {
    ...Styles.circle(44),
    ...Styles.contentCenter,
    position: 'absolute',
    right: 10,
    bottom: 10,
    backgroundColor: Colors.white,
    _shadowColor: Colors.black0,
    shadowOffset: { width: 0, height: 1 },
    shadowOpacity: 0.25,
    shadowRadius: 3,
    elevation: 3,
  },
  mapPicture: { width: 24, height: 24 },

  /* The rows: a time, the line with its marks, and the rest. */
  row: { flexDirection: 'row', backgroundColor: Colors.white },
  left: { width: 72, minHeight: 44, justifyContent: 'center', alignItems: 'center' },
  day: { minHeight: 44, alignItems: 'center' },
  dayName: { width: 72, textAlign: 'center' },
  dayTexts: { flex: 1, paddingHorizontal: 8, paddingVertical: 6 },
  ring: {
    ...Styles.circle(18),
    borderWidth: 3,
    _borderColor: Colors.azureRadiance,
    backgroundColor: Colors.white,
    dark: { _borderColor: Colors.malibu },
  },
  dot: {
    ...Styles.circle(12),
    _backgroundColor: Colors.azureRadiance,
    dark: { _backgroundColor: Colors.malibu },
  },
  hour: {
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: Colors.azureRadiance01,
  },
  card: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    marginLeft: 10,
    marginRight: 12,
    marginVertical: 6,
    paddingLeft: 8,
    borderRadius: 12,
    dark: { _backgroundColor: Colors.tundora },
  },
  picture: { width: 60, height: 60, borderRadius: 8, marginVertical: 8 },
  missing: { ...Styles.contentCenter, borderWidth: 0.5, _borderColor: Colors.gray },
  logo: { width: 44, height: 44 },
  badge: { position: 'absolute', top: -4, left: -6 },
  texts: { flex: 1, paddingLeft: 10, paddingVertical: 4 },
  note: { minHeight: 32, justifyContent: 'center' },
  handle: { ...Styles.contentCenter, width: 44, alignSelf: 'stretch', minHeight: 60 },
  delete: { width: DELETE_WIDTH, ...Styles.contentCenter },
  deleteButton: {
    ...Styles.contentCenter,
    width: 60,
    height: 60,
    borderRadius: 12,
    _backgroundColor: Colors.sunsetOrange,
  },

  /* The note. */
  sheetPlace: { justifyContent: 'flex-end' },
  sheet: {
    width: '100%',
    padding: 16,
    _paddingBottom: Device.BOTTOM_BAR_HEIGHT + Size.width16,
    rowGap: 12,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: Colors.white,
  },
  sheetHead: { flexDirection: 'row', alignItems: 'center', columnGap: 12 },
  sheetPicture: { width: 60, height: 60, borderRadius: 8 },
  sheetName: { flex: 1 },
  noteField: { height: 96, paddingVertical: 12, textAlignVertical: 'top' },
}));
