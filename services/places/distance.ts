type Point = { latitude?: number | null; longitude?: number | null };

const EARTH_RADIUS = 6_371_000;
const radians = (degrees: number) => (degrees * Math.PI) / 180;

/** Metres between two points; endless when one of them is not known. */
export function distance(from: Point, to: Point) {
  if (from.latitude == null || from.longitude == null || to.latitude == null || to.longitude == null)
    return Infinity;
  const north = radians(to.latitude - from.latitude);
  const east = radians(to.longitude - from.longitude);
  const bow =
    Math.sin(north / 2) ** 2 +
    Math.cos(radians(from.latitude)) * Math.cos(radians(to.latitude)) * Math.sin(east / 2) ** 2;
  return 2 * EARTH_RADIUS * Math.asin(Math.sqrt(bow));
}
