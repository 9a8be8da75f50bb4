import type { Coordinate } from './coordinates';

/** Decodes a route in the encoded polyline format: differences in steps of 1e-5 degrees, 5 bits a letter. */
export const decodePolyline = (text: string): Coordinate[] => {
  const points: Coordinate[] = [];
  let place = 0;
  let latitude = 0;
  let longitude = 0;

  const readDifference = () => {
    let value = 0;
    let shift = 0;
    let bits: number;
    do {
      bits = text.charCodeAt(place) - 63;
      place += 1;
      value |= (bits & 31) << shift;
      shift += 5;
    } while (bits >= 32);
    return value & 1 ? ~(value >> 1) : value >> 1;
  };

  while (place < text.length) {
    latitude += readDifference();
    longitude += readDifference();
    points.push({ latitude: latitude / 1e5, longitude: longitude / 1e5 });
  }
  return points;
};
