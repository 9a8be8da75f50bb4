import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Styles } from '@/Themes';

const centered = { alignItems: 'center', justifyContent: 'center' } as const;
const LINE = 1;

export const useStyles = getStylesHook({
  card: {
    marginHorizontal: 12,
    marginBottom: 12,
    paddingVertical: 12,
    borderRadius: 12,
    backgroundColor: Colors.concrete,
    dark: { _backgroundColor: Colors.tundora },
  },
  head: { paddingHorizontal: 12, marginBottom: 8, rowGap: 4 },
  seeMap: { ...centered, position: 'absolute', zIndex: 1, top: -7, right: 2, width: 44, height: 44 },
  map: { width: 20, height: 20 },
  seeMore: { alignSelf: 'center', marginTop: 8 },

  row: { flexDirection: 'row' },
  left: { width: 76, paddingRight: 6, textAlign: 'right' },
  rail: { ...centered, alignSelf: 'stretch', width: 22 },
  line: { position: 'absolute', top: 0, bottom: 0, width: LINE, _backgroundColor: Colors.heather },
  firstLine: { top: '50%' },
  lastLine: { bottom: '50%' },

  day: { minHeight: 30, alignItems: 'center' },
  ring: {
    ...Styles.circle(18),
    borderWidth: 3,
    _borderColor: Colors.azureRadiance,
    backgroundColor: Colors.concrete,
    dark: { _borderColor: Colors.malibu, _backgroundColor: Colors.tundora },
  },
  date: { flex: 1, marginLeft: 8, marginRight: 44 },

  time: { alignSelf: 'center' },
  dot: {
    ...Styles.circle(12),
    _backgroundColor: Colors.azureRadiance,
    dark: { _backgroundColor: Colors.malibu },
  },
  place: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 10,
    marginLeft: 8,
    marginRight: 12,
    paddingVertical: 8,
  },
  picture: { width: 54, height: 54, borderRadius: 8 },
  missing: { ...centered, borderWidth: 0.5, _borderColor: Colors.gray },
  logo: { width: 40, height: 40 },
  texts: { flex: 1, rowGap: 2 },
  badge: { position: 'absolute', top: -6, left: -6 },
});
