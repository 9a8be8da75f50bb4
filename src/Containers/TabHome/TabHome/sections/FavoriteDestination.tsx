import { SlideInRight } from 'react-native-reanimated';

import { LOG_EVENT_ANALYTICS } from '@/Config/analyticsEvents';
import { MAXIMUM_LOCATION_FAVORITE } from '@/Config/homeSections';
import { useAppSelector } from '@/HOOK/useAppStore';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { push, ROUTE_NAME } from '@/Navigation/service';
import { HomeSelectors } from '@/State/Home';
import { KivStyleSheet, Size } from '@/Themes';
import { logEventAnalytics } from '@/Utils/analytics';
import { getEnteringDelay } from '@/Utils/enteringDelay';

import { CardRow } from './CardRow';
import { HomeSection } from './HomeSection';
import { PlacePicture } from './PlacePicture';

const RATIO = 0.73;
const styles = KivStyleSheet.create({ frame: { _width: (Size.screenWidth * 260) / 375 } });
const enterings = Array.from({ length: MAXIMUM_LOCATION_FAVORITE }, (_, index) =>
  SlideInRight.delay(getEnteringDelay(index)),
);

const logOpening = (index: number) =>
  logEventAnalytics({ event: `${LOG_EVENT_ANALYTICS.FAVOURITE_DESTINATION_}${index}` });
const seeMore = () => {
  push(ROUTE_NAME.LOCATION_FAVORITE_LIST);
  logEventAnalytics({ event: LOG_EVENT_ANALYTICS.FAVOURITE_DESTINATION_ALL });
};

/** Sights that nobody should miss. */
export const FavoriteDestination = withMemo(() => {
  const places = useAppSelector(HomeSelectors.selectLocationFavoriteList);
  const isLoading = useAppSelector(HomeSelectors.selectLocationFavoriteLoading);
  const total = useAppSelector(HomeSelectors.selectLocationFavoriteTotal);
  return (
    <HomeSection
      title="common.location.favorite"
      hasMore={total > MAXIMUM_LOCATION_FAVORITE}
      onSeeMore={seeMore}
    >
      <CardRow
        isLoading={isLoading}
        aspectRatio={RATIO}
        data={places.slice(0, MAXIMUM_LOCATION_FAVORITE)}
        cardWrapperStyle={styles.frame}
        renderItem={(item, index) => (
          <PlacePicture
            item={item}
            aspectRatio={RATIO}
            entering={enterings[index]}
            isDescribed
            onOpen={() => logOpening(index)}
          />
        )}
      />
    </HomeSection>
  );
});
