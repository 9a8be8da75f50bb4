import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors } from '@/Themes';

export const useStyles = getStylesHook({
  screen: { flex: 1, backgroundColor: Colors.white },
  centre: { flex: 1, justifyContent: 'center' },
  dialog: { width: '80%', borderRadius: 15, backgroundColor: Colors.white },
});
