import { useIsFocused, useScrollToTop } from '@react-navigation/native';
import type { FlashListRef, ListRenderItemInfo } from '@shopify/flash-list';
import { useEffect, useImperativeHandle, useRef, type ReactElement } from 'react';
import { View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';

import {
  KivListSupportPlayVideo,
  type KivListSupportPlayVideoProps,
} from '@/Components/KivListSupportPlayVideo';
import { PostDetailItem } from '@/Components/PostDetailItem';
import { useScrollToggleTabBarBottom } from '@/HOOK/useScrollToggleTabBarBottom';
import type { FeedEntry } from '@/State/Community';

import { COMMUNITY_HEADER_HEIGHT } from '@/Containers/TabCommunity/TabCommunity.styles';
import { FeedEmpty } from './FeedEmpty';
import { FeedFoot } from './FeedFoot';
import { useStyles } from './styles';
import type { useFeedPages } from './useFeedPages';

export { useFeedPages } from './useFeedPages';

/** What the tab tells each of its feeds. */
export type FeedProps = { isFocused: boolean; showHeaderShareValue: SharedValue<boolean> };

type Props = FeedProps &
  ReturnType<typeof useFeedPages> & {
    postList: FeedEntry[];
    loadingPost: boolean;
    /** Stands above the first post. */
    Head?: ReactElement | null;
  };

type RenderPost = KivListSupportPlayVideoProps<FeedEntry>['renderItem'];
const renderPost: RenderPost = ({ item }: ListRenderItemInfo<FeedEntry>, videoRef) => (
  <PostDetailItem postId={item.id} videoRef={videoRef} />
);
const keyExtractor = ({ id }: FeedEntry) => String(id);
/** A new post of the user belongs into view: the list must not stay with the one that was on top. */
const followTop = { disabled: true };

export const FeedList = (props: Props) => {
  const { postList, loadingPost, state, handlers, Head, isFocused, showHeaderShareValue } = props;
  const { styles } = useStyles();
  const isScreenFocused = useIsFocused();
  const list = useRef<FlashListRef<FeedEntry>>(null);
  const glider = useRef<{ scrollToTop: () => void }>(null);
  useImperativeHandle(glider, () => ({
    scrollToTop: () => list.current?.scrollToTop({ animated: true }),
  }));
  useScrollToTop(glider);
  const { toggleTabBarBottomHandlers } = useScrollToggleTabBarBottom({ showValue: showHeaderShareValue });
  const { ON_SCROLL, ON_SHOW } = toggleTabBarBottomHandlers;
  useEffect(() => {
    // The next feed begins with the bars, and only this one can bring back what it has hidden.
    if (!isFocused) ON_SHOW();
  }, [isFocused, ON_SHOW]);

  return (
    <View style={styles.container}>
      <KivListSupportPlayVideo
        ref={list}
        testID="feed"
        data={postList}
        renderItem={renderPost}
        keyExtractor={keyExtractor}
        autoPlayVideo
        isSupportPreLoadVideo
        isFocusedOutter={isFocused}
        maintainVisibleContentPosition={followTop}
        scrollEnabled={isScreenFocused}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={ON_SCROLL}
        refreshing={state.isPulled}
        onRefresh={handlers.ON_PULL}
        progressViewOffset={COMMUNITY_HEADER_HEIGHT}
        onEndReached={handlers.ON_LOAD_MORE}
        onEndReachedThreshold={0.2}
        ListHeaderComponent={
          <>
            <View style={styles.headerSpace} />
            {Head}
          </>
        }
        ListEmptyComponent={
          <FeedEmpty
            isLoading={loadingPost || state.isRefreshing}
            hasFailed={state.hasFailed}
            onRetry={handlers.ON_REFRESH_LIST}
          />
        }
        ListFooterComponent={
          <FeedFoot
            isLoading={loadingPost && !state.isRefreshing}
            hasFailed={state.hasFailed && postList.length > 0}
            onRetry={handlers.ON_LOAD_MORE}
          />
        }
      />
    </View>
  );
};
