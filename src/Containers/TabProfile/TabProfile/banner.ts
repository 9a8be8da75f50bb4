import { clamp } from '@/Utils/clamp';

import { BANNER_HEIGHT } from '../components/ProfileInfo/styles';

/**
 * Where the cover stands behind the list at this offset: it goes along with the content, and grows when that
 * is pulled down, so that its lower edge stays on the content.
 */
export const getBannerTransform = (offset: number) => {
  'worklet';
  return [
    { translateY: offset > 0 ? -offset : 0 },
    { scale: offset > 0 ? 1 : 1 - (2 * offset) / BANNER_HEIGHT },
  ];
};

/** The status bar gets a ground of its own once the cover has gone. */
export const getStatusBarOpacity = (offset: number) => {
  'worklet';
  return clamp((offset - BANNER_HEIGHT) / 20, 0, 1);
};
