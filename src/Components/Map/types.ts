import type { ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import type { PlaceRecord } from '@/Components/CardLocation/types';
import type { MapHandle, MapProps as DeviceMapProps, Point } from '@/Device/map/types';
import type { Point as OpenPoint } from '@/Utils/coordinates';
import type { MapHandler } from '@/Utils/mapHandler';

/** A place as a pin; places without a position have none. */
export type MapPlace = PlaceRecord;

export type MapRef = {
  /** Does what a press on the place's pin does. */
  selectLocation: (place: MapPlace) => void;
};

type Kept = Pick<
  DeviceMapProps,
  | 'initialRegion'
  | 'liteMode'
  | 'onPanDrag'
  | 'onRegionChange'
  | 'onRegionChangeComplete'
  | 'pointerEvents'
  | 'rotateEnabled'
  | 'scrollEnabled'
  | 'showsCompass'
  | 'zoomEnabled'
>;

/** Without `initialRegion` the map opens where its places are. */
export type MapProps = Kept & {
  ref?: Ref<MapRef>;
  data?: readonly MapPlace[] | null;
  /** Lie over the map, such as a row of chips. */
  children?: ReactNode;
  showBtnMyLocation?: boolean;
  isShowBookmarked?: boolean;
  isShowVisited?: boolean;
  /** What lies over the map at its top, such as a row of chips: the pins come into view below it. */
  coveredTop?: number;
  /** What a lowered sheet takes of the map: the card and the button stay above it. */
  minBottomSheetHeight?: number;
  /** Called when the card is pressed; without it the card opens its place. */
  onMarkerModalPress?: (place: MapPlace) => void;
  /** Loads what the card shows of a pressed pin. */
  needGetLocationDetail?: boolean;
  /** Takes the place of showing the card; the map moves to the pin all the same. */
  onPressMarker?: (place: MapPlace) => void;
  /** Called for a press beside the pins; tells whether a card was shown until then. */
  onMapPress?: (point: Point, hadCard: boolean) => void;
  onMapReady?: () => void;
  /** What to bring into view at first in place of the pins. */
  coordinates?: readonly (OpenPoint | null | undefined)[];
  /** Names what the places are about. With another name the map moves to them once more. */
  viewKey?: string | number;
  /** Leaves the map where it opens. Without `initialRegion` it moves to the user instead. */
  disableAutoFitToCoordinates?: boolean;
  mapRef?: Ref<MapHandle>;
  mapHandler?: MapHandler;
  style?: StyleProp<ViewStyle>;
};
