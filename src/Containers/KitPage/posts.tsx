/*
 * Loads posts, keeps one for each distinct look and shows them in full in a list. The hook does
 * the loading: it puts the chosen posts into the store and then returns their ids, which the list
 * hands to PostDetailItem one by one. Other screens can use the hook by itself, and each mount
 * sends its own query.
 */
import { useEffect, useState } from 'react';

import { KivFlashList } from '@/Components/KivFlashList';
import { PostDetailItem } from '@/Components/PostDetailItem';
import { useAppDispatch } from '@/HOOK/useAppStore';
import { useColors } from '@/HOOK/useColors';
import { GET_POSTS_QUERY, type ServerPost } from '@/Services/documents';
import { query } from '@/Services/graphql/requests';
import { PostActions } from '@/State/Post';
import { mapV2 } from '@/Utils/lists';

/** Two posts of one look have the same kind, number of media and background. */
const lookOf = ({ postType, mediaContents, backgroundPost, sourcePost }: ServerPost) =>
  [postType, mediaContents?.length, !!backgroundPost?.url, sourcePost?.postType].join();

/**
 * Appended to the ids but not imported into the store, so a card for it has no post to show.
 */
const GONE = { id: 0 };

/** One post of each look that those of the services have, and one that is gone. */
export const useSamplePosts = () => {
  const dispatch = useAppDispatch();
  const [ids, setIds] = useState<{ id: number }[]>([]);

  useEffect(() => {
    void query(GET_POSTS_QUERY, { filter: { limit: 300 } }).then(({ getPosts }) => {
      // The Map holds one post per look. A later post replaces an earlier one but keeps its place:
      // looks A, B, A for posts 1, 2, 3 leave posts 3 and 2. In the key a missing value becomes an
      // empty string, so a post without a media list differs from one with zero media.
      const posts = [...new Map(mapV2(getPosts.data, (post) => [lookOf(post), post])).values()];
      // Must come before setIds, so that the posts are in the store when the cards for their ids
      // are drawn.
      for (const data of posts) dispatch(PostActions.importItemPostJson({ data }));
      // With no posts in the answer, the list still holds the gone one.
      setIds([...posts.map(({ id }) => ({ id })), GONE]);
    });
  }, [dispatch]);
  return ids;
};

export function Posts() {
  const dynamicColors = useColors();
  const ids = useSamplePosts();
  return (
    <KivFlashList
      testID="posts"
      style={{ backgroundColor: dynamicColors.black005 }}
      data={ids}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <PostDetailItem postId={item.id} />}
    />
  );
}
