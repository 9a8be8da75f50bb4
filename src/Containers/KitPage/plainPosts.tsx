import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { KivImage } from '@/Components/KivImage';
import { KivListSupportPlayVideo } from '@/Components/KivListSupportPlayVideo';
import { KivText } from '@/Components/KivText';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors } from '@/Themes';
import { GET_POSTS_QUERY, type ServerPost } from '@/Services/documents';
import { query } from '@/Services/graphql/requests';

const useStyles = getStylesHook({
  row: { marginTop: 6, backgroundColor: Colors.white },
  text: { margin: 12, lineHeight: 24 },
  picture: { width: '100%', aspectRatio: 1 },
});

/** The posts with a picture and a text each: `npm run measure` compares the feed with them. */
export function PlainPosts() {
  const { styles } = useStyles();
  const [posts, setPosts] = useState<ServerPost[]>([]);
  useEffect(() => {
    void query(GET_POSTS_QUERY, { filter: { limit: 500 } }).then(({ getPosts }) => setPosts(getPosts.data));
  }, []);

  return (
    <KivListSupportPlayVideo
      testID="plain-posts"
      data={posts}
      keyExtractor={({ id }) => String(id)}
      getItemType={() => 'plain'}
      renderItem={({ item: { rawContent, mediaContents, creator } }) => (
        <View style={styles.row}>
          <KivText numberOfLines={3} style={styles.text}>
            {rawContent}
          </KivText>
          <KivImage
            source={mediaContents[0]?.urlBackground ?? creator?.avatar?.urlTiny}
            style={styles.picture}
          />
        </View>
      )}
    />
  );
}
