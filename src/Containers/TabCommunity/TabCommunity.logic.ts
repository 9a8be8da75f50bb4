/*
 * Keeps the open tab, the list of tabs and the visibility of the bars for the community screen.
 * The shared value links the parts: it is handed out for the feeds, drives the sliding style, and
 * is set to true at each change of tab, so that a feed is entered with the bars in view.
 */
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { INDEX_TAB_COMMUNITY, TAB_COMMUNITY } from '@/Config/community';
import { EVENT } from '@/Config/events';
import { useHandlers } from '@/HOOK/useHandlers';
import { useMergingState } from '@/HOOK/useMergingState';
import { t } from '@/Locales';
import { push, RequireLoginService, ROUTE_NAME } from '@/Navigation/service';
import { emitEvent } from '@/Utils/eventBus';

import type { Props } from '.';
import { COMMUNITY_HEADER_HEIGHT } from './TabCommunity.styles';

/**
 * The tab for signed-in users has to stay last: leaving it out then shifts no other index.
 */
const getRoutes = (isSignedIn: boolean) => [
  { key: TAB_COMMUNITY.EXPERIENCE_SHARING, title: t('common.exp') },
  { key: TAB_COMMUNITY.PLAN_SHARING, title: t('common.schedule') },
  { key: TAB_COMMUNITY.LOCATION_RATING, title: t('common.rating') },
  ...(isSignedIn ? [{ key: TAB_COMMUNITY.FOLLOW, title: t('profile.follow') }] : []),
];
export type CommunityRoute = ReturnType<typeof getRoutes>[number];

const openSearch = RequireLoginService.lead(() =>
  push(ROUTE_NAME.SEARCH_COMMUNITY, { index: INDEX_TAB_COMMUNITY.SEARCH_USER }),
);

export const useTabCommunityLogic = ({ token }: Props) => {
  const [state, setState] = useMergingState({ index: 0 });
  const showHeaderShareValue = useSharedValue(true);
  const isSignedIn = !!token;
  const routes = getRoutes(isSignedIn);

  // Reading the shared value here makes the style follow it without a render. At 0 the bars are in
  // place; minus their joint height moves them just out of view. Both bars use this one style and
  // so travel together.
  const animatedStyleHeader = useAnimatedStyle(() => ({
    transform: [{ translateY: withTiming(showHeaderShareValue.get() ? 0 : -COMMUNITY_HEADER_HEIGHT) }],
  }));

  const handlers = useHandlers({
    ON_SET_INDEX(index: number) {
      setState({ index });
      showHeaderShareValue.set(true);
      // The payload names the one video that may go on playing: here none.
      emitEvent(EVENT.PLAY_VIDEO, '');
    },
    ON_PRESS_SEARCH: openSearch,
  });

  // Signing out on index 3 leaves three routes; 3 < 3 is false, so 0 is handed out and TabView
  // never gets an index without a route. The stored 3 stays, so signing in again while mounted
  // leads back to it.
  return {
    // The last tab goes with the session.
    state: { index: state.index < routes.length ? state.index : 0 },
    handlers,
    routes,
    showHeaderShareValue,
    animatedStyleHeader,
  };
};
