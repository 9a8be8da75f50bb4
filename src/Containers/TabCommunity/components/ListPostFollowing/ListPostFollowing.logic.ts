/*
 * Pages through the followed posts by time: later requests carry the createdAt of the last post
 * shown, as long as totalNext is above zero.
 */
import { usePages } from '@/HOOK/usePages';

import type { Props } from '.';

export const useListCommunityLogic = ({ postList, totalNext, currentUserId, getPostList }: Props) =>
  usePages(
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
    [currentUserId],
  );
