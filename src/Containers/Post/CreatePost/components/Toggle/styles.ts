import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors } from '@/Themes';

export const useStyles = getStylesHook({
  strip: { flexDirection: 'row', alignItems: 'center', height: 44, backgroundColor: Colors.white },
  members: { flex: 1 },
  switch: { width: 44, height: 44, marginRight: 8, alignItems: 'center', justifyContent: 'center' },
  pallet: { width: 24, height: 24, borderRadius: 12 },
});
