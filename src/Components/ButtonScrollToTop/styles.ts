import { getStylesHook } from '@/HOOK/getStylesHook';

export const useStyles = getStylesHook({
  container: { position: 'absolute', bottom: 30, alignSelf: 'center', zIndex: 1 },
  picture: { width: 80, aspectRatio: 1 },
});
