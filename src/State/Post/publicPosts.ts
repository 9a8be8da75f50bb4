import { ACCESS_TYPE } from '@/Config/posts';

import type { PostRecord } from './formatters';
import type { PostState } from './state';

type Post = Omit<PostRecord, 'sourcePost'>;

const isPublic = (record?: { accessType?: string | null }) => record?.accessType === ACCESS_TYPE.PUBLIC;

const withoutMarks = ({ creator, tagPost, plan, planData, ...post }: Post) => ({
  ...post,
  creator: { ...creator, username: undefined },
  tagPost: {
    user: tagPost.user.map((user) => ({ ...user, username: undefined, followStatus: undefined })),
  },
  plan: isPublic(plan) ? plan : undefined,
  planData: isPublic(planData) ? planData : undefined,
  liked: false,
  likes: [],
  bookmarked: false,
});

/** The posts that everybody sees, without what was true only for the user who left, or told only to them. */
export const keepPublicPosts = ({ postJson }: PostState): Partial<PostState> => ({
  postJson: Object.fromEntries(
    Object.values(postJson)
      .filter(isPublic)
      .map(({ sourcePost, ...post }) => [
        post.id,
        { ...withoutMarks(post), sourcePost: isPublic(sourcePost) ? withoutMarks(sourcePost!) : undefined },
      ]),
  ),
});
