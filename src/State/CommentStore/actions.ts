import { createAction } from '@reduxjs/toolkit';

import type { MediaItem } from '@/Utils/mediaItem';

import type { FailedStatus } from '../failedComment';
import type { Callback } from '../routine';
import type { CommentCount, CommentDraft, CommentRecord } from './records';

/** `previewData` is shown at once, under a temporary id. */
export type NewComment = {
  postId: number;
  previewData: CommentRecord;
  content?: string | null;
  stickerId?: number;
  media?: MediaItem;
  isRetry?: boolean;
};
export type CreateComment = NewComment & Callback<{ commentId: number; tempCommentId: number }>;
export type CreateChildComment = NewComment & { commentId: number } & Callback<{
    childCommentId: number;
    tempChildCommentId: number;
  }>;

/** `imageId` is the image that stays, `media` a new one. */
export type UpdateComment = {
  postId: number;
  previewData: CommentRecord;
  content?: string | null;
  stickerId?: number | null;
  imageId?: number | null;
  media?: MediaItem;
};
export type UpdateChildComment = UpdateComment & { commentId: number };

type Direction = { refresh?: boolean; isLoadNext?: boolean; isLoadPrev?: boolean };
type CommentPageRequest = Direction & {
  postId: number;
  createdAtGt?: string;
  createdAtLt?: string;
  idLte?: number;
  idGte?: number;
  childCommentIdLte?: number;
} & Callback;
type CommentPage = {
  refresh?: boolean;
  isLoadPrev?: boolean;
  postId: number;
  data: CommentRecord[];
  childCommentJson: Record<number, CommentRecord[]>;
  childCommentCountJson: Record<number, CommentCount>;
  commentPrevCount?: number;
  commentNextCount?: number;
  childCommentPrevCount?: number;
  childCommentNextCount?: number;
  /** The comment that the page was asked for. */
  commentId?: number;
};

type ChildCommentPageRequest = Omit<Direction, 'refresh'> & {
  commentId: number;
  createdAtGt?: string;
  createdAtLt?: string;
} & Callback;
type ChildCommentPage = Omit<Direction, 'refresh'> & {
  commentId: number;
  data: CommentRecord[];
  childCommentPrevCount?: number;
  childCommentNextCount?: number;
};

/** `commentId` is the entry's own `commentId`. */
export type CommentPlace = { postId: number; id: number; commentId: number };
/** `found` is the comment as the service has it, where it had been taken for failed. */
type Sent = { postId: number; id: number; tempId: number; imageId?: number; found?: CommentRecord };
type Unsent = { postId: number; tempId: number; status: FailedStatus };
type Updated = { postId: number; id: number; imageId?: number | null };
type InComment = { commentId: number };

const on = <Payload = void>(name: string) => createAction<Payload>(`CommentStore/${name}`);

export const CommentStoreActions = {
  createCommentRequest: on<CreateComment>('createCommentRequest'),
  createCommentSuccess: on<Sent>('createCommentSuccess'),
  createCommentFailure: on<Unsent>('createCommentFailure'),

  createChildCommentRequest: on<CreateChildComment>('createChildCommentRequest'),
  createChildCommentSuccess: on<Sent & InComment>('createChildCommentSuccess'),
  createChildCommentFailure: on<Unsent & InComment>('createChildCommentFailure'),

  getCommentRequest: on<CommentPageRequest>('getCommentRequest'),
  getCommentSuccess: on<CommentPage>('getCommentSuccess'),
  getCommentFailure: on<{ postId: number }>('getCommentFailure'),

  getChildCommentRequest: on<ChildCommentPageRequest>('getChildCommentRequest'),
  getChildCommentSuccess: on<ChildCommentPage>('getChildCommentSuccess'),
  getChildCommentFailure: on<InComment>('getChildCommentFailure'),

  /** Reads the reactions on one comment or reply anew. */
  renewCommentRequest: on<CommentPlace & Callback>('renewCommentRequest'),
  renewCommentSuccess: on<CommentPlace & { comment: CommentRecord }>('renewCommentSuccess'),

  deleteCommentRequest: on<CommentPlace & Callback>('deleteCommentRequest'),
  /** `replies` is how many went with it. */
  deleteCommentSuccess: on<CommentPlace & { replies?: number }>('deleteCommentSuccess'),
  deleteCommentFailure: on('deleteCommentFailure'),
  /** Ends the deletion of a comment that the server never had. */
  removeUnsentComment: on<CommentPlace>('removeUnsentComment'),
  /** Takes the id of somebody who is blocked. */
  removeCommentsOf: on<number>('removeCommentsOf'),

  updateCommentRequest: on<UpdateComment>('updateCommentRequest'),
  updateCommentSuccess: on<Updated>('updateCommentSuccess'),
  updateCommentFailure: on<Omit<Updated, 'imageId'> & { status: FailedStatus }>('updateCommentFailure'),

  updateChildCommentRequest: on<UpdateChildComment>('updateChildCommentRequest'),
  updateChildCommentSuccess: on<Updated & InComment>('updateChildCommentSuccess'),
  updateChildCommentFailure: on<Omit<Updated, 'imageId'> & InComment & { status: FailedStatus }>(
    'updateChildCommentFailure',
  ),

  /** Keeps what was typed when the post is left; without a draft there is none any more. */
  keepDraft: on<{ postId: number; draft?: CommentDraft }>('keepDraft'),
};
