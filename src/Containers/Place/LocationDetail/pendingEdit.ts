import type { LocationRecord } from '@/State/Location';

/** The place as it will be once its change is accepted, without what that takes away. */
export const showPendingEdit = (place: LocationRecord): LocationRecord => {
  const { locationRequest } = place;
  return locationRequest?.id ? ({ ...place, ...locationRequest } as LocationRecord) : place;
};
