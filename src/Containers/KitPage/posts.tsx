import { useApolloClient } from '@apollo/client/react';
import { useEffect, useState } from 'react';

import { KivFlashList } from '@/Components/KivFlashList';
import { PostDetailItem } from '@/Components/PostDetailItem';
import { useAppDispatch } from '@/HOOK/useAppStore';
import { useColors } from '@/HOOK/useColors';
import type { ServerPost } from '@/Services/documents';
import { GET_POSTS_QUERY } from '@/Services/documents/postLists';
import { PostActions } from '@/State/Post';

/** Two posts of one look have the same kind, number of media and background. */
const lookOf = ({ postType, mediaContents, backgroundPost, sourcePost }: ServerPost) =>
  [postType, mediaContents.length, !!backgroundPost?.url, sourcePost?.postType].join();

/** One card for each look that the posts of the services have. */
export function Posts() {
  const dispatch = useAppDispatch();
  // Not by `@/Services/graphql`: shared with this page, the client would move into what every start loads.
  const client = useApolloClient();
  const dynamicColors = useColors();
  const [ids, setIds] = useState<{ id: number }[]>([]);

  useEffect(() => {
    void client.query({ query: GET_POSTS_QUERY, variables: { filter: { limit: 300 } } }).then(({ data }) => {
      const posts = [...new Map(data!.getPosts.data.map((post) => [lookOf(post), post])).values()];
      for (const data of posts) dispatch(PostActions.importItemPostJson({ data }));
      setIds(posts.map(({ id }) => ({ id })));
    });
  }, [client, dispatch]);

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
