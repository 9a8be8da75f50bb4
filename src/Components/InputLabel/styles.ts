import { getStylesHook } from '@/HOOK/getStylesHook';

export const useStyles = getStylesHook({
  container: { marginBottom: 8 },
  text: { flexShrink: 1 },
  mark: { marginLeft: 4 },
  icon: { marginLeft: 8 },
});
