import { DEFAULT_PROVINCE_DELTA } from '@/Constants/maps';
import { push, ROUTE_NAME, type ParamsOf } from '@/Navigation/service';
import { toId } from '@/Utils/toId';

/** A country or province as lists know it. */
export type RegionEntry = {
  adId?: number | null;
  name?: string | null;
  latitude?: number | null;
  longitude?: number | null;
};

/** What the map of a region is given. */
export type RegionParams = ParamsOf<'HOME_MAP_REGION'>;

export const toRegionParams = ({
  adId,
  name,
  latitude,
  longitude,
}: RegionEntry): RegionParams | undefined => {
  const id = toId(adId);
  if (!id) return undefined;
  const hasPoint = typeof latitude === 'number' && typeof longitude === 'number';
  return {
    adId: id,
    provinceName: name ?? '',
    initRegion: hasPoint ? { ...DEFAULT_PROVINCE_DELTA, latitude, longitude } : undefined,
  };
};

/** Opens the map of a region; without an id there is nothing to open. */
export const openRegion = (region: RegionEntry) => {
  const params = toRegionParams(region);
  if (params) push(ROUTE_NAME.HOME_MAP_REGION, params);
};
