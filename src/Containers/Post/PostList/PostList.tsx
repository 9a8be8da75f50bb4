import { View } from 'react-native';

import { Header } from '@/Components/Header';
import { PostFeed } from '@/Components/PostFeed';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Colors } from '@/Themes';

import type { Props } from '.';
import { usePostListLogic } from './PostList.logic';

const useStyles = getStylesHook({ screen: { flex: 1, backgroundColor: Colors.black005 } });

/** All posts of a section of the home tab, of a region, or of a user from one post on. */
export const PostList = withMemo((props: Props) => {
  const { styles } = useStyles();
  const { pages } = usePostListLogic(props);
  return (
    <View style={styles.screen}>
      <Header title={t(props.route.params.title ?? 'common.posts')} />
      <PostFeed testID="posts" pages={pages} />
    </View>
  );
});
