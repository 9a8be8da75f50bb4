/*
 * Joins the store's rows to paging: `useSharedRows` settles which rows count and whether they are
 * needed, and `usePages` may ask on while fewer than `total` are there.
 */
import { usePages } from '@/HOOK/usePages';
import { useSharedRows } from '@/HOOK/useSharedRows';

import type { Props } from '.';

export const usePostListLogic = (props: Props) => {
  const { postList, total, isOwn, userId, getPostList, clearData } = props;
  const { rows, isNeeded } = useSharedRows(postList, isOwn, clearData);
  const pages = usePages({
    rows,
    hasMore: rows.length < total,
    isNeeded,
    ask: (page) => getPostList(page, userId),
  });
  return { pages };
};
