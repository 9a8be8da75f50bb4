/*
 * Lays out the community screen: a swipeable set of feeds with a row of tabs and a header floating
 * above them. The logic hook owns the index, and a swipe and a press on a tab both go through its
 * ON_SET_INDEX, so they have the same effects. Each feed gets the shared value for the bars and
 * word of whether it is the open one. The two bars share one animated style and move as one.
 */
import { useIsFocused } from '@react-navigation/native';
import { View } from 'react-native';
import Animated, { ZoomInRotate } from 'react-native-reanimated';
import { TabView } from 'react-native-tab-view';

import { ButtonNotification } from '@/Components/ButtonNotification';
import { Header } from '@/Components/Header';
import { KivButton } from '@/Components/KivButton';
import { TabRow } from '@/Components/TabRow';
import { TAB_COMMUNITY } from '@/Config/community';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { HIT_SLOP } from '@/Constants/press';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Metrics } from '@/Themes';

import type { Props } from '.';
import { ListCommunity, ListPostFollowing } from './components';
import { useTabCommunityLogic, type CommunityRoute } from './TabCommunity.logic';
import { useStyles } from './TabCommunity.styles';

const iconEntering = ZoomInRotate.delay(200);
/**
 * Gives TabView a width before its first layout, so that the first feed need not wait to be
 * measured.
 */
const initialLayout = { width: Metrics.screenWidth };
/**
 * Without this TabView would draw its own bar above the feeds, where it would take up room. The
 * row of tabs is drawn separately, over the feeds.
 */
const renderNoTabBar = () => null;

/** The feeds of the community, one to a tab. Guests see them too. */
export const TabCommunity = withMemo((props: Props) => {
  const { styles, dynamicColors } = useStyles();
  // While another screen is in front, the tabs cannot be swiped.
  const isScreenFocused = useIsFocused();
  const { state, handlers, routes, showHeaderShareValue, animatedStyleHeader } = useTabCommunityLogic(props);

  const renderScene = ({ route }: { route: CommunityRoute }) => {
    // Compared by key, so one feed at most is the open one: at index 1 that is the second route,
    // and the others get false. TabView may keep feeds mounted after they are left, so they depend
    // on this to know that they are out of view.
    const feed = { showHeaderShareValue, isFocused: routes[state.index]?.key === route.key };
    return route.key === TAB_COMMUNITY.FOLLOW ? (
      <ListPostFollowing {...feed} />
    ) : (
      <ListCommunity {...feed} type={route.key} />
    );
  };
  const searchButton = (
    <KivButton
      type={BUTTON_TYPE.ONLY_TEXT_SMALL}
      isOnlyIcon
      icon="search-outline"
      iconStyle={styles.searchIcon}
      color={dynamicColors.white}
      textColor={dynamicColors.black}
      hitSlop={HIT_SLOP}
      entering={iconEntering}
      style={styles.search}
      accessibilityLabel={t('community.search.title')}
      onPress={handlers.ON_PRESS_SEARCH}
    />
  );

  // Later siblings are painted over earlier ones, so the order counts. The bars come after the
  // feeds to lie on top of them. The strip behind the status bar follows the row of tabs and does
  // not move, so it covers the row as that slides up; the header comes last.
  return (
    <View style={styles.container}>
      <TabView
        navigationState={{ index: state.index, routes }}
        onIndexChange={handlers.ON_SET_INDEX}
        renderScene={renderScene}
        renderTabBar={renderNoTabBar}
        initialLayout={initialLayout}
        lazy
        swipeEnabled={isScreenFocused}
      />
      <Animated.View style={[styles.tabRow, animatedStyleHeader]}>
        <TabRow
          routes={routes}
          index={state.index}
          labelWidth={Metrics.screenWidth / 4}
          onPress={handlers.ON_SET_INDEX}
        />
      </Animated.View>
      <View style={styles.statusBar} />
      <Header
        title={t('tab.bar.bottom.community')}
        containerStyle={[styles.header, animatedStyleHeader]}
        LeftComponent={searchButton}
        RightComponent={<ButtonNotification />}
      />
    </View>
  );
});
