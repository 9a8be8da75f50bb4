import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors } from '@/Themes';

export const useStyles = getStylesHook({
  container: { flex: 1, backgroundColor: Colors.white },
  options: { paddingHorizontal: 12 },
  option: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12 },
  icon: { alignSelf: 'flex-start', fontSize: 20, lineHeight: 22, color: Colors.black },
  texts: { flex: 1, gap: 2 },
});
