import type { Feature, FeatureCollection, Position } from 'geojson';

/** One coast or border as a path; the world is 1 wide and 1 high, as on the tiles of the web. */
export type Outline = { path: Path2D; left: number; top: number; right: number; bottom: number };

const FARTHEST_LATITUDE = 85;

const toWorld = ([longitude, latitude]: Position): [number, number] => {
  const kept = Math.max(-FARTHEST_LATITUDE, Math.min(FARTHEST_LATITUDE, latitude));
  const y = Math.log(Math.tan(Math.PI / 4 + (kept * Math.PI) / 360)) / (2 * Math.PI);
  return [longitude / 360 + 0.5, 0.5 - y];
};

function toOutline(rings: Position[][]): Outline {
  const path = new Path2D();
  const points = rings.map((ring) => ring.map(toWorld));
  for (const ring of points) {
    ring.forEach(([x, y], index) => (index ? path.lineTo(x, y) : path.moveTo(x, y)));
    path.closePath();
  }
  const xs = points.flat().map(([x]) => x);
  const ys = points.flat().map(([, y]) => y);
  return {
    path,
    left: Math.min(...xs),
    top: Math.min(...ys),
    right: Math.max(...xs),
    bottom: Math.max(...ys),
  };
}

const polygonsOf = ({ geometry }: Feature) => {
  if (geometry?.type === 'Polygon') return [geometry.coordinates];
  return geometry?.type === 'MultiPolygon' ? geometry.coordinates : [];
};

async function readOutlines() {
  const [{ feature }, { default: world }] = await Promise.all([
    import('topojson-client'),
    import('world-atlas/countries-50m.json'),
  ]);
  const topology = world as unknown as Parameters<typeof feature>[0];
  const countries = feature(topology, topology.objects.countries) as FeatureCollection;
  return countries.features.flatMap(polygonsOf).map(toOutline);
}

let outlines: Promise<Outline[]> | undefined;

/** Large, so it is fetched when the first map opens, once. */
export const loadOutlines = () => (outlines ??= readOutlines());
