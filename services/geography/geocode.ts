import type { Resolvers } from '../generated.ts';
import { allPlaces, type LocationRow } from '../places/data.ts';
import { distance } from '../places/distance.ts';
import { isAccepted } from '../places/visible.ts';
import { provinceAt } from '../regions/nearest.ts';
import type { World } from '../world.ts';

/** How many metres away a known address still tells the district. */
const SAME_STREET = 400;
const SAME_DISTRICT = 6000;

/** What each part of an address is called, the most exact first. */
const TYPES = [
  ['areaLevel5', 'street_number'],
  ['areaLevel4', 'route'],
  ['areaLevel3', 'administrative_area_level_3'],
  ['areaLevel2', 'administrative_area_level_2'],
  ['areaLevel1', 'administrative_area_level_1'],
  ['country', 'country'],
] as const satisfies [keyof LocationRow, string][];

/** The address of a point as far as the places around it tell; nothing out at sea. */
function addressAt(world: World, point: { latitude: number; longitude: number }): Partial<LocationRow> {
  const province = provinceAt(world, point);
  if (!province) return {};
  const [nearest] = allPlaces(world)
    .filter((place) => isAccepted(place) && place.location.regionId === province.id)
    .map(({ location }) => ({ location, metres: distance(location, point) }))
    .toSorted((a, b) => a.metres - b.metres);
  const { areaLevel2, areaLevel3, areaLevel4, areaLevel5 } = nearest?.location ?? {};
  const metres = nearest?.metres ?? Infinity;
  return {
    country: world.regions.get(province.parentId)?.name,
    areaLevel1: province.name,
    ...(metres <= SAME_DISTRICT && { areaLevel2 }),
    ...(metres <= SAME_STREET && { areaLevel3, areaLevel4, areaLevel5 }),
  };
}

export const geocodeResolvers: Resolvers = {
  Query: {
    getLocationInfo(_, { filter }, { world }) {
      const address = filter?.coordinates ? addressAt(world, filter.coordinates) : {};
      const parts = TYPES.flatMap(([field, type]) => {
        const name = address[field];
        return name ? { long_name: name, short_name: name, types: [type, 'political'] } : [];
      });
      // Each result leaves out one part more, down to the country alone.
      return parts.map(({ types }, index) => ({
        address_components: parts.slice(index),
        place_id: parts
          .slice(index)
          .map(({ long_name: name }) => name)
          .join('/'),
        types,
      }));
    },
    getCurrentLocationAdLevel2(_, { filter }, { world }) {
      const province = provinceAt(world, filter);
      if (!province) return { place: null };
      const { id, name, code } = province;
      return { place: { id, adId: id, name, adCode: code } };
    },
  },
};
