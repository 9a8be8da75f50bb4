import { getStylesHook } from '@/HOOK/getStylesHook';

/** A wide picture with its name on a shade at its lower edge. */
export const useWideCardStyles = getStylesHook({
  card: { aspectRatio: 1.4942528735632183, borderRadius: 12, overflow: 'hidden' },
  picture: { width: '100%', height: '100%' },
  shade: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: '60%',
    justifyContent: 'flex-end',
    rowGap: 4,
    padding: 12,
  },
});
export const SHADE = ['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.6)'] as const;
export const SHADE_PLACES = [0, 0.8] as const;
