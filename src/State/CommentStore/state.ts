import { COMMENT_STATUS } from '@/Config/community';
import type { EMOTICON_TYPE } from '@/Config/emoticons';

import type { EarlyChanges } from '../earlyChanges';
import type { CommentPlace } from './actions';
import type { CommentCount, CommentDraft, CommentRecord } from './records';

export const initialState = {
  /** The loaded comments of each post, the oldest first. */
  commentListJson: {} as Record<number, CommentRecord[]>,
  commentLoadingJson: {} as Record<number, boolean>,
  /** The comments of each post that are not loaded yet. */
  commentCountJson: {} as Record<number, CommentCount>,

  /** The loaded replies of each comment, the oldest first. */
  childCommentListJson: {} as Record<number, CommentRecord[]>,
  childCommentLoadingJson: {} as Record<number, boolean>,
  childCommentPreviousLoadingJson: {} as Record<number, boolean>,
  childCommentCountJson: {} as Record<number, CommentCount>,

  /** Whether a comment or reply of a post is being sent or changed. */
  createCommentLoading: {} as Record<number, boolean>,
  deleteCommentLoading: false,
  /** The unfinished comment of each post that was left. */
  draftJson: {} as Record<number, CommentDraft | undefined>,
  earlyReactions: {} as EarlyChanges<EMOTICON_TYPE | undefined>,
};
export type CommentState = typeof initialState;

/** Replies stand under their comment, comments under their post. */
const placeOf = (state: CommentState, { postId, id, commentId }: CommentPlace) =>
  id === commentId
    ? { lists: state.commentListJson, key: postId }
    : { lists: state.childCommentListJson, key: commentId };

export const findComment = (state: CommentState, place: CommentPlace): CommentRecord | undefined => {
  const { lists, key } = placeOf(state, place);
  return lists[key]?.find(({ id }) => id === place.id);
};

export const changeComment = (state: CommentState, place: CommentPlace, change: Partial<CommentRecord>) => {
  const comment = findComment(state, place);
  if (comment) Object.assign(comment, change);
};

export const removeComment = (state: CommentState, place: CommentPlace) => {
  const { lists, key } = placeOf(state, place);
  if (lists[key]) lists[key] = lists[key].filter(({ id }) => id !== place.id);
};

/** The server never had it: it can only be sent again or removed here. */
export const addUnsentComment = (state: CommentState, postId: number, comment: CommentRecord) => {
  const { lists, key } = placeOf(state, { ...comment, postId });
  lists[key] = [...(lists[key] ?? []), { ...comment, isUnsent: true }];
};

const getAllOf = ({ commentListJson, childCommentListJson }: CommentState, postId: number) =>
  (commentListJson[postId] ?? []).flatMap((comment) => [
    comment,
    ...(childCommentListJson[comment.id] ?? []),
  ]);

/** Whether something that the user wrote was refused because the post, or what it answers, is gone. */
export const checkHoldsRefused = (state: CommentState, postId: number) =>
  getAllOf(state, postId).some(({ status }) => status === COMMENT_STATUS.GONE);

/** The post is gone: what the user has written there and the service has not taken can only be read by now. */
export const refuseUnsaved = (state: CommentState, postId: number) => {
  for (const comment of getAllOf(state, postId))
    if (comment.status !== COMMENT_STATUS.POSTED) comment.status = COMMENT_STATUS.GONE;
};

/** What was written about a post that is gone cannot be sent any more. */
export const dropPost = (state: CommentState, postId = 0) => {
  for (const { id } of state.commentListJson[postId] ?? []) delete state.childCommentListJson[id];
  delete state.commentListJson[postId];
};

export const isBy =
  (userId: number) =>
  ({ creatorId }: CommentRecord) =>
    creatorId === userId;
