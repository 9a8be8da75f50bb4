import { getStylesHook } from '@/HOOK/getStylesHook';

export const useStyles = getStylesHook({
  row: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, maxWidth: '100%' },
  // A long name leaves room for the badge.
  name: { flexShrink: 1 },
  badge: { width: 14, height: 14 },
});
