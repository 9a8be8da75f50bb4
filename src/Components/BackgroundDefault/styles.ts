import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors } from '@/Themes';

export const useStyles = getStylesHook({
  item: { height: 44, justifyContent: 'center', paddingHorizontal: 6 },
  thumbnail: { width: 40, height: 27, borderRadius: 4 },
  selected: { borderWidth: 2, _borderColor: Colors.azureRadiance },
});
