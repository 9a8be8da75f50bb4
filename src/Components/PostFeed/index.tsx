/*
 * Draws feed entries as post cards in a list that can play video. An entry gives only its id; the
 * card reads the post itself from the store. The list passes a video ref through to each card it
 * renders, and scrolls only while its screen has the focus.
 */
import { useIsFocused } from '@react-navigation/native';
import type { ListRenderItemInfo } from '@shopify/flash-list';
import { View } from 'react-native';

import { EmptyState } from '@/Components/EmptyState';
import { EMPTY_STATE_TYPE } from '@/Components/EmptyState/kinds';
import {
  KivListSupportPlayVideo,
  type KivListSupportPlayVideoProps,
} from '@/Components/KivListSupportPlayVideo';
import { LoadingPost } from '@/Components/LoadingPost';
import { PostDetailItem } from '@/Components/PostDetailItem';
import { getStylesHook } from '@/HOOK/getStylesHook';
import type { Pages } from '@/HOOK/usePages';
import type { FeedEntry } from '@/State/Community';
import { Colors, Metrics } from '@/Themes';

const useStyles = getStylesHook(() => ({
  outline: { marginTop: 6, backgroundColor: Colors.white },
  empty: { marginTop: 150 },
  tabBarSpace: { _height: Metrics.bottomTabBarHeight },
}));

type ListProps = KivListSupportPlayVideoProps<FeedEntry>;
export type PostFeedProps = Omit<ListProps, 'renderItem' | 'data'> & { pages: Pages<FeedEntry> };

/**
 * Kept outside the component, like the key extractor, so that the list gets the same function on
 * each render.
 */
const renderPost: ListProps['renderItem'] = ({ item }: ListRenderItemInfo<FeedEntry>, videoRef) => (
  <PostDetailItem postId={item.id} videoRef={videoRef} />
);
const keyExtractor = ({ id }: FeedEntry) => String(id);

/** Whole posts on a page of a tab, one below the other; the video in view plays. */
export const PostFeed = (props: PostFeedProps) => {
  const { styles } = useStyles();
  const isFocused = useIsFocused();
  // The loading view shows this twice while the feed has no rows, and once when rows are already
  // there.
  const outline = (
    <View style={styles.outline}>
      <LoadingPost />
    </View>
  );
  // The caller's props are spread last, so they win over the defaults set here, such as the
  // threshold of 0.2 or the empty state.
  return (
    <KivListSupportPlayVideo
      renderItem={renderPost}
      keyExtractor={keyExtractor}
      autoPlayVideo
      isSupportPreLoadVideo
      scrollEnabled={isFocused}
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={16}
      onEndReachedThreshold={0.2}
      LoadingView={
        <>
          {outline}
          {props.pages.rows.length === 0 && outline}
        </>
      }
      ListEmptyComponent={<EmptyState type={EMPTY_STATE_TYPE.DATA_EMPTY} style={styles.empty} />}
      ListFooterComponent={<View style={styles.tabBarSpace} />}
      {...props}
    />
  );
};
