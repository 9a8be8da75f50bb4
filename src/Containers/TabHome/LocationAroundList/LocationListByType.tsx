import { View } from 'react-native';

import { CardLocationInfoInside } from '@/Components/CardLocationInfoInside';
import { KivText } from '@/Components/KivText';
import { PlaceMarks } from '@/Components/PlaceMarks';
import { ScrollHorizontalCard } from '@/Components/ScrollHorizontalCard';
import { TitleAndSeeMore } from '@/Components/TitleAndSeeMore';
import type { MAIN_LOCATION_TYPE } from '@/Config/places';
import { checkIsThere } from '@/Constants/lists';
import { useAppSelector } from '@/HOOK/useAppStore';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { push, ROUTE_NAME } from '@/Navigation/service';
import { HomeSelectors } from '@/State/Home';
import type { LocationListEntry } from '@/State/Location';
import { LocationStoreSelectors } from '@/State/LocationStore';
import { Colors, KivStyleSheet, Size, TEXT_TYPE } from '@/Themes';
import type { Coordinate } from '@/Utils/coordinates';

import { DistanceTag } from '../components/DistanceTag';

const SHOWN = 10;
const TITLES = {
  WHERE: 'location.around.where',
  STAY: 'location.around.stay',
  FOOD: 'location.around.food',
  DRINK: 'location.around.drink',
  SPA: 'location.around.spa',
} as const;

const styles = KivStyleSheet.create({
  section: { paddingTop: 20 },
  title: { marginHorizontal: 12, marginBottom: 8 },
  frame: { _width: Size.screenWidth * 0.6 },
  none: { marginHorizontal: 12 },
});

const Card = withMemo(({ item }: { item: LocationListEntry }) => {
  const place = useAppSelector(LocationStoreSelectors.selectLocationFromStore(item));
  return (
    <CardLocationInfoInside item={item}>
      <PlaceMarks place={place} />
      <DistanceTag distance={item.distance} />
    </CardLocationInfoInside>
  );
});

type Props = { type: MAIN_LOCATION_TYPE; coordinates: Coordinate };

/** The nearest places of one kind; none if there are none. */
export const LocationListByType = withMemo(({ type, coordinates }: Props) => {
  const places = useAppSelector(HomeSelectors.selectLocationAroundList(type)).filter(checkIsThere);
  const total = useAppSelector(HomeSelectors.selectLocationAroundTotal(type));
  if (total === 0) return null;
  return (
    <View style={styles.section}>
      <TitleAndSeeMore
        title={t(TITLES[type])}
        titleType={TEXT_TYPE.HEADING_4}
        seeMore={total > SHOWN}
        onPressSeeMore={() =>
          push(ROUTE_NAME.LOCATION_AROUND_BY_TYPE_LIST, { coordinates, locationType: type })
        }
        containerStyle={styles.title}
      />
      {places.length > 0 ? (
        <ScrollHorizontalCard
          data={places.slice(0, SHOWN)}
          cardWrapperStyle={styles.frame}
          renderItem={(item) => <Card item={item} />}
        />
      ) : (
        <KivText color={Colors.gray} style={styles.none}>
          {t('common.not.found')}
        </KivText>
      )}
    </View>
  );
});
