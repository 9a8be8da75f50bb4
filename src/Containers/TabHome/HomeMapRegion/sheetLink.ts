import { createContext, createRef, useContext, type RefObject } from 'react';

import type { REGION_CATEGORY_ID } from './sections';

type HandleRef = { updateSelectedCategoryId: (id: REGION_CATEGORY_ID) => void };
type CalloutRef = { scrollToCategoryId: (id: REGION_CATEGORY_ID) => void };

/** The chips on the handle and the page below it tell each other without drawing the screen anew. */
type SheetLink = { adId: number; handle: RefObject<HandleRef | null>; callout: RefObject<CalloutRef | null> };

export const createSheetLink = (adId: number): SheetLink => ({
  adId,
  handle: createRef(),
  callout: createRef(),
});

export const SheetLinkContext = createContext(createSheetLink(0));
export const useSheetLink = () => useContext(SheetLinkContext);
