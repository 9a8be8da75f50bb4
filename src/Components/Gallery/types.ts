import type { Ref } from 'react';
import type { SharedValue } from 'react-native-reanimated';

import type { MediaItem } from '@/Utils/mediaItem';

import type { Point, Size } from './motion';
import type { Page } from './page';
import type { Flight } from './useFlight';

export type GalleryRef = {
  /** Shows another page at once. */
  setIndex: (index: number) => void;
};

export type GalleryProps = {
  ref?: Ref<GalleryRef>;
  /** Those of the first render; at least one. */
  data: readonly MediaItem[];
  initialIndex?: number;
  /** Made by `useFlight`, which also opens and closes the gallery. */
  flight: Flight;
  onIndexChange?: (index: number) => void;
  onTap?: () => void;
};

/** What the fingers do: turn the page, move a zoomed medium, pull one out of the gallery. */
export type Deed = 'none' | 'page' | 'move' | 'pull' | 'pinch' | 'glide';

/** What the gestures share. Lengths are in points, from the middle of the screen. */
export type Hands = {
  pages: Page[];
  room: Size;
  /** From one page to the next. */
  pitch: number;
  currentIndex: SharedValue<number>;
  /** Of the strip of all pages. */
  translateX: SharedValue<number>;
  flight: Flight;
  deed: SharedValue<Deed>;
  /** The point between two fingers. */
  pinched: SharedValue<Point>;
  endPinch: () => void;
};
