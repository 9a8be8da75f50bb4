/*
 * Draws one feed of posts beneath the floating bars of the community tab. The pages supply the
 * rows, and each row is drawn from its post id alone. Scrolling goes to the toggle hook, which
 * works on the shared value that the tab's header follows. Two kinds of focus come together here:
 * isFocused tells whether this feed is the open tab, useIsFocused whether the whole screen is in
 * front. An empty view as high as the bars heads the list, so that the first post starts below
 * them.
 */
import { useIsFocused, useScrollToTop } from '@react-navigation/native';
import type { FlashListRef, ListRenderItemInfo } from '@shopify/flash-list';
import { useEffect, useImperativeHandle, useRef, type ReactElement } from 'react';
import { View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';

import { EmptyState } from '@/Components/EmptyState';
import { EMPTY_STATE_TYPE } from '@/Components/EmptyState/kinds';
import {
  KivListSupportPlayVideo,
  type KivListSupportPlayVideoProps,
} from '@/Components/KivListSupportPlayVideo';
import { LoadingPost } from '@/Components/LoadingPost';
import { PostDetailItem } from '@/Components/PostDetailItem';
import type { Pages } from '@/HOOK/usePages';
import { useScrollToggleTabBarBottom } from '@/HOOK/useScrollToggleTabBarBottom';
import type { FeedEntry } from '@/State/Community';

import { COMMUNITY_HEADER_HEIGHT } from '@/Containers/TabCommunity/TabCommunity.styles';
import { useStyles } from './styles';

/** What the tab tells each of its feeds. */
export type FeedProps = { isFocused: boolean; showHeaderShareValue: SharedValue<boolean> };

type Props = FeedProps & {
  pages: Pages<FeedEntry>;
  /** Stands above the first post. */
  Head?: ReactElement | null;
};

type RenderPost = KivListSupportPlayVideoProps<FeedEntry>['renderItem'];
/**
 * Defined outside the component, so it is the same function at each render and gives the list no
 * cause to draw its rows again. The videoRef comes from the list and is passed on to the post.
 */
const renderPost: RenderPost = ({ item }: ListRenderItemInfo<FeedEntry>, videoRef) => (
  <PostDetailItem postId={item.id} videoRef={videoRef} />
);
const keyExtractor = ({ id }: FeedEntry) => String(id);

export const FeedList = ({ pages, Head, isFocused, showHeaderShareValue }: Props) => {
  const { styles } = useStyles();
  // Scrolling depends on this and not on isFocused, so a feed beside the open tab can still scroll
  // while the screen is in front.
  const isScreenFocused = useIsFocused();
  const list = useRef<FlashListRef<FeedEntry>>(null);
  const glider = useRef<{ scrollToTop: () => void }>(null);
  // useScrollToTop calls scrollToTop() without arguments. This handle sits between it and the list
  // to ask for an animated scroll, and reads list.current only when called, so it works with
  // whichever list is mounted then.
  useImperativeHandle(glider, () => ({
    scrollToTop: () => list.current?.scrollToTop({ animated: true }),
  }));
  useScrollToTop(glider);
  const { toggleTabBarBottomHandlers } = useScrollToggleTabBarBottom({ showValue: showHeaderShareValue });
  const { ON_SCROLL, ON_SHOW } = toggleTabBarBottomHandlers;
  // It runs on mount too, so a feed that is mounted out of focus also asks for the bars.
  useEffect(() => {
    // The next feed begins with the bars, and only this one can bring back what it has hidden.
    if (!isFocused) ON_SHOW();
  }, [isFocused, ON_SHOW]);

  // Used once below posts already shown, for the page to come, and twice while there are none, to
  // fill more of the screen.
  const outline = (
    <View style={styles.placeholder}>
      <LoadingPost />
    </View>
  );
  return (
    <View style={styles.container}>
      <KivListSupportPlayVideo
        ref={list}
        testID="feed"
        pages={pages}
        renderItem={renderPost}
        keyExtractor={keyExtractor}
        autoPlayVideo
        isSupportPreLoadVideo
        isFocusedOutter={isFocused}
        scrollEnabled={isScreenFocused}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={ON_SCROLL}
        progressViewOffset={COMMUNITY_HEADER_HEIGHT}
        onEndReachedThreshold={0.2}
        ListHeaderComponent={
          <>
            <View style={styles.headerSpace} />
            {Head}
          </>
        }
        LoadingView={
          pages.rows.length > 0 ? (
            outline
          ) : (
            <>
              {outline}
              {outline}
            </>
          )
        }
        ListEmptyComponent={<EmptyState type={EMPTY_STATE_TYPE.DATA_EMPTY} style={styles.empty} />}
        ListFooterComponent={<View style={styles.tabBarSpace} />}
      />
    </View>
  );
};
