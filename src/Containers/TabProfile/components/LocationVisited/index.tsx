import { Image, View } from 'react-native';

import { KivText } from '@/Components/KivText';
import { Loading } from '@/Components/Loading';
import { useAppSelector } from '@/HOOK/useAppStore';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { push, ROUTE_NAME } from '@/Navigation/service';
import { MyLocationSelectors } from '@/State/MyLocation';
import { ProfileSelectors } from '@/State/Profile';
import { Images, NamedImages, TEXT_TYPE } from '@/Themes';
import { formatNumberCurrency } from '@/Utils/numbers';
import { isPlural } from '@/Utils/textFormat';

import { SeeMapButton } from '../SeeMapButton';
import { NoVisits } from './NoVisits';
import { useStyles } from './styles';

const COUNTERS = [
  { pin: 'pin_where', count: 'countWhere', label: 'common.site' },
  { pin: 'pin_food', count: 'countFood', label: 'common.restaurant' },
  { pin: 'pin_drink', count: 'countDrink', label: 'common.drink' },
  { pin: 'pin_stay', count: 'countStay', label: 'common.hotel' },
  { pin: 'pin_spa', count: 'countSpa', label: 'common.spa.massage' },
] as const;

/** In how many places and countries somebody has been, with the way to their map. */
export const LocationVisited = withMemo(({ userId }: { userId: number }) => {
  const { styles, isDarkMode, dynamicColors } = useStyles();
  const visits = useAppSelector(MyLocationSelectors.selectMyVisitedLocationByUserId(userId));
  const isKnown = useAppSelector(MyLocationSelectors.selectIsMyVisitedLocationKnown(userId));
  const isLoading = useAppSelector(MyLocationSelectors.selectMyVisitedLocationLoadingCounter);
  const isOwner = useAppSelector(ProfileSelectors.selectCurrentUserId) === userId;
  const isEmpty = isKnown && COUNTERS.every(({ count }) => visits[count] === 0);
  const title = t(isOwner ? 'profile.map.visited.title' : 'profile.map.visited.title.another');

  return (
    <View style={styles.container}>
      <KivText type={TEXT_TYPE.HEADING_4} style={styles.title}>
        {`${title} `}
        {isKnown && (
          <KivText type={TEXT_TYPE.HEADING_4} color={dynamicColors.azureRadiance}>
            {isPlural(visits.countCountry, t('common.country'), t('common.countries'))}
          </KivText>
        )}
      </KivText>
      <View style={styles.counters}>
        {!isKnown && isLoading ? (
          <Loading isLoading style={styles.loading} />
        ) : (
          COUNTERS.map(({ pin, count, label }) => (
            <View
              key={pin}
              style={styles.counter}
              accessible
              accessibilityLabel={`${t(label)}: ${isKnown ? visits[count] : '–'}`}
            >
              <Image source={NamedImages[pin]} style={styles.pin} alt="" />
              <KivText type={TEXT_TYPE.BUTTON_2}>
                {isKnown ? formatNumberCurrency(visits[count]) : '–'}
              </KivText>
            </View>
          ))
        )}
      </View>
      <View style={styles.map}>
        <Image
          source={isDarkMode ? Images.earth_map_bg_02 : Images.earth_map_bg_01}
          style={styles.picture}
          alt=""
        />
        {isEmpty && <NoVisits isOwner={isOwner} />}
        <SeeMapButton label={title} onPress={() => push(ROUTE_NAME.MY_MAP, { userId })} />
      </View>
    </View>
  );
});
