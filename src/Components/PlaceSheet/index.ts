export { useBottomSheetScrollableCreator as useSheetScroller } from '@gorhom/bottom-sheet';
export { Handle } from './Handle';
export { PlaceSheet as default } from './PlaceSheet';
export { SheetScrollView } from './SheetScrollView';
export type { PlaceSheetRef } from './types';
