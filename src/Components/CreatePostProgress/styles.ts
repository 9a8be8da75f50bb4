import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors } from '@/Themes';

export const useStyles = getStylesHook({
  container: { padding: 12, backgroundColor: Colors.white },
  track: { height: 7, borderRadius: 4, borderWidth: 0.5, borderColor: Colors.azureRadiance },
  fill: { height: 6, borderRadius: 4, backgroundColor: Colors.azureRadiance },
  text: { marginTop: 5 },
});
