import { useIsFocused } from '@react-navigation/native';
import { useMemo, useRef, useState } from 'react';
import type { LayoutChangeEvent, ScrollView } from 'react-native';

import type { PlacePageRef } from '@/Components/PlacePage';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { useRecord } from '@/HOOK/useRecord';
import { push, ROUTE_NAME } from '@/Navigation/service';
import type { PlaceIds } from '@/State/Location';

import type { Props } from '.';
import type { CommunityReviewsRef } from './components/CommunityReviews';
import { showPendingEdit } from './pendingEdit';

export const useLocationDetailLogic = (props: Props) => {
  const { id, keyId, locationType, stored, isEditShown } = props;
  const ids = useMemo<PlaceIds>(() => ({ [keyId]: id }), [keyId, id]);
  const load = useRecord(`${locationType}-${id}`, (callback) =>
    props.getLocationDetail({ ...ids, callback }),
  );

  const isFocused = useIsFocused();
  const [lastStored, setLastStored] = useState(stored);
  if (stored.id && stored !== lastStored) setLastStored(stored);
  // A place that its owner deletes stays to the eye while the screen goes.
  const shown = stored.id || isFocused ? stored : lastStored;
  const location = useMemo(() => (isEditShown ? showPendingEdit(shown) : shown), [isEditShown, shown]);
  const isKnown = !!location.id;
  const isGone = !id || load.isGone || (!isKnown && !load.isLoading && !load.hasFailed);

  const page = useRef<PlacePageRef>(null);
  const scroller = useRef<ScrollView>(null);
  const reviews = useRef<CommunityReviewsRef>(null);
  const ownReview = useRef({ y: 0, isWanted: props.isRating });
  const data = useDataToRef({ ...props, ids, location });

  const handlers = useHandlers({
    ON_SHOW_MAP: () => page.current?.showMap(),
    ON_EDIT: () => push(ROUTE_NAME.CREATE_LOCATION, { location: data.current.location }),
    ON_DELETE: (callback: (error?: unknown) => void) =>
      data.current.deleteLocation({ ...data.current.ids, callback }),
    ON_RATING() {
      ownReview.current.isWanted = true;
      scroller.current?.scrollTo({ y: ownReview.current.y, animated: true });
    },
    /** Until the sheet has come to rest it cannot be scrolled. */
    ON_SETTLE() {
      if (ownReview.current.isWanted) handlers.ON_RATING();
    },
    /** What stands above the review may still come and push it down. */
    ON_REVIEW_LAYOUT({ nativeEvent }: LayoutChangeEvent) {
      ownReview.current.y = nativeEvent.layout.y;
      handlers.ON_SETTLE();
    },
    ON_TOUCH: () => void (ownReview.current.isWanted = false),
    ON_NEAR_END: () => reviews.current?.loadMore(),
  });
  return { ids, load, location, isKnown, isGone, handlers, reviews, page, scroller };
};
