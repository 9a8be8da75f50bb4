import { View } from 'react-native';
import { LinearGradient } from 'expo-linear-gradient';

import { KivImage } from '@/Components/KivImage';
import { KivText } from '@/Components/KivText';
import { PlaceMarks } from '@/Components/PlaceMarks';
import { ReviewPoint } from '@/Components/ReviewPoint';
import { ScrollHorizontalCard } from '@/Components/ScrollHorizontalCard';
import { TouchableScale } from '@/Components/TouchableScale';
import { MAXIMUM_PLACE_MUST_STAY } from '@/Config/homeSections';
import { useAppSelector } from '@/HOOK/useAppStore';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { navigate, push, ROUTE_NAME } from '@/Navigation/service';
import { HomeSelectors } from '@/State/Home';
import type { PlaceIds } from '@/State/Location';
import { LocationStoreSelectors } from '@/State/LocationStore';
import { Colors, TEXT_TYPE } from '@/Themes';

import { HomeSection } from './HomeSection';
import { SHADE, SHADE_PLACES, useWideCardStyles } from './wideCard';

const StayCard = withMemo(({ item }: { item: PlaceIds }) => {
  const { styles } = useWideCardStyles();
  const place = useAppSelector(LocationStoreSelectors.selectLocationFromStore(item));
  return (
    <View style={styles.card}>
      <TouchableScale
        hitSlop={0}
        accessibilityLabel={place.name}
        style={styles.picture}
        onPress={() => push(ROUTE_NAME.LOCATION_DETAIL, { data: item })}
      >
        <KivImage source={place.picture} pictureBlur={place.pictureBlur} style={styles.picture} />
        <LinearGradient colors={SHADE} locations={SHADE_PLACES} style={styles.shade}>
          <KivText type={TEXT_TYPE.TITLE_1} color={Colors.white} numberOfLines={1}>
            {place.name}
          </KivText>
          <ReviewPoint
            averagePoint={place.averagePoint}
            totalReview={place.totalReview}
            textReviewColor={Colors.white}
          />
        </LinearGradient>
      </TouchableScale>
      <PlaceMarks place={{ ...place, ...item }} />
    </View>
  );
});

/** Where to sleep. */
export const PlacesMustStay = withMemo(() => {
  const places = useAppSelector(HomeSelectors.selectPlaceMustStayList);
  const total = useAppSelector(HomeSelectors.selectPlaceMustStayTotal);
  return (
    <HomeSection
      title="home.places.must.stay"
      hasMore={total > MAXIMUM_PLACE_MUST_STAY}
      onSeeMore={() => navigate(ROUTE_NAME.PLACE_MUST_STAY_LIST)}
    >
      <ScrollHorizontalCard
        data={places.slice(0, MAXIMUM_PLACE_MUST_STAY)}
        renderItem={(item) => <StayCard item={item} />}
      />
    </HomeSection>
  );
});
