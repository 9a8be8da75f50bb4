import { put } from 'redux-saga/effects';

import { FILTER_ORDER, PAGE_LIMIT } from '@/Config/paging';
import { GET_CHILD_COMMENT_LIST_QUERY, GET_COMMENT_LIST_QUERY } from '@/Services/documents';
import { query } from '@/Services/graphql/requests';

import { routine, wait } from '../routine';
import { CommentStoreActions as A } from './actions';
import { handleChildCommentListFromServer, handleCommentListFromServer } from './formatters';

/** Newer ones are asked for from the last one held onwards, all others from the newest backwards. */
const orderFor = (isLoadPrev?: boolean) => [isLoadPrev ? FILTER_ORDER.OLDEST : FILTER_ORDER.NEWEST];

/** A first page has no time to go on from, and the server does not take an empty one. */
const timeBounds = ({ createdAtGt, createdAtLt }: { createdAtGt?: string; createdAtLt?: string }) => ({
  ...(createdAtGt && { createdAtGt }),
  ...(createdAtLt && { createdAtLt }),
});

export const getComment = routine(
  A.getCommentRequest,
  A.getCommentFailure,
  function* (client, request) {
    const { refresh = false, isLoadNext, isLoadPrev } = request;
    const { postId, idLte, idGte, childCommentIdLte } = request;
    const where = { postId, idLte, idGte, childCommentIdLte, ...timeBounds(request) };
    const filter = { limit: PAGE_LIMIT.MIN, where, order: orderFor(isLoadPrev) };
    const { getComments: page } = yield* wait(query(GET_COMMENT_LIST_QUERY, { filter }, client));
    const { commentList, ...replies } = handleCommentListFromServer(page?.data);
    yield put(
      A.getCommentSuccess({
        refresh,
        postId,
        isLoadPrev,
        data: commentList,
        ...replies,
        // A page of newer comments comes oldest first: the ones "after" it are newer still.
        ...((refresh || isLoadPrev) && {
          commentPrevCount: isLoadPrev ? page?.commentNextCount : page?.commentPrevCount,
        }),
        ...((refresh || isLoadNext) && { commentNextCount: page?.commentNextCount }),
        ...(refresh && {
          childCommentPrevCount: page?.childCommentPrevCount,
          childCommentNextCount: page?.childCommentNextCount,
        }),
        ...(idLte !== undefined && { commentId: idLte }),
      }),
    );
  },
  ({ postId }) => postId,
);

export const getChildComment = routine(
  A.getChildCommentRequest,
  A.getChildCommentFailure,
  function* (client, request) {
    const { commentId, isLoadNext, isLoadPrev } = request;
    const where = { commentId, ...timeBounds(request) };
    const filter = { limit: PAGE_LIMIT.MIN, where, order: orderFor(isLoadPrev) };
    const { getChildComments: page } = yield* wait(query(GET_CHILD_COMMENT_LIST_QUERY, { filter }, client));
    const { childCommentList: data } = handleChildCommentListFromServer(page.data, commentId);
    yield put(
      A.getChildCommentSuccess({
        commentId,
        isLoadNext,
        isLoadPrev,
        data,
        ...(isLoadPrev && { childCommentPrevCount: page.childCommentNextCount }),
        ...(isLoadNext && { childCommentNextCount: page.childCommentNextCount }),
      }),
    );
  },
  ({ commentId }) => commentId,
);

export const renewComment = routine(
  A.renewCommentRequest,
  undefined,
  function* (client, { postId, id, commentId }) {
    const isReply = id !== commentId;
    const where = { postId, idLte: commentId, ...(isReply && { childCommentIdLte: id }) };
    const filter = { limit: 1, where, order: orderFor() };
    const { getComments: page } = yield* wait(query(GET_COMMENT_LIST_QUERY, { filter }, client));
    const { commentList, childCommentJson } = handleCommentListFromServer(page?.data);
    const found = isReply ? childCommentJson[commentId] : commentList;
    const comment = found?.find((one) => one.id === id);
    if (comment) yield put(A.renewCommentSuccess({ postId, id, commentId, comment }));
  },
  ({ id, commentId }) => `${commentId} ${id}`,
);
