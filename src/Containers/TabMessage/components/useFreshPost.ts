import { useEffect, useState } from 'react';

import { useAppDispatch } from '@/HOOK/useAppStore';
import { useHasInternet } from '@/HOOK/useHasInternet';
import { PostActions } from '@/State/Post';

/**
 * Asks for a post each time that it appears: its writer may have closed or deleted it since. And when a lost line is
 * back. Gives the ids that were asked for.
 */
export const useFreshPost = (postId?: number) => {
  const dispatch = useAppDispatch();
  const isOffline = useHasInternet() === false;
  const [askedFor] = useState(() => new Set<number>());
  useEffect(() => {
    if (isOffline || !postId) return;
    askedFor.add(postId);
    dispatch(PostActions.getPostById(postId));
  }, [isOffline, postId, dispatch, askedFor]);
  return askedFor;
};
