import { useScrollToTop } from '@react-navigation/native';
import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useImperativeHandle, useRef, type ReactElement } from 'react';
import { View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';

import { PostFeed, type PostFeedProps } from '@/Components/PostFeed';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { useScrollToggleTabBarBottom } from '@/HOOK/useScrollToggleTabBarBottom';
import type { FeedEntry } from '@/State/Community';
import { Colors } from '@/Themes';

import { COMMUNITY_HEADER_HEIGHT } from '../TabCommunity.styles';

/** What the tab tells each of its feeds. */
export type FeedProps = { isFocused: boolean; showHeaderShareValue: SharedValue<boolean> };

type Props = FeedProps & {
  pages: PostFeedProps['pages'];
  /** Stands above the first post. */
  Head?: ReactElement | null;
};

const useStyles = getStylesHook({
  container: { flex: 1, backgroundColor: Colors.black005 },
  blank: { backgroundColor: Colors.white },
  headerSpace: { _height: COMMUNITY_HEADER_HEIGHT, backgroundColor: Colors.white },
});

/** A feed under the bars of the tab, which go while the user reads on. */
export const FeedList = ({ pages, Head, isFocused, showHeaderShareValue }: Props) => {
  const { styles } = useStyles();
  const list = useRef<FlashListRef<FeedEntry>>(null);
  const glider = useRef<{ scrollToTop: () => void }>(null);
  useImperativeHandle(glider, () => ({
    scrollToTop: () => list.current?.scrollToTop({ animated: true }),
  }));
  useScrollToTop(glider);
  const { toggleTabBarBottomHandlers } = useScrollToggleTabBarBottom({
    showValue: showHeaderShareValue,
    headRoom: COMMUNITY_HEADER_HEIGHT,
  });
  const { ON_SCROLL, ON_SHOW } = toggleTabBarBottomHandlers;
  useEffect(() => {
    // The next feed begins with the bars, and only this one can bring back what it has hidden.
    if (!isFocused) ON_SHOW();
  }, [isFocused, ON_SHOW]);

  const isBlank = pages.rows.length === 0 && !pages.isLoading;

  return (
    <View style={[styles.container, isBlank && styles.blank]}>
      <PostFeed
        ref={list}
        testID="feed"
        pages={pages}
        isFocusedOutter={isFocused}
        onScroll={ON_SCROLL}
        progressViewOffset={COMMUNITY_HEADER_HEIGHT}
        ListHeaderComponent={
          <>
            <View style={styles.headerSpace} />
            {Head}
          </>
        }
      />
    </View>
  );
};
