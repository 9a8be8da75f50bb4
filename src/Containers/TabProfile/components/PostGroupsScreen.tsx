import { View } from 'react-native';

import { Header } from '@/Components/Header';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { Colors } from '@/Themes';

import { ListPostsDetail, type ListPostsDetailProps } from './ListPostsDetail';

const useStyles = getStylesHook({ screen: { flex: 1, backgroundColor: Colors.white } });

/** A month or a country of the user's posts. */
export const PostGroupsScreen = withMemo(({ title, ...list }: ListPostsDetailProps & { title: string }) => {
  const { styles } = useStyles();
  return (
    <View style={styles.screen}>
      <Header title={title} />
      <ListPostsDetail {...list} />
    </View>
  );
});
