import { ACCESS_TYPE, POST_TYPE } from '@/Config/posts';
import type { PostRecord } from '@/State/Post';

type Shown = Pick<PostRecord, 'postType' | 'plan'>;

const isPlanClosed = ({ postType, plan }: Shown) =>
  postType === POST_TYPE.SHARE_PLAN && plan?.accessType !== ACCESS_TYPE.PUBLIC;

/** Whether the small cards of a profile hide what a post shows: it is gone, blocked or not for everybody. */
export const isClosed = (post?: PostRecord | null) => {
  if (!post || post.blocked || isPlanClosed(post)) return true;
  if (post.postType !== POST_TYPE.SHARED) return false;
  return !post.sourcePost || post.sourcePost.blocked || isPlanClosed(post.sourcePost);
};
