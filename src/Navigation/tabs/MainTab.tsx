import { createBottomTabNavigator, type BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { useEffect } from 'react';

import { tabCommunityScreens } from '@/Containers/TabCommunity/screens';
import { tabContributeScreens } from '@/Containers/TabContribute/screens';
import { tabMessageScreens } from '@/Containers/TabMessage/screens';
import { tabProfileScreens } from '@/Containers/TabProfile/screens';
import { lifecycle } from '@/Device/lifecycle';
import { useColors } from '@/HOOK/useColors';
import { useDebounced } from '@/HOOK/useDebounced';
import { MessageActions, MessageSelectors } from '@/State/Message';
import { connectV2, type BoundProps } from '@/Utils/connect';

import { ROUTE_NAME } from '../service';
import { MyTabBar } from '../TabBarBottom/MyTabBar';
import {
  FadeCommunityStack,
  FadeContributeStack,
  FadeHomeStack,
  FadeMessengerStack,
  FadeProfileStack,
} from './scenes';

const Tab = createBottomTabNavigator();

const tabBarBottomOption = { lazy: true, headerShown: false };
const renderTabBar = (props: BottomTabBarProps) => <MyTabBar {...props} />;

const RELOAD_DELAY = 800;

const OTHER_PAGES = [
  tabCommunityScreens.COMMUNITY,
  tabMessageScreens.CONVERSATION,
  tabContributeScreens.CONTRIBUTE,
  tabProfileScreens.PROFILE,
];
/** Milliseconds after which even a busy app loads the next one. */
const PATIENCE = 5000;

/** Loads the first screens of the other tabs before they are pressed: one after the other, while the app is idle. */
const preload = ([next, ...others]: typeof OTHER_PAGES): (() => void) | undefined =>
  next && lifecycle.afterInteractions(() => void next.preload().then(() => preload(others)), PATIENCE);

/** The five tabs, each with a stack of its own. */
function Tabs({ unreadMessageTotal, getConversations }: Props) {
  const { white } = useColors();
  // The conversations are asked for once after a run of presses.
  const tabPress = useDebounced(() => getConversations({}), RELOAD_DELAY);
  useEffect(() => preload(OTHER_PAGES), []);
  return (
    <Tab.Navigator
      initialRouteName={ROUTE_NAME.TAB_HOME}
      screenOptions={{ ...tabBarBottomOption, sceneStyle: { backgroundColor: white } }}
      tabBar={renderTabBar}
    >
      <Tab.Screen name={ROUTE_NAME.TAB_HOME} component={FadeHomeStack} />
      <Tab.Screen name={ROUTE_NAME.TAB_COMMUNITY} component={FadeCommunityStack} />
      <Tab.Screen name={ROUTE_NAME.TAB_CONTRIBUTE} component={FadeContributeStack} />
      <Tab.Screen
        name={ROUTE_NAME.TAB_MESSAGE}
        component={FadeMessengerStack}
        options={{ tabBarBadge: unreadMessageTotal }}
        listeners={{ tabPress }}
      />
      <Tab.Screen name={ROUTE_NAME.TAB_PROFILE} component={FadeProfileStack} />
    </Tab.Navigator>
  );
}

const mapStateToProps = { unreadMessageTotal: MessageSelectors.selectUnreadTotal };
const mapDispatchToProps = { getConversations: MessageActions.getConversationsRequest };
type Props = BoundProps<typeof mapStateToProps, typeof mapDispatchToProps>;

export const MainTab = connectV2(mapStateToProps, mapDispatchToProps)(Tabs);
