import { StyleSheet } from 'react-native';
import { TabView, type TabViewProps } from 'react-native-tab-view';

import { TabRow } from '@/Components/TabRow';
import { IS_ANDROID } from '@/Constants/platform';
import { CoverableView } from '@/Device/coverable';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { Metrics } from '@/Themes';

type Tab = { key: string; title: string; count?: number | null };

type Props<Route extends Tab> = Pick<TabViewProps<Route>, 'renderScene'> & {
  routes: Route[];
  index: number;
  onChangeIndex: (index: number) => void;
  /** Draws a page only once the user has come to it. */
  lazy?: boolean;
};

const styles = StyleSheet.create({ page: { flex: 1 } });
const initialLayout = { width: Metrics.screenWidth };

/** A few pages of equal rank side by side, under the row of their titles. */
export const TabPages = withMemo(<Route extends Tab>(props: Props<Route>) => {
  const { routes, index, onChangeIndex, renderScene, lazy } = props;
  return (
    <TabView
      lazy={lazy}
      navigationState={{ index, routes }}
      onIndexChange={onChangeIndex}
      renderScene={(scene) => (
        // Else keys and screen readers reach what stands beside the screen.
        <CoverableView style={styles.page} isCovered={scene.route.key !== routes[index]?.key}>
          {renderScene(scene)}
        </CoverableView>
      )}
      renderTabBar={() => <TabRow routes={routes} index={index} onPress={onChangeIndex} />}
      initialLayout={initialLayout}
      keyboardDismissMode={IS_ANDROID ? 'none' : 'on-drag'}
    />
  );
});
