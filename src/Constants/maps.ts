import { Size } from '@/Themes';

/** Width by height of the screen. */
export const SCREEN_RATIO = Size.screenRatio;

// The whole world is 360 degrees wide at zoom level 0 and half as wide at each further level.
const longitudeDelta = 360 / 2 ** 12;

/** Where maps begin. */
export const LOCATION_ADDRESS = {
  latitude: 16.0370358,
  longitude: 108.2484221,
  latitudeDelta: (0.0922 / 0.0421) * longitudeDelta,
  longitudeDelta,
};

/** The first region of a map on which a point is chosen. */
export const SELECT_LOCATION_ON_MAP_DEFAULT = {
  ...LOCATION_ADDRESS,
  latitudeDelta: 0.01,
  longitudeDelta: 0.01,
};

/** The small map in a form. */
export const MAP_MINI_DELTA = { latitudeDelta: 0.033, longitudeDelta: 0.048 };

/** One selected place. */
export const LOCATION_DELTA = { latitudeDelta: 0.006, longitudeDelta: 0.006 };

const PROVINCE_LATITUDE_DELTA = 1.3537523248729553;

/** A province or region. */
export const DEFAULT_PROVINCE_DELTA = {
  latitudeDelta: PROVINCE_LATITUDE_DELTA,
  longitudeDelta: PROVINCE_LATITUDE_DELTA * SCREEN_RATIO,
};

export const POLYLINE_WIDTH = 3;
