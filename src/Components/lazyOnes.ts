import { lazy } from 'react';

import type { KivFlashList as FlashList } from './KivFlashList';
import type { KivListSupportPlayVideo as VideoList } from './KivListSupportPlayVideo';

// All screens take their components from the index: what is heavy there waits until a screen draws it.

export const KivFlashList = lazy(() =>
  import('./KivFlashList').then((module) => ({ default: module.KivFlashList })),
) as unknown as typeof FlashList;

export const KivListSupportPlayVideo = lazy(() =>
  import('./KivListSupportPlayVideo').then((module) => ({ default: module.KivListSupportPlayVideo })),
) as unknown as typeof VideoList;

export const VideoPlayerTrim = lazy(() => import('./VideoPlayerTrim'));

export const Sticker = lazy(() => import('./Sticker'));
