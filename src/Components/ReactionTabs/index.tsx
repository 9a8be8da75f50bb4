/*
 * Shows a swipeable page for each reaction tab under a scrollable tab bar. The tabs serve directly
 * as the routes of TabView, so each one's key identifies its page, and the caller draws the list
 * inside through renderList.
 */
import { useState, type ReactElement } from 'react';
import { TabBar, TabView } from 'react-native-tab-view';

import { REACTION_JSON } from '@/Constants/reactions';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Metrics } from '@/Themes';

import type { ReactionTab } from './getReactionTabs';
import { useStyles } from './styles';
import { TabLabel } from './TabLabel';

export { getReactionTabs, type ReactionTab } from './getReactionTabs';

/**
 * Gives TabView a width to lay out with before it has measured itself.
 */
const initialLayout = { width: Metrics.screenWidth };
/**
 * Kept outside the component so that each render passes the same object.
 */
const LABELS = {
  label: ({ route, focused }: { route: ReactionTab; focused: boolean }) => (
    <TabLabel tab={route} isFocused={focused} />
  ),
};
/**
 * What a screen reader says for a tab: the name of the kind, then its total, as in "Love 3".
 */
const getName = ({ emoticonId, emotionTotal }: ReactionTab) =>
  `${t(REACTION_JSON[emoticonId ?? '']?.name ?? 'common.all')} ${emotionTotal}`;

type Props = { tabs: ReactionTab[]; renderList: (tab: ReactionTab) => ReactElement };

/** Lists of those who have reacted, one for each kind of reaction. */
export const ReactionTabs = withMemo(({ tabs: routes, renderList }: Props) => {
  const { styles, dynamicColors } = useStyles();
  const [index, setIndex] = useState(0);
  // Stands after the hooks, which must run on every render, even one without tabs.
  if (routes.length === 0) return null;
  // With lazy a page is not rendered until it is needed, so its list does not start early. The
  // options are keyed by tab.key because TabView looks them up by route key.
  return (
    <TabView<ReactionTab>
      lazy
      initialLayout={initialLayout}
      navigationState={{ index, routes }}
      onIndexChange={setIndex}
      commonOptions={LABELS}
      options={Object.fromEntries(routes.map((tab) => [tab.key, { accessibilityLabel: getName(tab) }]))}
      renderScene={({ route }) => renderList(route)}
      renderTabBar={(bar) => (
        <TabBar
          {...bar}
          scrollEnabled
          android_ripple={{ color: dynamicColors.transparent }}
          tabStyle={styles.tab}
          indicatorStyle={styles.indicator}
          style={styles.bar}
        />
      )}
    />
  );
});
