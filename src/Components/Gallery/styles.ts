import { getStylesHook } from '@/HOOK/getStylesHook';

export const useStyles = getStylesHook({
  fill: { flex: 1 },
  page: { position: 'absolute', top: 0, alignItems: 'center', justifyContent: 'center' },
  box: { overflow: 'hidden' },
});
