import { GEO_CODING_QUERY, GET_AREA_LEVEL2_BY_COORDINATE } from '@/Services/documents';
import { query } from '@/Services/graphql/requests';
import type { Coordinate } from '@/Utils/coordinates';

type AddressComponent = { longName?: string | null; types?: readonly string[] | null };
type GeocodingResult = { addressComponents?: readonly AddressComponent[] | null };

const findName = (result: GeocodingResult | undefined, type: string) =>
  result?.addressComponents?.find(({ types }) => types?.includes(type))?.longName ?? '';

/** The parts of an address, each empty when it was not found. */
export const formatPositionData = (results: readonly GeocodingResult[] = []) => ({
  houseNumber: findName(results[0], 'street_number'),
  street: findName(results[0], 'route'),
  // The nearest result is often a road, which belongs to no ward.
  ward: results.map((result) => findName(result, 'administrative_area_level_3')).find(Boolean) ?? '',
  district: findName(results[0], 'administrative_area_level_2'),
  province: findName(results[0], 'administrative_area_level_1'),
  country: findName(results[0], 'country'),
});

type PositionInfo = ReturnType<typeof formatPositionData>;

/** The address at a position. Never fails. */
export const getPositionInfo = async ({ latitude, longitude }: Coordinate): Promise<PositionInfo> => {
  try {
    const filter = { coordinates: { latitude, longitude } };
    const { getLocationInfo } = await query(GEO_CODING_QUERY, { filter });
    return formatPositionData(getLocationInfo ?? undefined);
  } catch {
    return formatPositionData();
  }
};

/** The district, or what stands at its level, that holds a position. */
export const getAreaLevel2ByCoordinate = async ({ latitude, longitude }: Coordinate) => {
  const answer = await query(GET_AREA_LEVEL2_BY_COORDINATE, { filter: { latitude, longitude } });
  return answer.getCurrentLocationAdLevel2.place;
};
