/*
 * Lays out the sticker panel as a tab view under a scrollable bar, or shows MissingPacks while
 * there are no packs. useStickerLogic supplies the routes, scenes and open index, and a change of
 * tab goes back to it. All of it lies in Sideways, because pages and bar are moved sideways and
 * the swipe back of iOS has to wait for them.
 */
import Animated from 'react-native-reanimated';
import { TabBar, TabView } from 'react-native-tab-view';

import { Sideways } from '@/Components/Sideways';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { Metrics } from '@/Themes';

import { MissingPacks } from './components/MissingPacks';
import { renderLabel } from './components/TabLabel';
import type { TabRoute } from './getConfigRoute';
import { useStickerLogic } from './Sticker.logic';
import { useStyles } from './styles';
import type { StickerViewProps } from './types';

/**
 * Gives the tab view a width before it has measured itself.
 */
const INITIAL_LAYOUT = { width: Metrics.screenWidth };
/**
 * Stands outside the component so that each render passes the same object.
 */
const LABELS = { label: renderLabel };

export const StickerView = withMemo((props: StickerViewProps) => {
  const { containerStyle, tabStyle, tabBarContainerStyle } = props;
  const { styles, dynamicColors } = useStyles();
  const { state, handlers, routes, scenes } = useStickerLogic(props);

  // A scene is found by the key of its route and then called, so each route needs a scene under
  // the same key.
  return (
    <Sideways>
      <Animated.View style={[styles.panel, containerStyle]}>
        {props.stickerTypeList.length > 0 ? (
          <TabView<TabRoute>
            lazy
            initialLayout={INITIAL_LAYOUT}
            navigationState={{ index: state.index, routes }}
            onIndexChange={handlers.ON_CHANGE_INDEX}
            commonOptions={LABELS}
            renderScene={({ route }) => scenes[route.key]()}
            renderTabBar={(bar) => (
              <TabBar
                {...bar}
                scrollEnabled
                renderIndicator={() => null}
                android_ripple={{ color: dynamicColors.transparent }}
                tabStyle={[styles.tab, tabStyle]}
                style={[styles.tabBar, tabBarContainerStyle]}
              />
            )}
          />
        ) : (
          <MissingPacks />
        )}
      </Animated.View>
    </Sideways>
  );
});
