import type { LocationRecord } from '@/State/Location';
import { isNilOrEmpty } from '@/Utils/isNilOrEmpty';

/** The place as it will be once its change is accepted; without one it is as it is. */
export const showPendingEdit = (place: LocationRecord): LocationRecord => {
  const { locationRequest } = place;
  if (!locationRequest?.id) return place;
  const changes = Object.entries(locationRequest).filter(([, value]) => !isNilOrEmpty(value));
  return { ...place, ...Object.fromEntries(changes) };
};
