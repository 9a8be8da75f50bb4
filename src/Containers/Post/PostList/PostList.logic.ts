import { useEffect } from 'react';

import { useDataToRef } from '@/HOOK/useDataToRef';
import { usePages } from '@/HOOK/usePages';
import { useSharedRows } from '@/HOOK/useSharedRows';

import type { Props } from '.';

export const usePostListLogic = (props: Props) => {
  const { postList, total, isOwn, userId, getPostList, clearData } = props;
  const { rows, isNeeded } = useSharedRows(postList, isOwn);
  const pages = usePages({
    rows,
    hasMore: rows.length < total,
    isNeeded,
    ask: (page) => getPostList(page, userId),
  });

  const latest = useDataToRef(clearData);
  // oxlint-disable-next-line react/exhaustive-deps -- once, when the screen closes
  useEffect(() => () => latest.current(), []);
  return { pages };
};
