import { usePages } from '@/HOOK/usePages';
import { withMemo } from '@/HOOK/wrappers/withMemo';

import type { Props } from '.';
import { FeedList } from '../FeedList';

export const ListPostFollowing = withMemo((props: Props) => {
  const { postList, totalNext, currentUserId, getPostList } = props;
  const pages = usePages(
    {
      rows: postList,
      hasMore: totalNext > 0,
      ask: ({ offset, callback }) =>
        getPostList(
          offset > 0
            ? { createdAtLt: postList.at(-1)?.createdAt, callback }
            : { isRefresh: true, firstPage: true, callback },
        ),
    },
    // Another user follows others.
    [currentUserId],
  );
  return <FeedList {...props} pages={pages} />;
});
