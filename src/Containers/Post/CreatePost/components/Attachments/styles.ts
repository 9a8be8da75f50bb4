import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors } from '@/Themes';

export const useStyles = getStylesHook({
  bar: {
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    backgroundColor: Colors.white,
    borderTopWidth: 0.5,
    borderColor: Colors.black01,
  },
  tool: { flex: 1, height: 48, alignItems: 'center', justifyContent: 'center' },

  people: { flexDirection: 'row', alignItems: 'flex-start', marginTop: 16, marginHorizontal: 12 },
  names: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: 8, rowGap: 4 },
  person: { flexDirection: 'row', alignItems: 'center', columnGap: 4, maxWidth: '100%' },
  avatar: { width: 16, height: 16, borderRadius: 8 },
  shrink: { flexShrink: 1 },

  place: { flexDirection: 'row', alignItems: 'center', columnGap: 4, marginTop: 16, marginHorizontal: 12 },
  placeName: { flex: 1 },
  map: { width: 20, height: 20 },
  reviewed: { flexDirection: 'row', marginTop: 16, marginBottom: 6, marginHorizontal: 12 },

  medias: { marginTop: 12, backgroundColor: Colors.white },
});
