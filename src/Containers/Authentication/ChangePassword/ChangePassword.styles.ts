/*
 * Spaces the two password fields 20 apart and centres the save button below them.
 */
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors } from '@/Themes';

export const useStyles = getStylesHook({
  header: { _borderBottomWidth: 1, borderColor: Colors.silver },
  fields: { gap: 20 },
  save: { width: 169, alignSelf: 'center', marginTop: 28 },
});
