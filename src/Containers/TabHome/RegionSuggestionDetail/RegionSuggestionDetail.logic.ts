import { useRef } from 'react';

import type { PlacePageRef } from '@/Components/PlacePage';
import { LIST_MORE_HOME_REGION_TYPE } from '@/Config/homeRegion';
import { useAppDispatch } from '@/HOOK/useAppStore';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { useRecord } from '@/HOOK/useRecord';
import { replace, ROUTE_NAME } from '@/Navigation/service';

import type { Props } from '.';
import { REGION_KINDS } from '../regionKinds';
import type { CommunityReviewsRef } from './components/CommunityReviews';

export const useRegionSuggestionDetailLogic = (props: Props) => {
  const { id, type } = props;
  const dispatch = useAppDispatch();
  const load = useRecord(`${type}-${id}`, (callback) =>
    dispatch(REGION_KINDS[type].getById({ id, callback })),
  );
  const page = useRef<PlacePageRef>(null);
  const reviews = useRef<CommunityReviewsRef>(null);
  const data = useDataToRef(props);

  const handlers = useHandlers({
    ON_SHOW_MAP: () => page.current?.showMap(),
    /** "Back" leaves them all. */
    ON_PRESS_ITEM_SUGGESTION(other: { id: number }) {
      const { adId, type: sameType } = data.current;
      replace(ROUTE_NAME.REGION_SUGGESTION_DETAIL, { adId, type: sameType, id: other.id });
    },
    ON_NEAR_END: () => reviews.current?.loadMore(),
  });
  const canReview = type !== LIST_MORE_HOME_REGION_TYPE.EVENT;
  return { load, canReview, handlers, reviews, page };
};
