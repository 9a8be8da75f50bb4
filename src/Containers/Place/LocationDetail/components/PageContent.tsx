import { View } from 'react-native';

import { LocationInformation } from '@/Components/LocationInformation';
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
  'ids' | 'load' | 'location' | 'handlers' | 'reviews'
> & { id: number; locationType: MAIN_LOCATION_TYPE };

/** What the page tells, from top to bottom. */
export const PageContent = withMemo((props: Props) => {
  const { id, locationType, ids, load, location, handlers, reviews } = props;
  const { styles } = useStyles();
  // Only a card of it is known so far.
  const isPartial = !location.mediaContents;
  return (
    <>
      <VerifyNotice
        kind="LOCATION"
        verifyStatus={location.verifyStatus}
        reason={location.reason}
        reasonKey={location.reasonKey}
      />
      <LocationInformation
        data={location}
        onPressAddress={LatLng.validate(location) ? handlers.ON_SHOW_MAP : undefined}
        onRating={handlers.ON_RATING}
      />
      {isPartial ? <RecordPlace load={load} /> : <SuggestionLocationList id={id} type={locationType} />}
      <View style={styles.ownReview} onLayout={handlers.ON_REVIEW_LAYOUT}>
        <YourReview key={`${locationType}-${id}`} {...ids} />
      </View>
      <CommunityReviews ref={reviews} locationId={id} locationType={locationType} />
    </>
  );
});
