import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Metrics, Size } from '@/Themes';

export const useStyles = getStylesHook(() => ({
  screen: { flex: 1, backgroundColor: Colors.white },
  content: { paddingHorizontal: 12, _paddingBottom: Metrics.bottomTabBarHeight + Size.width30 },
  head: { alignItems: 'center', rowGap: 12, paddingVertical: 16 },
  disc: { backgroundColor: Colors.azureRadiance02 },
  name: { maxWidth: '100%', textAlign: 'center' },
  edit: { _width: Metrics.screenWidth / 2, height: 44 },
  item: {
    flexDirection: 'row',
    columnGap: 12,
    paddingVertical: 14,
    borderBottomWidth: 0.5,
    borderColor: Colors.silver,
  },
  itemBelow: { flexDirection: 'column', rowGap: 8 },
  label: { minWidth: 115 },
  value: { flexShrink: 1, minWidth: 0, lineHeight: 22 },

  field: { marginBottom: 20 },
  long: { height: 110, paddingVertical: 12, textAlignVertical: 'top' },
  readOnly: { color: Colors.gray },
  eye: { position: 'absolute', top: -12, right: 0, width: 44, height: 44, zIndex: 1 },
  eyeIcon: { fontSize: 20 },
}));
