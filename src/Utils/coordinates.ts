export type Coordinate = { latitude: number; longitude: number };
export type Region = Coordinate & { latitudeDelta: number; longitudeDelta: number };

/** A record that may hold a position, as places, forms and answers of the server do. */
export type Point = { [key in keyof Region]?: number | null };

const EARTH_RADIUS = 6_371_000;

const product = (a?: number | null, b?: number | null) => (a ?? Number.NaN) * (b ?? Number.NaN);

const isUsable = (value: number) => !Number.isNaN(value) && value !== Infinity;

const isSame = (a?: number | null, b?: number | null) => a === b || (Number.isNaN(a) && Number.isNaN(b));

const validate = <T extends Point>(point: T | null | undefined): point is T & Coordinate =>
  !!point &&
  !Number.isNaN(product(point.latitude, point.longitude)) &&
  product(point.latitudeDelta, point.longitudeDelta) !== Infinity;

const validateRegion = <T extends Point>(region: T | null | undefined): region is T & Region =>
  !!region &&
  isUsable(product(region.latitude, region.longitude)) &&
  isUsable(product(region.latitudeDelta, region.longitudeDelta));

const getValidCoordinates = <T extends Point>(list: readonly (T | null | undefined)[] | null | undefined) =>
  Array.isArray(list) ? (list as readonly (T | null | undefined)[]).filter((point) => validate(point)) : [];

/** Metres along the surface of the earth; 0 when one of the points is of no use. */
const getDistance = (a: Point | null | undefined, b: Point | null | undefined) => {
  if (!validate(a) || !validate(b)) return 0;
  const radians = (degrees: number) => (degrees * Math.PI) / 180;
  const height = Math.sin(radians(b.latitude - a.latitude) / 2);
  const width = Math.sin(radians(b.longitude - a.longitude) / 2);
  const chord = height ** 2 + Math.cos(radians(a.latitude)) * Math.cos(radians(b.latitude)) * width ** 2;
  return Math.round(2 * EARTH_RADIUS * Math.asin(Math.sqrt(Math.min(1, Math.max(0, chord)))));
};

/** How far the visible area of a map reaches from corner to corner, in metres. */
const getDiagonalDistanceOfMap = (region: Point | null | undefined) => {
  if (!validateRegion(region)) return 0;
  const corner = {
    latitude: region.latitude - region.latitudeDelta / 2,
    longitude: region.longitude + region.longitudeDelta / 2,
  };
  return 2 * getDistance(corner, { latitude: region.latitude, longitude: region.longitude });
};

export const LatLng = {
  /** Tells whether a point can be shown; it does not look at the range of degrees. */
  validate,
  validateRegion,
  getValidCoordinates,
  equal: (a: Point | null | undefined, b: Point | null | undefined) =>
    isSame(a?.latitude, b?.latitude) && isSame(a?.longitude, b?.longitude),
  getDistance,
  getDiagonalDistanceOfMap,
  toString: (point?: Point | null) => `${point?.latitude ?? ''},${point?.longitude ?? ''}`,
};

type NumberText = number | string | null;
type ForeignPoint = { lat?: NumberText; latitude?: NumberText; lng?: NumberText; longitude?: NumberText };

/** Reads a position that comes with either pair of names. */
export const formatCoords = (point?: ForeignPoint | null): Coordinate | undefined =>
  point
    ? { latitude: Number(point.lat ?? point.latitude), longitude: Number(point.lng ?? point.longitude) }
    : undefined;
