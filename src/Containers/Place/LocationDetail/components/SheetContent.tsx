import { View } from 'react-native';

import { LocationInformation } from '@/Components/LocationInformation';
import { SheetScrollView } from '@/Components/PlaceSheet';
import { RecordPlace } from '@/Components/RecordPlace';
import { VerifyNotice } from '@/Components/VerifyNotice';
import { YourReview } from '@/Components/YourReview';
import type { MAIN_LOCATION_TYPE } from '@/Config/places';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { LatLng } from '@/Utils/coordinates';

import type { useLocationDetailLogic } from '../LocationDetail.logic';
import { useStyles } from '../LocationDetail.styles';
import { CommunityReviews } from './CommunityReviews';
import { SuggestionLocationList } from './SuggestionLocationList';

type Props = Pick<
  ReturnType<typeof useLocationDetailLogic>,
  'ids' | 'load' | 'location' | 'handlers' | 'refs'
> & { id: number; locationType: MAIN_LOCATION_TYPE };

/** The page in the sheet. */
export const SheetContent = withMemo((props: Props) => {
  const { id, locationType, ids, load, location, handlers, refs } = props;
  const { styles } = useStyles();
  // Only a card of it is known so far.
  const isPartial = !location.mediaContents;
  return (
    <SheetScrollView
      ref={refs.scroller}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.content}
      onTouchStart={handlers.ON_TOUCH}
      onScroll={handlers.ON_SCROLL}
    >
      <VerifyNotice
        kind="LOCATION"
        verifyStatus={location.verifyStatus}
        reason={location.reason}
        reasonKey={location.reasonKey}
      />
      <LocationInformation
        data={location}
        onPressAddress={LatLng.validate(location) ? handlers.ON_PAN_DRAG : undefined}
        onRating={handlers.ON_RATING}
      />
      {isPartial ? <RecordPlace load={load} /> : <SuggestionLocationList id={id} type={locationType} />}
      <View style={styles.ownReview} onLayout={handlers.ON_REVIEW_LAYOUT}>
        <YourReview key={`${locationType}-${id}`} {...ids} />
      </View>
      <CommunityReviews ref={refs.reviews} locationId={id} locationType={locationType} />
    </SheetScrollView>
  );
});
