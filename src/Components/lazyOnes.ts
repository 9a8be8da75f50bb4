import { lazy } from 'react';

import type { KivFlashList as FlashList } from './KivFlashList';

// All screens take their components from the index: what is heavy there waits until a screen draws it.

export const KivFlashList = lazy(() =>
  import('./KivFlashList').then((module) => ({ default: module.KivFlashList })),
) as unknown as typeof FlashList;

export const Sticker = lazy(() => import('./Sticker'));
