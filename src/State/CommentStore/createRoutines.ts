import type { ApolloClient } from '@apollo/client';
import { put, select } from 'redux-saga/effects';

import { FILTER_ORDER, PAGE_LIMIT } from '@/Config/paging';
import {
  CREATE_CHILD_COMMENT_MUTATION,
  CREATE_COMMENT_MUTATION,
  GET_CHILD_COMMENT_LIST_QUERY,
  GET_COMMENT_LIST_QUERY,
} from '@/Services/documents';
import { mutate, query } from '@/Services/graphql/requests';
import { getCurrentUserId } from '@/Utils/currentUser';
import { playBurstBubblesSound } from '@/Utils/sounds';

import { toFailedStatus } from '../failedComment';
import { routine, wait } from '../routine';
import { uploadIds } from '../uploadFiles';
import { getNewestId, isSameText, makeWriter } from '../writeOnce';
import {
  CommentStoreActions as A,
  type CommentPlace,
  type CreateChildComment,
  type CreateComment,
  type NewComment,
} from './actions';
import { heldComment, sendEdit } from './editRoutines';
import { handleChildCommentListFromServer, handleCommentListFromServer } from './formatters';
import { readNewerComments, readNewerReplies } from './newerOnes';
import type { CommentRecord } from './records';
import type { CommentState } from './state';

type Store = { commentStore: CommentState };
type Sent = Pick<CommentRecord, 'id' | 'imageId'>;

const writeComment = makeWriter<Sent, CommentRecord>();
const writeReply = makeWriter<Sent, CommentRecord>();
const newest = { limit: PAGE_LIMIT.MAX, order: [FILTER_ORDER.NEWEST] };

/** How an attempt at a comment is known again, and the comment that it has written. */
const describe = ({ previewData, content, stickerId, media }: NewComment) => ({
  subject: [previewData.id, media?.uri],
  isSame: (found: CommentRecord) =>
    found.creatorId === getCurrentUserId() &&
    isSameText(found.content, content) &&
    found.stickerId === stickerId &&
    !found.imageId === !media,
});

/** When the user retries a failed edit the comment is there already: a new one would be its double. */
function* repeatEdit(client: ApolloClient, place: CommentPlace, request: NewComment) {
  const held = request.isRetry ? yield* heldComment(place) : undefined;
  if (!held || held.isUnsent) return false;
  yield* sendEdit(client, place, { ...request, imageId: held.imageId });
  return true;
}

export const createComment = routine(
  A.createCommentRequest,
  ({ postId, previewData }: CreateComment, error) =>
    A.createCommentFailure({ postId, tempId: previewData.id, status: toFailedStatus(error) }),
  function* (client, request) {
    const { postId, previewData, content, stickerId, media } = request;
    const tempId = previewData.id;
    if (yield* repeatEdit(client, { postId, id: tempId, commentId: tempId }, request))
      return { commentId: tempId, tempCommentId: tempId };

    const { id, imageId } = yield* writeComment({
      ...describe(request),
      newestId: yield select(({ commentStore }: Store) => getNewestId(commentStore.commentListJson)),
      *read() {
        const filter = { ...newest, where: { postId } };
        const { getComments: page } = yield* wait(query(GET_COMMENT_LIST_QUERY, { filter }, client));
        return handleCommentListFromServer(page.data).commentList;
      },
      *write() {
        const [mediaContentId] = yield* wait(uploadIds(media && [media]));
        const input = { postId, content, stickerId, mediaContentId };
        const answer = yield* wait(mutate(CREATE_COMMENT_MUTATION, { input }, client));
        return { id: answer.createComment.id, imageId: mediaContentId };
      },
    });
    yield put(A.createCommentSuccess({ postId, id, tempId, imageId }));
    yield* readNewerComments(postId);
    playBurstBubblesSound();
    return { commentId: id, tempCommentId: tempId };
  },
);

export const createChildComment = routine(
  A.createChildCommentRequest,
  ({ postId, commentId, previewData }: CreateChildComment, error) =>
    A.createChildCommentFailure({
      postId,
      commentId,
      tempId: previewData.id,
      status: toFailedStatus(error),
    }),
  function* (client, request) {
    const { postId, commentId, previewData, content, stickerId, media } = request;
    const tempId = previewData.id;
    if (yield* repeatEdit(client, { postId, id: tempId, commentId }, request))
      return { childCommentId: tempId, tempChildCommentId: tempId };

    const answered = yield* heldComment({ postId, id: commentId, commentId });
    if (!commentId || answered?.isUnsent) throw new Error('The server does not have the comment to answer');
    const { id, imageId } = yield* writeReply({
      ...describe(request),
      newestId: yield select(({ commentStore }: Store) => getNewestId(commentStore.childCommentListJson)),
      *read() {
        const filter = { ...newest, where: { commentId } };
        const { getChildComments: page } = yield* wait(
          query(GET_CHILD_COMMENT_LIST_QUERY, { filter }, client),
        );
        return handleChildCommentListFromServer(page.data, commentId).childCommentList;
      },
      *write() {
        const [mediaContentId] = yield* wait(uploadIds(media && [media]));
        const input = { content, commentId, stickerId, mediaContentId };
        const answer = yield* wait(mutate(CREATE_CHILD_COMMENT_MUTATION, { input }, client));
        return { id: answer.createChildComment.id, imageId: mediaContentId };
      },
    });
    yield put(A.createChildCommentSuccess({ postId, commentId, id, tempId, imageId }));
    yield* readNewerReplies(commentId);
    playBurstBubblesSound();
    return { childCommentId: id, tempChildCommentId: tempId };
  },
);
