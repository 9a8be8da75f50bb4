import { useIsFocused } from '@react-navigation/native';
import { useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';

import type { PlaceSheetRef } from '@/Components/PlaceSheet';
import { LIST_MORE_HOME_REGION_TYPE } from '@/Config/homeRegion';
import { useAppDispatch } from '@/HOOK/useAppStore';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { useRecord } from '@/HOOK/useRecord';
import { navigate, ROUTE_NAME } from '@/Navigation/service';

import type { Props } from '.';
import { REGION_KINDS } from '../regionKinds';
import type { CommunityReviewsRef } from './components/CommunityReviews';

/** How far from the end the next reviews are asked for, in heights of the sheet. */
const NEAR_END = 0.5;

export const useRegionSuggestionDetailLogic = (props: Props) => {
  const { id, type, currentUserId } = props;
  const dispatch = useAppDispatch();
  const load = useRecord(`${type}-${id}-${currentUserId}`, (callback) =>
    dispatch(REGION_KINDS[type].getById({ id, callback })),
  );
  const isFocused = useIsFocused();
  const sheet = useRef<PlaceSheetRef>(null);
  const scroller = useRef<ScrollView>(null);
  const reviews = useRef<CommunityReviewsRef>(null);
  const data = useDataToRef(props);

  const handlers = useHandlers({
    ON_PAN_DRAG: () => sheet.current?.lower(),
    ON_MAP_PRESS: () => sheet.current?.raise(),
    /** The other one comes into this very screen: "back" leaves them all. */
    ON_PRESS_ITEM_SUGGESTION(other: { id: number }) {
      const { adId, type: sameType } = data.current;
      navigate(ROUTE_NAME.REGION_SUGGESTION_DETAIL, { adId, type: sameType, id: other.id });
      scroller.current?.scrollTo({ y: 0, animated: true });
    },
    ON_SCROLL({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
      const left = contentSize.height - contentOffset.y - layoutMeasurement.height;
      if (left < layoutMeasurement.height * NEAR_END) reviews.current?.loadMore();
    },
  });
  const canReview = type !== LIST_MORE_HOME_REGION_TYPE.EVENT;
  return { load, canReview, isFocused, handlers, refs: { sheet, scroller, reviews } };
};
