import { getStylesHook } from '@/HOOK/getStylesHook';

export const useStyles = getStylesHook({
  row: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, maxWidth: '100%' },
  // A long name leaves room for the badge; in a browser one without blanks would else be as wide as its letters.
  name: { flexShrink: 1, minWidth: 0 },
  badge: { width: 14, height: 14 },
});
