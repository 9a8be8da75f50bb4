import { put } from 'redux-saga/effects';

import { FILTER_ORDER } from '@/Config/paging';
import {
  CREATE_CHILD_COMMENT_MUTATION,
  CREATE_COMMENT_MUTATION,
  GET_CHILD_COMMENT_LIST_QUERY,
  GET_COMMENT_LIST_QUERY,
} from '@/Services/documents';
import { mutate, query } from '@/Services/graphql/requests';
import { getCurrentUserId } from '@/Utils/currentUser';

import { wait, type Steps } from '../routine';
import { uploadIds } from '../uploadFiles';
import { isSameText, makeWriter } from '../writeOnce';
import { CommentStoreActions as A, type NewComment } from './actions';
import { handleChildCommentListFromServer, handleCommentListFromServer } from './formatters';
import { readNewerComments, readNewerReplies } from './newerOnes';
import type { CommentRecord } from './records';

type Said = { content?: string | null; stickerId?: number; mediaContentId?: number };
type Sent<Place> = { postId: number; tempId: number; input: Said & Place };
type Answer = Pick<CommentRecord, 'id' | 'imageId'>;

const order = [FILTER_ORDER.NEWEST];

const isSame = (found: CommentRecord, { input }: Sent<object>) =>
  found.creatorId === getCurrentUserId() &&
  isSameText(found.content, input.content) &&
  found.stickerId === input.stickerId &&
  found.imageId === input.mediaContentId;

/** How a comment is known again, and what is sent of it. */
export const toWriting = <Place extends object>(
  { postId, previewData, content, stickerId, media }: NewComment,
  place: Place,
) => ({
  subject: String(previewData.id),
  content: JSON.stringify({ ...place, content, stickerId, picture: media?.uri }),
  *prepare(): Steps<Sent<Place>> {
    const [mediaContentId] = yield* wait(uploadIds(media && [media]));
    return {
      postId,
      tempId: previewData.id,
      input: { ...place, content, stickerId, mediaContentId },
    };
  },
});

const getFound = (comment: Answer | CommentRecord) => ('createdAt' in comment ? comment : undefined);

export const writeComment = makeWriter<Sent<{ postId: number }>, CommentRecord, Answer>({
  name: 'comment',
  *read(client, { postId }, limit) {
    const filter = { limit, where: { postId }, order };
    const { getComments: page } = yield* wait(query(GET_COMMENT_LIST_QUERY, { filter }, client));
    return handleCommentListFromServer(page.data).commentList;
  },
  isSame,
  *write(client, { input }) {
    const { createComment } = yield* wait(mutate(CREATE_COMMENT_MUTATION, { input }, client));
    return { id: createComment.id, imageId: input.mediaContentId };
  },
  *show(comment, { postId, tempId }) {
    const { id, imageId } = comment;
    yield put(A.createCommentSuccess({ postId, id, tempId, imageId, found: getFound(comment) }));
    yield* readNewerComments(postId);
  },
});

export const writeReply = makeWriter<Sent<{ commentId: number }>, CommentRecord, Answer>({
  name: 'reply',
  *read(client, { input: { commentId } }, limit) {
    const filter = { limit, where: { commentId }, order };
    const { getChildComments: page } = yield* wait(query(GET_CHILD_COMMENT_LIST_QUERY, { filter }, client));
    return handleChildCommentListFromServer(page.data, commentId).childCommentList;
  },
  isSame,
  *write(client, { input }) {
    const { createChildComment } = yield* wait(mutate(CREATE_CHILD_COMMENT_MUTATION, { input }, client));
    return { id: createChildComment.id, imageId: input.mediaContentId };
  },
  *show(comment, { postId, tempId, input: { commentId } }) {
    const { id, imageId } = comment;
    const sent = { postId, commentId, id, tempId, imageId };
    yield put(A.createChildCommentSuccess({ ...sent, found: getFound(comment) }));
    yield* readNewerReplies(commentId);
  },
});
