import { POST_TYPE, SHOW_ON_MODE } from '@/Config/posts';
import type { PostDraft } from '@/State/PostDraft';

import type { ModalShareProps } from './types';

type Entry = Pick<PostDraft, 'content' | 'accessType'>;

/** A post that shares another is never shared itself, but what it shares; nothing when that is gone. */
export const getSharedId = ({ postType, sourcePost, postId }: ModalShareProps['dataPost']) =>
  postType === POST_TYPE.SHARED ? sourcePost?.id : postId;

export const getShareInput = (dataPost: ModalShareProps['dataPost'], { content, accessType }: Entry) => {
  const { postType, creator } = dataPost;
  const isShared = postType === POST_TYPE.SHARED;
  const sharedId = getSharedId(dataPost);
  if (!sharedId) return undefined;
  return {
    content,
    accessType,
    postId: sharedId,
    ...(!isShared && { creatorId: creator.id }),
    showOnMode: SHOW_ON_MODE.PROFILE,
    tagPostRequest: { userIds: [] },
  };
};
