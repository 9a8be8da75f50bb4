import { View } from 'react-native';
import Animated, { useAnimatedStyle, type SharedValue } from 'react-native-reanimated';

import { KivIcon } from '@/Components/KivIcon';
import { KivText } from '@/Components/KivText';
import { TouchableScale } from '@/Components/TouchableScale';
import { LOG_EVENT_ANALYTICS } from '@/Config/analyticsEvents';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { push, ROUTE_NAME } from '@/Navigation/service';
import { Colors, Metrics, Size, Styles, TEXT_TYPE } from '@/Themes';
import { logEventAnalytics } from '@/Utils/analytics';

import { getBandHeight } from './sizes';

const useStyles = getStylesHook(() => ({
  bar: { _paddingTop: Math.max(Metrics.statusBarHeight, Size.width6), paddingBottom: 10 },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    alignSelf: 'center',
    _width: Metrics.screenWidth - Size.width24,
    height: 48,
    paddingLeft: 18,
    paddingRight: 7,
    borderRadius: 50,
    borderWidth: 1,
    borderColor: Colors.azureRadiance,
    backgroundColor: Colors.white,
    dark: { _backgroundColor: Colors.tundora, _borderColor: Colors.black },
  },
  glass: {
    ...Styles.circle(32),
    ...Styles.contentCenter,
    _backgroundColor: Colors.azureRadiance,
    dark: { _backgroundColor: Colors.black },
  },
}));

const search = () => {
  push(ROUTE_NAME.HOME_SEARCH);
  logEventAnalytics({ event: LOG_EVENT_ANALYTICS.HOME_SEARCH });
};

/** Leads to the search; stays at the top of the page. */
export const HeaderOverlay = withMemo(({ scrollViewOffsetY }: { scrollViewOffsetY: SharedValue<number> }) => {
  const { styles, dynamicColors } = useStyles();
  const opaque = dynamicColors.white;
  const band = getBandHeight();
  const barStyle = useAnimatedStyle(() => ({
    backgroundColor: scrollViewOffsetY.get() > band ? opaque : 'transparent',
  }));
  return (
    <Animated.View style={[styles.bar, barStyle]}>
      <TouchableScale
        minScale={0.95}
        style={styles.field}
        accessibilityRole="search"
        accessibilityLabel={t('home.where.do.you.go')}
        onPress={search}
      >
        <KivText type={TEXT_TYPE.BODY_1} color={Colors.gray}>
          {t('home.where.do.you.go')}
        </KivText>
        <View style={styles.glass}>
          <KivIcon name="search-outline" size={Size.width13} color={Colors.white} />
        </View>
      </TouchableScale>
    </Animated.View>
  );
});
