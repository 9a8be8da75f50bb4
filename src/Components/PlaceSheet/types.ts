import type { BottomSheetHandleProps } from '@gorhom/bottom-sheet';
import type { FC, ReactNode, Ref } from 'react';
import type { SharedValue } from 'react-native-reanimated';

export type PlaceSheetRef = {
  /** Shows the map. */
  lower: () => void;
  raise: () => void;
};

export type PlaceSheetProps = {
  ref?: Ref<PlaceSheetRef>;
  /**
   * Draws the map. It gets what the lowered sheet takes of it: `minBottomSheetHeight` of `Map`. Keep it the same
   * over renderings.
   */
  renderMap: (minBottomSheetHeight: number) => ReactNode;
  /** Lies on the map, from its upper edge on: chips, a badge, a search field. */
  overlay?: ReactNode;
  /** In the sheet. Lists take `renderScrollComponent={useSheetScroller()}`, else they cannot be scrolled on phones. */
  children?: ReactNode;
  /** How much of the map the raised sheet leaves free. */
  topGap?: number;
  isLoweredAtFirst?: boolean;
  /** The raised sheet goes on from a bar above it: no shadow may part them. */
  isFlush?: boolean;
  /** Called whenever the sheet has come to rest, the first time included. */
  onChange?: (isRaised: boolean) => void;
  /** Tells new users how to get to the map, until they have lowered the sheet once. */
  hasSwipeGuide?: boolean;
  /** In the place of `Handle`. Make it once: another one is mounted anew. */
  HandleComponent?: FC<BottomSheetHandleProps>;
  /** Follow the sheet: from 0 (lowered) to 1, and its upper edge from the top of the map. */
  animatedIndex?: SharedValue<number>;
  animatedPosition?: SharedValue<number>;
};
