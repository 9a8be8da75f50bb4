/*
 * Lays a full-width panel against the lower end of its container, with rounded groups of centred
 * rows in it. The group's shadow is given twice, since Android draws it from elevation and iOS
 * from the shadow properties.
 */
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors } from '@/Themes';

export const useStyles = getStylesHook({
  bottom: { justifyContent: 'flex-end' },
  panel: { width: '100%', paddingHorizontal: 12, paddingBottom: 20, rowGap: 8 },
  group: {
    borderRadius: 12,
    backgroundColor: Colors.white4,
    _shadowColor: Colors.black0,
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.2,
    shadowRadius: 3.84,
    elevation: 3,
  },
  entry: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: 8,
    paddingVertical: 16,
  },
  separator: { borderBottomWidth: 1, borderColor: Colors.black01 },
  text: { textAlign: 'center', lineHeight: 24 },
});
