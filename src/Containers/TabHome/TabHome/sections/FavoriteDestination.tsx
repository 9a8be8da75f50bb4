import { View } from 'react-native';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { KivImage } from '@/Components/KivImage';
import { KivText } from '@/Components/KivText';
import { PlaceMarks } from '@/Components/PlaceMarks';
import { ReviewPoint } from '@/Components/ReviewPoint';
import { ScrollHorizontalCard } from '@/Components/ScrollHorizontalCard';
import { LOG_EVENT_ANALYTICS } from '@/Config/analyticsEvents';
import { MAXIMUM_LOCATION_FAVORITE } from '@/Config/homeSections';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { useAppSelector } from '@/HOOK/useAppStore';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { navigate, push, ROUTE_NAME } from '@/Navigation/service';
import { HomeSelectors } from '@/State/Home';
import type { PlaceIds } from '@/State/Location';
import { LocationStoreSelectors } from '@/State/LocationStore';
import { Colors, Size, TEXT_TYPE } from '@/Themes';
import { logEventAnalytics } from '@/Utils/analytics';

import { HomeSection } from './HomeSection';

const ITEM_WIDTH = (Size.screenWidth * 260) / 375;

const useStyles = getStylesHook({
  frame: { _width: ITEM_WIDTH },
  card: { aspectRatio: 0.7344632768361582, borderRadius: 12, overflow: 'hidden' },
  picture: { width: '100%', height: '100%' },
  texts: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    aspectRatio: 3,
    justifyContent: 'space-evenly',
    paddingHorizontal: 12,
    _backgroundColor: Colors.black04,
  },
});

const FavoriteCard = withMemo(({ item, index }: { item: PlaceIds; index: number }) => {
  const { styles } = useStyles();
  const place = useAppSelector(LocationStoreSelectors.selectLocationFromStore(item));
  const open = () => {
    push(ROUTE_NAME.LOCATION_DETAIL, { data: item });
    logEventAnalytics({ event: `${LOG_EVENT_ANALYTICS.FAVOURITE_DESTINATION_}${index}` });
  };
  return (
    <View style={styles.card}>
      <ButtonPreventDoubleClick
        ignoreHitSlop
        accessibilityLabel={place.name}
        style={styles.picture}
        onPress={open}
      >
        <KivImage source={place.picture} pictureBlur={place.pictureBlur} style={styles.picture} />
        <View style={styles.texts}>
          <KivText type={TEXT_TYPE.TITLE_1} color={Colors.white} numberOfLines={1}>
            {place.name}
          </KivText>
          <ReviewPoint
            averagePoint={place.averagePoint}
            totalReview={place.totalReview}
            textReviewColor={Colors.white}
          />
          <KivText type={TEXT_TYPE.TIPS_1} color={Colors.white} numberOfLines={1}>
            {place.description}
          </KivText>
        </View>
      </ButtonPreventDoubleClick>
      <PlaceMarks place={{ ...place, ...item }} />
    </View>
  );
});

const seeMore = () => {
  navigate(ROUTE_NAME.LOCATION_FAVORITE_LIST);
  logEventAnalytics({ event: LOG_EVENT_ANALYTICS.FAVOURITE_DESTINATION_ALL });
};

/** Sights that nobody should miss. */
export const FavoriteDestination = withMemo(() => {
  const { styles } = useStyles();
  const places = useAppSelector(HomeSelectors.selectLocationFavoriteList);
  const total = useAppSelector(HomeSelectors.selectLocationFavoriteTotal);
  return (
    <HomeSection
      title="common.location.favorite"
      hasMore={total > MAXIMUM_LOCATION_FAVORITE}
      onSeeMore={seeMore}
    >
      <ScrollHorizontalCard
        data={places.slice(0, MAXIMUM_LOCATION_FAVORITE)}
        cardWrapperStyle={styles.frame}
        renderItem={(item, index) => <FavoriteCard item={item} index={index} />}
      />
    </HomeSection>
  );
});
