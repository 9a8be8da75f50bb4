import { useAppSelector } from '@/HOOK/useAppStore';
import { PostSelectors } from '@/State/Post';

import { PostDetailItemView } from './PostDetailItem';
import type { PostDetailItemProps } from './types';

export type { PostDetailItemProps } from './types';

/** One post as a card. Lists hand over its id alone: a changed post redraws its own cards. */
export function PostDetailItem(props: PostDetailItemProps) {
  const dataPost = useAppSelector(PostSelectors.selectPostById(props.postId));
  const isDeleting = useAppSelector(PostSelectors.selectIsDeletingPost(props.postId));
  return <PostDetailItemView {...props} dataPost={dataPost} isDeleting={isDeleting} />;
}
