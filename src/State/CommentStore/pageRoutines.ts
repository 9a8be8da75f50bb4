import { put } from 'redux-saga/effects';

import { FILTER_ORDER, PAGE_LIMIT } from '@/Config/paging';
import { GET_CHILD_COMMENT_LIST_QUERY, GET_COMMENT_LIST_QUERY } from '@/Services/documents';
import { query } from '@/Services/graphql/requests';

import { routine, wait } from '../routine';
import { CommentStoreActions as A } from './actions';
import { handleChildCommentListFromServer, handleCommentListFromServer } from './formatters';

/** Newer comments are asked for from the last one held onwards, all others from the newest backwards. */
const orderFor = (createdAtGt?: string) => [
  createdAtGt === undefined ? FILTER_ORDER.NEWEST : FILTER_ORDER.OLDEST,
];

export const getComment = routine(
  A.getCommentRequest,
  A.getCommentFailure,
  function* (client, request) {
    const { refresh = false, isLoadNext, isLoadPrev, ignoreCommentIdList, ...where } = request;
    const filter = { limit: PAGE_LIMIT.MIN, where, order: orderFor(where.createdAtGt) };
    const { getComments: page } = yield* wait(query(GET_COMMENT_LIST_QUERY, { filter }, client));
    const { commentList, ...replies } = handleCommentListFromServer(page?.data, ignoreCommentIdList);
    yield put(
      A.getCommentSuccess({
        refresh,
        postId: where.postId,
        isLoadPrev,
        data: commentList,
        ...replies,
        // Of a page in rising order the newer ones are those that come after it.
        ...((refresh || isLoadPrev) && {
          commentPrevCount: isLoadPrev ? page?.commentNextCount : page?.commentPrevCount,
        }),
        ...((refresh || isLoadNext) && { commentNextCount: page?.commentNextCount }),
        ...(refresh && {
          childCommentPrevCount: page?.childCommentPrevCount,
          childCommentNextCount: page?.childCommentNextCount,
        }),
        ...(where.idLte !== undefined && { commentId: where.idLte }),
      }),
    );
  },
  ({ postId }) => postId,
);

export const getChildComment = routine(
  A.getChildCommentRequest,
  A.getChildCommentFailure,
  function* (client, request) {
    const { isLoadNext, isLoadPrev, ignoreChildCommentIdList, ...where } = request;
    const { commentId } = where;
    const filter = { limit: PAGE_LIMIT.MIN, where, order: orderFor(where.createdAtGt) };
    const { getChildComments: page } = yield* wait(query(GET_CHILD_COMMENT_LIST_QUERY, { filter }, client));
    const { childCommentList: data } = handleChildCommentListFromServer(
      page.data,
      commentId,
      ignoreChildCommentIdList,
    );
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
