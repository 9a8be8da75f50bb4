import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors } from '@/Themes';

export const useStyles = getStylesHook({
  screen: { flex: 1, backgroundColor: Colors.white },
  place: { flex: 1, justifyContent: 'center' },
  ownReview: { marginTop: 24 },
});
