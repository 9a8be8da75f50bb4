import type { DirectionMode, Resolvers } from '../generated.ts';
import { distance } from '../places/distance.ts';
import { Refusal } from '../refusal.ts';

type Point = { latitude: number; longitude: number };

/** The longest way that is offered, in metres. */
const LONGEST = 3_000_000;
const BENDS = 12;
/** How much longer the way is than the straight line. */
const DETOURS: Record<DirectionMode, number> = { WALKING: 1.15, BICYCLING: 1.2, DRIVING: 1.3, TRANSIT: 1.4 };

function readPoint(text: string): Point {
  const [latitude, longitude, ...rest] = text.split(',').map(Number);
  if (rest.length || !Number.isFinite(latitude) || !Number.isFinite(longitude))
    throw new Refusal('BAD_REQUEST');
  return { latitude: latitude!, longitude: longitude! };
}

/** A line of streets: it goes north or south and east or west in turns. */
function drawLine(from: Point, to: Point) {
  const at = (part: number) => ({
    latitude: from.latitude + (to.latitude - from.latitude) * part,
    longitude: from.longitude + (to.longitude - from.longitude) * part,
  });
  const corners = Array.from({ length: BENDS }, (_, index) => {
    const [start, end] = [at(index / BENDS), at((index + 1) / BENDS)];
    return [start, { latitude: end.latitude, longitude: start.longitude }];
  });
  return [...corners.flat(), to];
}

/** One number of an encoded polyline: five bits a letter, the lowest first. */
function encodeNumber(value: number) {
  let rest = value < 0 ? -2 * value - 1 : 2 * value;
  let letters = '';
  for (; rest >= 32; rest = Math.floor(rest / 32)) letters += String.fromCodePoint((rest % 32) + 32 + 63);
  return letters + String.fromCodePoint(rest + 63);
}

function encodeLine(points: Point[]) {
  const steps = points.map(({ latitude, longitude }) =>
    [latitude, longitude].map((each) => Math.round(each * 1e5)),
  );
  return steps
    .flatMap((step, index) =>
      step.map((value, axis) => encodeNumber(value - (steps[index - 1]?.[axis] ?? 0))),
    )
    .join('');
}

const showMetres = (metres: number) =>
  metres < 1000 ? `${Math.round(metres)} m` : `${(metres / 1000).toFixed(1)} km`;

export const routeResolvers: Resolvers = {
  Query: {
    getDirection(_, { filter }) {
      if (!filter) throw new Refusal('BAD_REQUEST');
      const [from, to] = [readPoint(filter.origin), readPoint(filter.destination)];
      const metres = Math.round(distance(from, to) * DETOURS[filter.mode ?? 'WALKING']);
      if (metres > LONGEST) return { data: [] };
      const legs = [{ distance: { text: showMetres(metres), value: metres } }];
      return { data: [{ overview_polyline: { points: encodeLine(drawLine(from, to)) }, legs }] };
    },
  },
};
