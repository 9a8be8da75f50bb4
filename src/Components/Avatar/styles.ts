/*
 * Default sizes: a picture of 44 centred in a circle of 48 leaves a ring of 2.
 */
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Styles } from '@/Themes';

export const useStyles = getStylesHook({
  container: { ...Styles.circle(48), ...Styles.contentCenter, backgroundColor: Colors.azureRadiance02 },
  avatar: Styles.circle(44),
});
