export { useBottomSheetScrollableCreator as useSheetScroller } from '@gorhom/bottom-sheet';
export { Handle, type HandleProps } from './Handle';
export { PlaceSheet, PlaceSheet as default } from './PlaceSheet';
export { SheetScrollView } from './SheetScrollView';
export type { PlaceSheetProps, PlaceSheetRef } from './types';
