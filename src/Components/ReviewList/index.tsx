/*
 * Draws the loaded reviews one below the other in a plain view, with a thin line between
 * neighbours. Each item gets only the id of its review. With no rows, `PagesEmpty` receives the
 * pages together with the loading and the empty view; `PagesFoot` follows in either case.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { LoadingPost } from '@/Components/LoadingPost';
import { EmptyState } from '@/Components/EmptyState';
import { PostReviewItem } from '@/Components/lazyOnes';
import { PagesEmpty } from '@/Components/PagedList/PagesEmpty';
import { PagesFoot } from '@/Components/PagedList/PagesFoot';
import { getStylesHook } from '@/HOOK/getStylesHook';
import type { Pages } from '@/HOOK/usePages';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Colors, Images } from '@/Themes';

type ReviewListProps = {
  /** Of `usePages`. The list does not scroll by itself: the screen calls `ON_LOAD_MORE` near its own end. */
  pages: Pages<{ id: number }>;
  containerStyle?: StyleProp<ViewStyle>;
};

/**
 * Drawn above each row but the first, so three reviews have two lines and none at the outer edges.
 */
const useStyles = getStylesHook({
  line: {
    height: 1,
    marginHorizontal: 12,
    backgroundColor: Colors.placeholder,
    dark: { backgroundColor: Colors.tundora },
  },
});

/**
 * A function, so that the text is looked up when this is drawn and not when the module loads.
 */
const empty = () => <EmptyState image={Images.goSorry} text={t('review.empty')} />;
const loading = <LoadingPost />;

/** What people say of a place, within a screen that shows more. */
export const ReviewList = withMemo(({ pages, containerStyle }: ReviewListProps) => {
  const { styles } = useStyles();
  return (
    <View style={containerStyle}>
      {pages.rows.map(({ id }, index) => (
        <View key={id}>
          {index > 0 && <View style={styles.line} />}
          <PostReviewItem postId={id} />
        </View>
      ))}
      {pages.rows.length === 0 && <PagesEmpty pages={pages} LoadingView={loading} Part={empty} />}
      <PagesFoot pages={pages} LoadingView={loading} />
    </View>
  );
});
