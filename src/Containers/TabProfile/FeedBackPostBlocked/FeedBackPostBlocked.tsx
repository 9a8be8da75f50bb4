import { useEffect } from 'react';

import { PostCard } from '@/Components/PostCard';
import { useAppDispatch } from '@/HOOK/useAppStore';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import type { ScreenOf } from '@/Navigation/service';
import { PostActions } from '@/State/Post';
import { toId } from '@/Utils/toId';

import { AdminNotice } from '../components/AdminNotice';

type Props = ScreenOf<'NOTIFICATION_FEEDBACK_POST'>;

/** A post of the user was locked; they still see all of it. */
export const FeedBackPostBlocked = withMemo(({ route }: Props) => {
  const dispatch = useAppDispatch();
  const postId = toId(route.params?.postId) ?? 0;
  useEffect(() => {
    if (postId) dispatch(PostActions.getPostById(postId));
  }, [dispatch, postId]);
  return (
    <AdminNotice content={route.params?.reason} date={route.params?.createdAt}>
      <PostCard
        postId={postId}
        showMore={false}
        showReactionAction={false}
        showReactionInfo={false}
        alwaysShowDetail
      />
    </AdminNotice>
  );
});
