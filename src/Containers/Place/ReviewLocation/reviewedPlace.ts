import { LOCATION_TYPE } from '@/Config/places';
import { checkIsMainLocationFromKeyId, getPlaceKey } from '@/State/Location';
import type { DraftLocation } from '@/State/PostDraft';

/** What the screen before knows: often the ids alone. */
export type GivenPlace = DraftLocation;

type Known = Pick<GivenPlace, 'name' | 'totalReview' | 'averagePoint'>;

/**
 * The place as the composer takes it; nothing without an id, or the review would be about nothing. What is stored
 * is newer than what was given.
 */
export const getReviewedPlace = (given: GivenPlace, stored: Known): DraftLocation | undefined => {
  const { storeId, transportId } = given;
  const shared = {
    name: stored.name ?? given.name,
    totalReview: stored.totalReview ?? given.totalReview,
    averagePoint: stored.averagePoint ?? given.averagePoint,
  };
  if (checkIsMainLocationFromKeyId(given)) {
    const { id, keyId, locationType } = getPlaceKey(given);
    return { ...shared, id: id!, [keyId]: id, locationType };
  }
  if (storeId) return { ...shared, id: storeId, storeId, locationType: LOCATION_TYPE.STORE };
  if (transportId) return { ...shared, id: transportId, transportId, locationType: LOCATION_TYPE.TRANSPORT };
  return undefined;
};
