import { LOCATION_REVIEW_TYPE } from '@/Config/placeLists';

import type { PlaceReviews } from './actions';

/** Which of a place's two lists of reviews is meant: all of them, or those whose writers were there. */
export const getReviewType = (hasCheckIn?: boolean | null) =>
  hasCheckIn ? LOCATION_REVIEW_TYPE.HAS_CHECK_IN : LOCATION_REVIEW_TYPE.ALL;

export const getReviewKey = ({ locationType, locationId, hasCheckIn }: PlaceReviews) =>
  [locationType, locationId, getReviewType(hasCheckIn)].join('-');
