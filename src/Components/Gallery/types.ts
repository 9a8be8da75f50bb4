import type { ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';

import type { MediaItem } from '@/Utils/mediaItem';

import type { Point, Size } from './motion';
import type { Page } from './page';
import type { Flight } from './useFlight';

export type GalleryRef = {
  /** Shows another page at once. */
  setIndex: (index: number) => void;
  /** Takes back the zoom of all pages, without animation unless it is asked for. */
  reset: (animated?: boolean) => void;
};

export type GalleryItemProps = {
  item: MediaItem;
  index: number;
  /** Tells the size of the medium, as soon as it is known. */
  setImageDimensions: (size: Size) => void;
};

/** How the fingers may use the gallery. */
export type GalleryRules = {
  /** The gap between two pages, in points. */
  emptySpaceWidth?: number;
  /** When it is missing, a double tap makes a medium fill the page, or doubles its size. */
  doubleTapScale?: number;
  /** Milliseconds between the taps of a double one; a single tap waits for as long. */
  doubleTapInterval?: number;
  maxScale?: number;
  /** Two fingers zoom photos. */
  pinchEnabled?: boolean;
  /** A zoomed medium that is dragged beyond its edge does not turn the page. */
  disableTransitionOnScaledImage?: boolean;
  /** Together with `disableTransitionOnScaledImage`: its neighbours stay out of sight, and it gives way a little. */
  hideAdjacentImagesOnScaledImage?: boolean;
  /** A medium that is not zoomed stays where it is: nothing pulls it out of the gallery. */
  disableVerticalSwipe?: boolean;
  /** It can be pulled down only. */
  disableSwipeUp?: boolean;
  /** After the last page comes the first. */
  loop?: boolean;
};

export type GalleryProps = GalleryRules & {
  ref?: Ref<GalleryRef>;
  /** The media to show, at least one. Later changes of this list are ignored. */
  data: readonly MediaItem[];
  initialIndex?: number;
  /** Made by `useFlight`, which also opens and closes the gallery. */
  flight: Flight;
  /** In place of the photo or video. */
  renderItem?: (props: GalleryItemProps) => ReactNode;
  style?: StyleProp<ViewStyle>;
  /** Size of a page; otherwise that of the room it gets. */
  containerDimensions?: Size;
  onIndexChange?: (index: number) => void;
  onTap?: () => void;
  onDoubleTap?: () => void;
  onPanStart?: () => void;
  /** Two fingers have begun to zoom. */
  onScaleStart?: () => void;
  /** Hears each new scale of the page that is shown. */
  onScaleChange?: (scale: number) => void;
  /** `onScaleChange` hears only of scales between these two. */
  onScaleChangeRange?: { start: number; end: number };
};

/** What the gallery tells whoever shows it. */
export type Tell = Record<'tap' | 'doubleTap' | 'panStart' | 'scaleStart', () => void>;

/** What the fingers do: turn the page, move a zoomed medium, pull one out of the gallery. */
export type Deed = 'none' | 'page' | 'move' | 'pull' | 'pinch' | 'glide';

/** What the gestures share. Lengths are in points, from the middle of the screen. */
export type Hands = {
  /** The one that is shown. */
  getPage: () => Page;
  getTapScale: () => number;
  getMaxScale: () => number;
  rules: GalleryRules;
  /** Places of the first and the last page. */
  ends: { first: number; last: number };
  tell: Tell;
  room: Size;
  /** The distance from one page to the next. */
  pitch: number;
  /** The place of the page that is shown; with `loop` it goes on beyond the last one. */
  currentIndex: SharedValue<number>;
  /** How far the strip of all pages is moved. */
  translateX: SharedValue<number>;
  flight: Flight;
  deed: SharedValue<Deed>;
  /** The point between two fingers. */
  pinched: SharedValue<Point>;
  endPinch: () => void;
};
