import { POST_TYPE, SHOW_ON_MODE, type ACCESS_TYPE } from '@/Config/posts';

import type { ModalShareProps } from './types';

type Entry = { content: string; accessType: ACCESS_TYPE };

/** A post that shares another is never shared itself, but what it shares; nothing when that is gone. */
export const getShareInput = (dataPost: ModalShareProps['dataPost'], { content, accessType }: Entry) => {
  const { postType, sourcePost, postId, creator } = dataPost;
  const isShared = postType === POST_TYPE.SHARED;
  const sharedId = isShared ? sourcePost?.id : postId;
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
