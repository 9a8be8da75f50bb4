import { useIsFocused } from '@react-navigation/native';
import { View } from 'react-native';

import { EmptyState } from '@/Components/EmptyState';
import { EMPTY_STATE_TYPE } from '@/Components/EmptyState/kinds';
import { Header } from '@/Components/Header';
import { KivListSupportPlayVideo } from '@/Components/KivListSupportPlayVideo';
import { LoadingPost } from '@/Components/LoadingPost';
import { PostDetailItem } from '@/Components/PostDetailItem';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t, type TextKey } from '@/Locales';

import type { Props } from '.';
import { usePostListLogic } from './PostList.logic';
import { useStyles } from './PostList.styles';

const keyExtractor = ({ id }: { id: number }) => String(id);

/** All posts of a section of the home tab, of a region, or of a user from one post on. */
export const PostList = withMemo((props: Props) => {
  const { styles } = useStyles();
  const isFocused = useIsFocused();
  const { pages } = usePostListLogic(props);
  const outline = (
    <View style={styles.placeholder}>
      <LoadingPost />
    </View>
  );
  return (
    <View style={styles.screen}>
      <Header title={t((props.route.params.title ?? 'common.posts') as TextKey)} />
      <KivListSupportPlayVideo
        testID="posts"
        pages={pages}
        renderItem={({ item }, videoRef) => (
          <PostDetailItem postId={item.id} videoRef={videoRef} containerStyle={styles.post} />
        )}
        keyExtractor={keyExtractor}
        autoPlayVideo
        isSupportPreLoadVideo
        scrollEnabled={isFocused}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onEndReachedThreshold={0.2}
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
});
