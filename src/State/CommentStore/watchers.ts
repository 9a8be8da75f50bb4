import { put, select, take } from 'redux-saga/effects';

import { BlockActions } from '../Block/actions';
import { PostActions } from '../Post/actions';
import type { Steps } from '../routine';
import { CommentStoreActions as A } from './actions';
import { isBy, type CommentState } from './state';

const selectPostsWith =
  (userId: number) =>
  ({ commentStore: { commentListJson, childCommentListJson } }: { commentStore: CommentState }) =>
    Object.entries(commentListJson)
      .filter(([, comments]) =>
        comments.some(
          (comment) => isBy(userId)(comment) || childCommentListJson[comment.id]?.some(isBy(userId)),
        ),
      )
      .map(([postId]) => Number(postId));

/** What somebody who is blocked has written leaves all posts, and their numbers. */
export function* leaveOutBlocked(): Steps<void> {
  while (true) {
    const { payload }: ReturnType<typeof BlockActions.blockUserSuccess> = yield take(
      BlockActions.blockUserSuccess,
    );
    if (payload.useUnblockAPI) continue;
    const userId = Number(payload.targetUserId);
    const postIds: number[] = yield select(selectPostsWith(userId));
    yield put(A.removeCommentsOf(userId));
    for (const id of postIds) yield put(PostActions.getPostById(id));
  }
}
