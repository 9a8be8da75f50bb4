import { View } from 'react-native';

import { LocationInformation } from '@/Components/LocationInformation';
import { YourReview } from '@/Components/YourReview';
import { LIST_MORE_HOME_REGION_KEY_ID_JSON } from '@/Config/homeRegion';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { LatLng } from '@/Utils/coordinates';

import type { Props as ScreenProps } from '..';
import type { useRegionSuggestionDetailLogic } from '../RegionSuggestionDetail.logic';
import { useStyles } from '../RegionSuggestionDetail.styles';
import { CommunityReviews } from './CommunityReviews';
import { SuggestionList } from './SuggestionList';

type Props = ScreenProps &
  Pick<ReturnType<typeof useRegionSuggestionDetailLogic>, 'canReview' | 'handlers' | 'reviews'>;

/** What the page tells, from top to bottom. */
export const Content = withMemo(({ id, type, adId, data, canReview, handlers, reviews }: Props) => {
  const { styles } = useStyles();
  const hasMap = canReview && LatLng.validate(data);
  return (
    <>
      <LocationInformation
        data={data}
        dates={data.dates}
        descriptionLines={3}
        showAction={false}
        onPressAddress={hasMap ? handlers.ON_SHOW_MAP : undefined}
      />
      <SuggestionList
        currentId={id}
        adId={adId}
        type={type}
        transportType={data.transportType}
        onPress={handlers.ON_PRESS_ITEM_SUGGESTION}
      />
      {canReview && (
        <>
          <View style={styles.block}>
            <YourReview key={`${type}-${id}`} {...{ [LIST_MORE_HOME_REGION_KEY_ID_JSON[type]]: id }} />
          </View>
          <CommunityReviews ref={reviews} targetId={id} type={type} />
        </>
      )}
    </>
  );
});
