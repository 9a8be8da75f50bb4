import { useEffect, useState } from 'react';

import { isClosed } from '@/Components/PostCover/isClosed';
import { useHasInternet } from '@/HOOK/useHasInternet';
import { push, ROUTE_NAME } from '@/Navigation/service';

import type { MessagePostViewProps } from '.';

export const useMessagePostLogic = (props: MessagePostViewProps) => {
  const { postId, post, isAnswered, hasFailed, getPostById } = props;
  const isOffline = useHasInternet() === false;
  const [askedFor] = useState(() => new Set<number>());

  // Each time the card appears: its writer may have closed or deleted the post since. And when a lost line is back.
  useEffect(() => {
    if (isOffline) return;
    askedFor.add(postId);
    getPostById(postId);
  }, [isOffline, postId, getPostById, askedFor]);

  const isGone = isAnswered && !hasFailed && askedFor.has(postId);
  return {
    /** A post that shares another one is shown by that. */
    shownPost: post?.sourcePost ?? post,
    isHidden: post ? isClosed(post) : isGone,
    open: () => push(ROUTE_NAME.POST_DETAIL, { id: postId }),
  };
};
