/*
 * Fetches up to 500 community posts once and draws them with plain views, texts and pictures, as a
 * yardstick for the real feed. The answer goes straight from the query into local state and from
 * there to the list, without the post store. Each row is built inline from one server post: its
 * writer, text, pictures, reactions and a line of buttons that do nothing. The work per row has to
 * stay this small, or the comparison loses its meaning.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { KivIcon } from '@/Components/KivIcon';
import { KivImage } from '@/Components/KivImage';
import { KivListSupportPlayVideo } from '@/Components/KivListSupportPlayVideo';
import { KivText } from '@/Components/KivText';
import { MAX_PORTRAIT_RATIO_SHOW } from '@/Config/mediaRatios';
import { POST_TYPE } from '@/Config/posts';
import { REACTION_JSON } from '@/Constants/reactions';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { formatMedia, formatReactions } from '@/State/Post';
import { Colors } from '@/Themes';
import { GET_POST_COMMUNITY_QUERY, type ServerPost } from '@/Services/documents';
import { query } from '@/Services/graphql/requests';

const useStyles = getStylesHook({
  row: { marginTop: 6, paddingBottom: 12, backgroundColor: Colors.white },
  line: { flexDirection: 'row', alignItems: 'center', margin: 12, columnGap: 8 },
  avatar: { width: 44, height: 44, borderRadius: 22 },
  face: { width: 20, height: 20 },
  text: { margin: 12, lineHeight: 24 },
  pictures: { flexDirection: 'row', columnGap: 2 },
  picture: { flex: 1 },
  // As wide as the buttons of a post.
  button: { flexDirection: 'row', alignItems: 'center', width: 84, columnGap: 8 },
});

/**
 * Limits how many pictures are mounted for a post. They share the width of one row equally through
 * flex: 1.
 */
const MOST_PICTURES = 7;
/**
 * The key is both the label drawn and the React key, the value is the icon's name. The buttons
 * appear in the order written here.
 */
const BUTTONS = {
  Like: 'like-outline',
  Comment: 'message-square-outline',
  Share: 'square-forward-outline',
  Save: 'bookmark-outline',
};

/** As high as in the feed: rows of one height would be less work for the list. */
const getHeight = ([first, ...others]: ReturnType<typeof formatMedia>) => {
  // A post without media gets no height style, so its empty picture row takes no space.
  if (!first) return null;
  const { width, height } = first;
  // Only a single picture of known size keeps its own shape. The ratio is width by height, so the
  // lower bound limits how tall a portrait gets: 1600 by 800 gives 2, as long as the bound is not
  // above that, while a ratio under the bound is raised to it. Several pictures, or a width or
  // height that is missing or zero, get the fixed 400.
  return width && height && others.length === 0
    ? { aspectRatio: Math.max(width / height, MAX_PORTRAIT_RATIO_SHOW) }
    : { height: 400 };
};

/**
 * What the posts of the feed show, drawn by the plainest means, without presses, animations and state:
 * `npm run measure` compares the feed with it.
 */
export function PlainPosts() {
  const { styles } = useStyles();
  // Empty until the answer arrives, so the list is first drawn without rows.
  const [posts, setPosts] = useState<ServerPost[]>([]);
  useEffect(() => {
    const filter = { ignorePostIds: [], limit: 500, postType: POST_TYPE.EXPERIENCE };
    // The empty dependency list makes this one request per mount. An answer without data becomes
    // an empty list.
    void query(GET_POST_COMMUNITY_QUERY, { filter }).then(({ getPostCommunity }) =>
      setPosts(getPostCommunity.data ?? []),
    );
  }, []);

  // One item type for all rows tells the list that any row's views can serve another. Pictures are
  // counted twice on purpose of layout: getHeight looks at all media of the post, the row below
  // draws at most MOST_PICTURES of them.
  return (
    <KivListSupportPlayVideo
      testID="plain-posts"
      data={posts}
      keyExtractor={({ id }) => String(id)}
      getItemType={() => 'plain'}
      renderItem={({ item: post }) => (
        <View style={styles.row}>
          <View style={styles.line}>
            <KivImage source={post.creator?.avatar?.urlTiny} style={styles.avatar} />
            <View>
              <KivText>{post.creator?.name}</KivText>
              <KivText>{post.createdAt}</KivText>
            </View>
          </View>
          <KivText numberOfLines={3} style={styles.text}>
            {post.rawContent}
          </KivText>
          <View style={[styles.pictures, getHeight(formatMedia(post.mediaContents))]}>
            {post.mediaContents?.slice(0, MOST_PICTURES).map(({ id, urlBackground, urlBlur }) => (
              <KivImage key={id} source={urlBackground} pictureBlur={urlBlur} style={styles.picture} />
            ))}
          </View>
          <View style={styles.line}>
            {formatReactions(post.statisticReaction).map(({ emoticonType }) => (
              <KivImage key={emoticonType} source={REACTION_JSON[emoticonType]?.source} style={styles.face} />
            ))}
            <KivText>{post.totalLike}</KivText>
          </View>
          <View style={styles.line}>
            {Object.entries(BUTTONS).map(([label, icon]) => (
              <View key={label} style={styles.button}>
                <KivIcon name={icon} size={20} />
                <KivText>{label}</KivText>
              </View>
            ))}
          </View>
        </View>
      )}
    />
  );
}
