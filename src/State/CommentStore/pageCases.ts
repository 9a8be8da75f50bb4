import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';

import { COMMENT_STATUS } from '@/Config/community';

import { CommentStoreActions as A } from './actions';
import type { CommentCount, CommentRecord } from './records';
import { changeComment, type CommentState } from './state';

/** The server's list, in which what the user is still writing or could not send keeps its place. */
const renew = (held: CommentRecord[] = [], page: CommentRecord[]) => {
  const unsaved = new Map(
    held.filter(({ status }) => status !== COMMENT_STATUS.POSTED).map((comment) => [comment.id, comment]),
  );
  return [...page.map((comment) => unsaved.get(comment.id) ?? comment), ...held.filter((c) => c.isUnsent)];
};

/**
 * Older ones come newest first and stand before the list. Newer ones stand after it, but before what the user has
 * written since: the ids follow the time, also the temporary ones.
 */
const extend = (held: CommentRecord[] = [], page: CommentRecord[], areNewer?: boolean) => {
  const ids = new Set(held.map(({ id }) => id));
  const added = page.filter(({ id }) => !ids.has(id));
  if (!areNewer) return [...added.reverse(), ...held];
  const times = new Map(page.map(({ id, createdAt }) => [id, createdAt]));
  const known = held.map((comment) => {
    const createdAt = comment.isNew && times.get(comment.id);
    return createdAt ? { ...comment, createdAt, isNew: false } : comment;
  });
  return [...known, ...added].sort((one, other) => one.id - other.id);
};

/** Counts that the answer does not tell stay. */
const setCount = (
  counts: Record<number, CommentCount>,
  key: number | undefined,
  prev: number | undefined,
  next: number | undefined,
) => {
  if (key === undefined) return;
  const held = counts[key] ?? { prev: 0, next: 0 };
  counts[key] = { prev: prev ?? held.prev, next: next ?? held.next };
};

/** The pages of comments and replies. */
export const addPageCases = (builder: ActionReducerMapBuilder<CommentState>) =>
  builder
    // A refresh leaves the list until its answer comes: unsent comments and the place on the screen stay.
    .addCase(A.getCommentRequest, (state, { payload: { postId } }) => {
      state.commentLoadingJson[postId] = true;
    })
    .addCase(A.getCommentSuccess, (state, { payload }) => {
      const { postId, refresh, isLoadPrev, data, childCommentJson, childCommentCountJson } = payload;
      const held = state.commentListJson[postId];
      state.commentLoadingJson[postId] = false;
      state.commentListJson[postId] = refresh
        ? renew(held, [...data].reverse())
        : extend(held, data, isLoadPrev);
      for (const [id, replies] of Object.entries(childCommentJson))
        state.childCommentListJson[Number(id)] = renew(state.childCommentListJson[Number(id)], replies);
      Object.assign(state.childCommentCountJson, childCommentCountJson);
      setCount(state.commentCountJson, postId, payload.commentPrevCount, payload.commentNextCount);
      // The replies around the comment that was asked for are counted by the server.
      const { commentId, childCommentPrevCount, childCommentNextCount } = payload;
      setCount(state.childCommentCountJson, commentId, childCommentPrevCount, childCommentNextCount);
    })
    .addCase(A.getCommentFailure, (state, { payload: { postId } }) => {
      state.commentLoadingJson[postId] = false;
    })
    .addCase(A.renewCommentSuccess, (state, { payload: { comment, ...place } }) => {
      const { reacted, emoticonReacted, totalLike, statisticReaction } = comment;
      changeComment(state, place, { reacted, emoticonReacted, totalLike, statisticReaction });
    })

    .addCase(A.getChildCommentRequest, (state, { payload: { commentId, isLoadPrev } }) => {
      if (isLoadPrev) state.childCommentPreviousLoadingJson[commentId] = true;
      else state.childCommentLoadingJson[commentId] = true;
    })
    .addCase(A.getChildCommentSuccess, (state, { payload }) => {
      const { commentId, isLoadNext, data, childCommentPrevCount, childCommentNextCount } = payload;
      const held = state.childCommentListJson[commentId];
      state.childCommentLoadingJson[commentId] = false;
      state.childCommentPreviousLoadingJson[commentId] = false;
      state.childCommentListJson[commentId] = extend(held, data, !isLoadNext);
      setCount(state.childCommentCountJson, commentId, childCommentPrevCount, childCommentNextCount);
    })
    .addCase(A.getChildCommentFailure, (state, { payload: { commentId } }) => {
      state.childCommentLoadingJson[commentId] = false;
      state.childCommentPreviousLoadingJson[commentId] = false;
    });
