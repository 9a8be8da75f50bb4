/*
 * Holds the behaviour of the profile screen: loading the profile, the visit counts and the posts,
 * following the scroll, and reacting to tabs and presses. The profile loads first, then the
 * counts; the rows come from the chosen tab and the tabs opened so far. One shared scroll offset
 * drives the cover and the status bar, and it also decides whether a tab change has to move the
 * list.
 */
import { useScrollToTop } from '@react-navigation/native';
import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useImperativeHandle, useRef } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';

import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { useMergingState } from '@/HOOK/useMergingState';
import { useOnReturn } from '@/HOOK/useOnReturn';
import { usePagesLine } from '@/HOOK/usePagesLine';
import { push, ROUTE_NAME } from '@/Navigation/service';
import { Metrics } from '@/Themes';

import type { Props } from '.';
import { useProfilePictures } from '../components/useProfilePictures';
import { useProfileRecord } from '../components/useProfileRecord';
import { getBannerTransform, getStatusBarOpacity } from './banner';
import { TAB, usePostRows, type PostRow } from './usePostRows';

export const useTabProfileLogic = (props: Props) => {
  const { userId, isOwner, isBlocked } = props;
  // opened is indexed by the TAB values, so its order must match them. The cast widens tab from
  // the literal 0, so that the other tabs can be stored.
  const [state, setState] = useMergingState({
    tab: TAB.ALL as number,
    opened: [true, false, false],
    headHeight: 0,
    hasCountsFailed: false,
  });
  const { profile, load, isLoaded } = useProfileRecord(userId);
  // data is declared further down, which works because this runs after the render; a call during
  // the render above that declaration would throw.
  const { askCounts } = useHandlers({
    askCounts: () =>
      data.current.getMyVisitedLocationCounter({
        userId: data.current.userId,
        // Written on success too, so one good answer clears the flag and returning to the screen
        // no longer asks again.
        callback: (error) => setState({ hasCountsFailed: !!error }),
      }),
  });
  usePagesLine(state.hasCountsFailed, askCounts);
  useOnReturn(() => {
    // Meanwhile somebody may have followed the user, or accepted a request.
    load.ON_RETRY();
    if (state.hasCountsFailed) askCounts();
  });
  const { pages, rows } = usePostRows(props, state.tab, state.opened);
  const pictures = useProfilePictures(userId);
  // Handlers and effects read props, pages and state through this ref, not through values caught
  // when they were made.
  const data = useDataToRef({ ...props, pages, state, load });

  const list = useRef<FlashListRef<PostRow>>(null);
  // React Navigation calls scrollToTop on this ref when the active tab is pressed again; the small
  // object turns that into an animated scroll of the list.
  const glider = useRef<{ scrollToTop: () => void }>(null);
  useImperativeHandle(glider, () => ({
    scrollToTop: () => list.current?.scrollToTop({ animated: true }),
  }));
  useScrollToTop(glider);

  // A shared value, not state: scrolling writes it many times a second, and the two styles follow
  // without a render.
  const scrollViewOffsetY = useSharedValue(0);
  const bannerAnimatedStyle = useAnimatedStyle(() => ({
    transform: getBannerTransform(scrollViewOffsetY.get()),
  }));
  // The opacity is 0 up to BANNER_HEIGHT, 0.5 at 10 beyond it and 1 from 20 beyond.
  const statusBarAnimatedStyle = useAnimatedStyle(() => ({
    opacity: getStatusBarOpacity(scrollViewOffsetY.get()),
  }));

  useEffect(() => {
    // The counts are asked for after the profile, which people wait for.
    if (isLoaded) askCounts();
  }, [userId, isLoaded, askCounts]);
  // Starts with the current value, so opening the profile doesn't count as an unblocking.
  const wasBlocked = useRef(isBlocked);
  useEffect(() => {
    // The stored profile dates from before the block.
    if (wasBlocked.current && !isBlocked) data.current.load.ON_RETRY();
    // Must come after the comparison, or the change from blocked to not blocked would never be
    // seen.
    wasBlocked.current = isBlocked;
  }, [isBlocked, data]);

  const handlers = useHandlers({
    ON_SCROLL: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
      scrollViewOffsetY.set(nativeEvent.contentOffset.y),
    ON_HEAD_LAYOUT: ({ nativeEvent }: LayoutChangeEvent) =>
      setState({ headHeight: nativeEvent.layout.height }),
    ON_CHANGE_TAB(tab: number) {
      // The offset at which the tabs touch the status bar. With the first row at 600 and a status
      // bar of 40 it is 560: from 900 the list jumps to 560, while at 300 the tabs are still in
      // the flow and nothing moves.
      const stuckAt = (list.current?.getFirstItemOffset() ?? 0) - Metrics.statusBarHeight;
      // The new rows begin under the tabs, however far down the user has read in the former ones.
      if (scrollViewOffsetY.get() > stuckAt)
        list.current?.scrollToOffset({ offset: stuckAt, animated: false });
      // Opened tabs stay open: from [true, false, false], choosing tab 2 gives [true, false,
      // true], and going back to 0 keeps that.
      setState({
        tab,
        opened: data.current.state.opened.map((isOpened, index) => isOpened || index === tab),
      });
    },
    ON_REFRESH() {
      data.current.load.ON_RETRY();
      askCounts();
      // Only the chosen tab's posts are refreshed here.
      data.current.pages.ON_REFRESH();
    },
    ON_SELECT_FOLLOWERS: () =>
      push(ROUTE_NAME.PROFILE_FOLLOW, { isFollowing: false, userId: data.current.userId }),
    ON_SELECT_FOLLOWINGS: () =>
      push(ROUTE_NAME.PROFILE_FOLLOW, { isFollowing: true, userId: data.current.userId }),
    ON_PRESS_POST_TIME: (startTime: string) => push(ROUTE_NAME.PROFILE_POST_TIME_DETAIL, { startTime }),
    ON_PRESS_POST_LOCATION: (keyCountry: string) =>
      push(ROUTE_NAME.PROFILE_POST_LOCATION_DETAIL, { keyCountry }),
  });

  // The least height leaves just enough to scroll the tabs to their sticking point: a head of 600,
  // a screen of 800 and a status bar of 40 give 1360, so a list of screen height scrolls to 560 at
  // most. That is the same point ON_CHANGE_TAB works out.
  return {
    list,
    // With few rows the tabs must not leave the top, and the finger that is on them.
    leastHeight: isOwner ? state.headHeight + Metrics.screenHeight - Metrics.statusBarHeight : undefined,
    load,
    isLoaded,
    // The service tells no name for an account that is gone.
    isNotAvailable: isBlocked || load.isGone || (isLoaded && !isOwner && !profile?.name),
    tab: state.tab,
    pages,
    rows,
    pictures,
    bannerAnimatedStyle,
    statusBarAnimatedStyle,
    handlers,
  };
};
