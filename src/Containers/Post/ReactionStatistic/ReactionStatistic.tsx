import { TabBar, TabView } from 'react-native-tab-view';

import { SheetScreen } from '@/Components/SheetScreen';
import { REACTION_JSON } from '@/Constants/reactions';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Metrics } from '@/Themes';

import type { Props } from '.';
import { ReactionStatisticList } from './components/ReactionStatisticList';
import { TabLabel } from './components/TabLabel';
import { useReactionStatisticLogic, type ReactionTab } from './ReactionStatistic.logic';
import { useStyles } from './ReactionStatistic.styles';

const initialLayout = { width: Metrics.screenWidth };
const LABELS = {
  label: ({ route, focused }: { route: ReactionTab; focused: boolean }) => (
    <TabLabel tab={route} isFocused={focused} />
  ),
};
const getName = ({ emoticonId, emotionTotal }: ReactionTab) =>
  `${t(REACTION_JSON[emoticonId ?? '']?.name ?? 'common.all')} ${emotionTotal}`;

/** Who has reacted to a post, a comment or a reply, and how. */
export const ReactionStatistic = withMemo((props: Props) => {
  const { styles, dynamicColors } = useStyles();
  const { index, setIndex, routes } = useReactionStatisticLogic(props);
  return (
    <SheetScreen>
      {routes.length > 0 && (
        <TabView<ReactionTab>
          lazy
          initialLayout={initialLayout}
          navigationState={{ index, routes }}
          onIndexChange={setIndex}
          commonOptions={LABELS}
          options={Object.fromEntries(routes.map((tab) => [tab.key, { accessibilityLabel: getName(tab) }]))}
          renderScene={({ route }) => <ReactionStatisticList tab={route} />}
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
      )}
    </SheetScreen>
  );
});
