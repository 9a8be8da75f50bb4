import { distance } from '../places/distance.ts';
import type { World } from '../world.ts';

/** How many metres from a province's centre a point may lie and still count as in it. */
const REACH = 120_000;

/** The province around a point; nothing far out at sea. */
export function provinceAt(world: World, point: { latitude: number; longitude: number }) {
  const provinces = world.regions
    .where(({ level }) => level === 2)
    .map((region) => ({ region, metres: distance(region, point) }))
    .filter(({ metres }) => metres <= REACH);
  return provinces.toSorted((a, b) => a.metres - b.metres)[0]?.region;
}
