/*
 * Styles a padded settings row with a line beneath it that changes colour in the dark scheme.
 */
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors } from '@/Themes';

export const useStyles = getStylesHook({
  container: {
    padding: 15,
    borderBottomWidth: 1,
    borderBottomColor: Colors.concrete,
    dark: { borderBottomColor: Colors.tundora },
  },
  title: { flex: 1, marginRight: 12 },
});
