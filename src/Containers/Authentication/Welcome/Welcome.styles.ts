/*
 * Styles both the welcome screen and its HeaderContent. The column pushes the foot to the lower
 * end and keeps at least 24 between the parts.
 */
import { textShade } from '@/Containers/Authentication/components';
import { getStylesHook } from '@/HOOK/getStylesHook';

export const useStyles = getStylesHook({
  column: { flex: 1, justifyContent: 'space-between', gap: 24 },
  heading: { alignItems: 'center', gap: 12, marginTop: 24, marginBottom: 40 },
  centred: { ...textShade, textAlign: 'center' },
  buttons: { gap: 12 },
  foot: { alignItems: 'center', gap: 12 },
});
