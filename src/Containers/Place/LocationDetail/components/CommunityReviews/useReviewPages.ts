import type { MAIN_LOCATION_TYPE } from '@/Config/places';
import { useAppDispatch, useAppSelector } from '@/HOOK/useAppStore';
import { usePages } from '@/HOOK/usePages';
import { LocationActions, LocationSelectors } from '@/State/Location';

type Reviews = { locationId: number; locationType: MAIN_LOCATION_TYPE; hasCheckIn?: boolean };

/** The reviews of a place, the newest first. */
export const useReviewPages = ({ locationId, locationType, hasCheckIn }: Reviews) => {
  const dispatch = useAppDispatch();
  const key = [locationId, locationType, hasCheckIn] as const;
  const rows = useAppSelector(LocationSelectors.selectLocationReviews(...key));
  const totalNext = useAppSelector(LocationSelectors.selectLocationReviewsTotalNext(...key));
  return usePages(
    {
      rows,
      hasMore: totalNext !== 0,
      ask({ offset, callback }) {
        const page = offset > 0 ? { createdAtLt: rows.at(-1)?.createdAt } : { firstPage: true };
        const about = { locationId, locationType, hasCheckIn };
        dispatch(LocationActions.getLocationReviewsRequest({ ...about, ...page, callback }));
      },
    },
    key,
  );
};
