import { useEffect } from 'react';

import { useDataToRef } from '@/HOOK/useDataToRef';
import { usePages } from '@/HOOK/usePages';
import { useSharedRows } from '@/HOOK/useSharedRows';

import type { Props } from '.';

export const usePostListLogic = (props: Props) => {
  const { postList, total, isOwn, userId, getPostList } = props;
  const { rows, isNeeded } = useSharedRows(postList, isOwn);
  const pages = usePages({
    rows,
    hasMore: rows.length < total,
    isNeeded,
    ask: (page) => getPostList(page, userId),
  });

  const data = useDataToRef(props);
  useEffect(
    () => () => {
      // The screen below may have asked for its own posts already.
      // oxlint-disable-next-line react/exhaustive-deps -- what holds when the screen closes
      if (data.current.isOwn) data.current.clearData();
    },
    [data],
  );
  return { pages };
};
