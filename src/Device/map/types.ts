import type { ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type Point = { latitude: number; longitude: number };
export type Region = Point & { latitudeDelta: number; longitudeDelta: number };
export type MapCamera = { center: Point; heading: number; pitch: number; zoom: number; altitude?: number };
export type EdgePadding = { top: number; right: number; bottom: number; left: number };
type Boundaries = { northEast: Point; southWest: Point };

export type MapHandle = {
  animateToRegion(region: Region, durationMs?: number): void;
  /** What the camera lacks stays as it is. */
  animateCamera(camera: Partial<MapCamera>, durationMs?: number): void;
  fitToCoordinates(points: Point[], options?: { edgePadding?: EdgePadding; animated?: boolean }): void;
  getCamera(): Promise<MapCamera>;
  getBoundaries(): Promise<Boundaries>;
  /** A JPEG file; `quality` runs from 0 to 1. */
  takeSnapshot(options: { width: number; height: number; quality?: number }): Promise<string>;
};

export type MapProps = {
  ref?: Ref<MapHandle>;
  initialRegion?: Region;
  /** Moves the map whenever it changes. */
  region?: Region;
  dark?: boolean;
  /** Shown only once the user has allowed the app to read the position. */
  showsUserLocation?: boolean;
  showsCompass?: boolean;
  scrollEnabled?: boolean;
  zoomEnabled?: boolean;
  rotateEnabled?: boolean;
  /** A still picture of the map where the platform has one. */
  liteMode?: boolean;
  pointerEvents?: 'auto' | 'none' | 'box-none' | 'box-only';
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  onReady?(): void;
  /** Not called for a press on a marker. */
  onPress?(point: Point): void;
  onPanDrag?(): void;
  onRegionChange?(region: Region, byHand: boolean): void;
  onRegionChangeComplete?(region: Region, byHand: boolean): void;
  onUserLocationChange?(point: Point): void;
};

export type MarkerProps = {
  id: string;
  coordinate: Point;
  /** The spot of the content that lies on the coordinate, from 0 to 1 in both directions; default: below its middle. */
  anchor?: { x: number; y: number };
  zIndex?: number;
  /** False spares redrawing on phones; only for content that no longer changes and whose pictures are loaded. */
  tracksViewChanges?: boolean;
  /** Another object whenever a picture has loaded: Android draws the content a few times, and then only for that. */
  loaded?: object;
  children: ReactNode;
  onPress?(): void;
};
