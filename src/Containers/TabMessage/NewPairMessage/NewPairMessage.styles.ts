import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Styles } from '@/Themes';

export const useStyles = getStylesHook({
  createGroup: { minHeight: 52, marginTop: 4, paddingHorizontal: 12 },
  disc: { ...Styles.circle(36), ...Styles.contentCenter, _backgroundColor: Colors.azureRadiance },
  label: { flex: 1, marginHorizontal: 12 },
});
