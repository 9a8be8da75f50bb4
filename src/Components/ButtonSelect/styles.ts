import { getStylesHook } from '@/HOOK/getStylesHook';

export const useStyles = getStylesHook({
  container: { paddingVertical: 12 },
  label: { fontSize: 18, textAlign: 'center' },
});
