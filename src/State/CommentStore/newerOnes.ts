import { put, select } from 'redux-saga/effects';

import { CommentStoreActions as A } from './actions';
import { getNewestTime } from './cursor';
import type { CommentState } from './state';

type Store = { commentStore: CommentState };

/*
 * For after the user's own comment or reply: others may have written before it. A page that is on its way would end
 * without its answer; where the newest ones are not loaded yet, reading on brings them all.
 */
export function* readNewerComments(postId: number) {
  const { commentListJson, ...state }: CommentState = yield select(({ commentStore }: Store) => commentStore);
  if (state.commentLoadingJson[postId] || state.commentCountJson[postId]?.prev) return;
  const createdAtGt = getNewestTime(commentListJson[postId] ?? []);
  yield put(A.getCommentRequest({ postId, isLoadPrev: true, createdAtGt }));
}

export function* readNewerReplies(commentId: number) {
  const { childCommentListJson, ...state }: CommentState = yield select(
    ({ commentStore }: Store) => commentStore,
  );
  const { childCommentLoadingJson: older, childCommentPreviousLoadingJson: newer } = state;
  if (older[commentId] || newer[commentId] || state.childCommentCountJson[commentId]?.prev) return;
  const createdAtGt = getNewestTime(childCommentListJson[commentId] ?? []);
  yield put(A.getChildCommentRequest({ commentId, isLoadPrev: true, createdAtGt }));
}
