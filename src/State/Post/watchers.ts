import { put, select, take } from 'redux-saga/effects';

import { BlockActions } from '../Block/actions';
import { CommentStoreActions } from '../CommentStore/actions';
import { ProfileActions } from '../Profile/actions';
import { ProfileSelectors } from '../Profile/selectors';
import type { Steps } from '../routine';
import { PostActions as A } from './actions';
import type { PostRecord } from './formatters';
import type { PostJson, PostState } from './state';

const selectPosts = ({ post }: { post: PostState }) => post.postJson;

/** The posts of somebody who is blocked leave all lists. */
export function* leaveOutBlocked(): Steps<void> {
  while (true) {
    const { payload }: ReturnType<typeof BlockActions.blockUserSuccess> = yield take(
      BlockActions.blockUserSuccess,
    );
    if (payload.useUnblockAPI) continue;
    const posts: PostJson = yield select(selectPosts);
    for (const { id: postId, postType, creator } of Object.values(posts))
      if (creator.id === Number(payload.targetUserId)) yield put(A.deletePostSuccess({ postId, postType }));
  }
}

const COUNTED = [
  CommentStoreActions.createCommentSuccess,
  CommentStoreActions.createChildCommentSuccess,
  CommentStoreActions.deleteCommentSuccess,
  A.createSharePostSuccess,
];

/**
 * What the user adds or deletes is counted at once. Others do so too, and an answer that came meanwhile may have
 * counted it already: only the service knows the number.
 */
export function* renewCounts(): Steps<void> {
  while (true) {
    const { payload }: { payload: { postId: number } } = yield take(COUNTED);
    yield put(A.getPostById(payload.postId));
  }
}

/** Posts that the user wrote, or is tagged in, follow a change of their name and picture. */
export function* renewWriter(): Steps<void> {
  while (true) {
    const { payload }: ReturnType<typeof ProfileActions.updateProfileSuccess> = yield take(
      ProfileActions.updateProfileSuccess,
    );
    const { name } = payload.data;
    const avatar = (payload.data.avatar as { urlOptimize?: string } | undefined)?.urlOptimize;
    if (!name && !avatar) continue;
    const userId: number = yield select(ProfileSelectors.selectCurrentUserId);
    const posts: PostJson = yield select(selectPosts);
    const renewUser = <User extends { id?: number | null }>(user: User): User =>
      user.id === userId ? { ...user, ...(name && { name }), ...(avatar && { avatar }) } : user;
    const renew = <Post extends Pick<PostRecord, 'creator' | 'tagPost'>>(post: Post): Post => ({
      ...post,
      creator: renewUser(post.creator),
      tagPost: { user: post.tagPost.user.map(renewUser) },
    });
    const data = Object.fromEntries(
      Object.values(posts).map(({ sourcePost, ...post }) => [
        post.id,
        { ...renew(post), sourcePost: sourcePost && renew(sourcePost) },
      ]),
    );
    yield put(A.importDataPostJson({ data }));
  }
}
