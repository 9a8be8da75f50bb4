import { LinearGradient } from 'expo-linear-gradient';
import { ActivityIndicator, View } from 'react-native';
import { SlideInRight } from 'react-native-reanimated';

import { KivIcon } from '@/Components/KivIcon';
import { KivText } from '@/Components/KivText';
import { useMyPosition } from '@/Components/ModalAskLocationPermission/useMyPosition';
import { TouchableScale } from '@/Components/TouchableScale';
import { LOG_EVENT_ANALYTICS } from '@/Config/analyticsEvents';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { push, RequireLoginService, ROUTE_NAME } from '@/Navigation/service';
import { Colors, Size, Styles, TEXT_TYPE } from '@/Themes';
import { logEventAnalytics } from '@/Utils/analytics';
import type { Coordinate } from '@/Utils/coordinates';
import { getCurrentUserId } from '@/Utils/currentUser';

const useStyles = getStylesHook({
  row: { flexDirection: 'row', paddingTop: 6, paddingBottom: 12 },
  way: { flex: 1, alignItems: 'center' },
  tile: { ...Styles.square(50), ...Styles.contentCenter, borderRadius: 14 },
  title: { textAlign: 'center', marginTop: 8 },
});

const WAYS = [
  {
    icon: 'map-arrow--square',
    title: 'home.search.around',
    colors: [Colors.harlequin, '#82E800'],
    event: LOG_EVENT_ANALYTICS.NEARBY_HOME,
  },
  {
    icon: 'calendar',
    title: 'common.schedule',
    colors: ['#FFBB56', '#FF5454'],
    route: ROUTE_NAME.LIST_PLAN,
    event: LOG_EVENT_ANALYTICS.PLAN_HOME,
  },
  {
    icon: 'flag',
    title: 'home.my.map',
    colors: ['#47C1FF', '#0099E5'],
    route: ROUTE_NAME.MY_MAP,
    event: LOG_EVENT_ANALYTICS.MY_MAP_HOME,
  },
  {
    icon: 'bookmark',
    title: 'common.store',
    colors: ['#FFC979', '#FFB617'],
    route: ROUTE_NAME.PROFILE_BOOKMARK,
    event: LOG_EVENT_ANALYTICS.SAVED_HOME,
  },
  {
    icon: 'ticket',
    title: 'common.voucher',
    colors: [Colors.azureRadiance, '#5162FE'],
    route: ROUTE_NAME.VOUCHER,
    event: LOG_EVENT_ANALYTICS.SAVED_HOME,
  },
] as const;

const STEP = 100;
const enterings = WAYS.map((_, index) => SlideInRight.delay(index * STEP));

/** The short ways to what people open most. */
export const HomeNavigator = withMemo(() => {
  const { styles } = useStyles();
  const { isLocating, withMyPosition, renderPermissionQuestion } = useMyPosition();

  const openNearby = ({ latitude, longitude }: Coordinate) =>
    push(ROUTE_NAME.LOCATION_AROUND_LIST, { coordinates: { latitude, longitude } });
  const press = (way: (typeof WAYS)[number]) => {
    logEventAnalytics({ event: way.event });
    if (!('route' in way)) return void withMyPosition(openNearby, { enableHighAccuracy: false });
    const open = () => push(way.route, { userId: getCurrentUserId() ?? undefined });
    return void RequireLoginService.lead(open)();
  };
  return (
    <View style={styles.row}>
      {WAYS.map((way, index) => {
        const isWaiting = isLocating && !('route' in way);
        return (
          <TouchableScale
            key={way.title}
            entering={enterings[index]}
            disabled={isWaiting}
            accessibilityLabel={t(way.title)}
            hitSlop={0}
            style={styles.way}
            onPress={() => press(way)}
          >
            <LinearGradient colors={way.colors} style={styles.tile}>
              {isWaiting ? (
                <ActivityIndicator size="small" color={Colors.white} />
              ) : (
                <KivIcon name={way.icon} size={Size.width26} color={Colors.white} />
              )}
            </LinearGradient>
            <KivText type={TEXT_TYPE.TIPS_1} style={styles.title}>
              {t(way.title)}
            </KivText>
          </TouchableScale>
        );
      })}
      {renderPermissionQuestion()}
    </View>
  );
});
