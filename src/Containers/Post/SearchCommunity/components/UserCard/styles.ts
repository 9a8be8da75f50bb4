/*
 * Lays out the card as a row in which the user's area takes the width that the button leaves.
 */
import { getStylesHook } from '@/HOOK/getStylesHook';

export const useStyles = getStylesHook({
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 12, paddingRight: 12 },
  user: { flex: 1, flexDirection: 'row', alignItems: 'center', columnGap: 12, padding: 12, paddingRight: 0 },
  texts: { flex: 1, rowGap: 2 },
});
