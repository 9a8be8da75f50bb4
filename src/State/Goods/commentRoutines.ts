import { put, select, type Effect } from 'redux-saga/effects';

import { COMMENT_STATUS } from '@/Config/community';
import { FILTER_ORDER, PAGE_LIMIT } from '@/Config/paging';
import {
  CREATE_COMMENT_FOR_GOODS_MUTATION,
  DELETE_COMMENT_GOODS_BY_ID_MUTATION,
  GET_COMMENT_FOR_GOODS_LIST_QUERY,
  UPDATE_COMMENT_GOODS_BY_ID_MUTATION,
} from '@/Services/documents';
import { mutate, query } from '@/Services/graphql/requests';
import { getCurrentUserId } from '@/Utils/currentUser';
import { mapV2 } from '@/Utils/lists';
import { playBurstBubblesSound } from '@/Utils/sounds';

import { toFailedStatus } from '../failedComment';
import { remove } from '../remove';
import { routine, wait } from '../routine';
import { uploadFiles } from '../uploadFiles';
import { getNewestId, isSameText, makeWriter } from '../writeOnce';
import { GoodsActions as A, type EditedGoodsComment, type NewGoodsComment } from './actions';
import { formatCommentForGoodsItem, type GoodsCommentRecord } from './comments';
import { findUnsent, type GoodsState } from './state';

function* read<Value>(selector: (state: GoodsState) => Value): Generator<Effect, Value, Value> {
  return yield select(({ goods }: { goods: GoodsState }) => selector(goods));
}

export const getCommentForGoods = routine(
  A.getCommentForGoodsRequest,
  A.getCommentForGoodsFailure,
  function* (client, { goodsId, offset: shown = 0 }) {
    // The server does not count what it never had.
    const unsent = yield* read(
      ({ commentListJson }) => commentListJson[goodsId]?.filter(({ isUnsent }) => isUnsent).length,
    );
    const offset = Math.max(shown - (unsent ?? 0), 0);
    const order = [FILTER_ORDER.NEWEST];
    const filter = { offset, limit: PAGE_LIMIT.MIN, where: { goodsId }, order };
    const { getComments: page } = yield* wait(query(GET_COMMENT_FOR_GOODS_LIST_QUERY, { filter }, client));
    const data = mapV2(page.data, formatCommentForGoodsItem);
    yield put(A.getCommentForGoodsSuccess({ goodsId, offset, count: page.count, data }));
  },
  ({ goodsId }) => goodsId,
);

const writeComment = makeWriter<
  Pick<GoodsCommentRecord, 'id' | 'pictureId' | 'mediaContent'>,
  GoodsCommentRecord
>();

export const createCommentForGoods = routine(
  A.createCommentForGoodsRequest,
  ({ goodsId, previewData }: NewGoodsComment, error) =>
    A.createCommentForGoodsFailure({ goodsId, tempId: previewData.id, status: toFailedStatus(error) }),
  function* (client, { goodsId, previewData, content, image, price, currencyId }) {
    const { id, pictureId, mediaContent } = yield* writeComment({
      subject: previewData.id,
      newestId: yield* read(({ commentListJson }) => getNewestId(commentListJson)),
      *read() {
        const filter = { limit: PAGE_LIMIT.MAX, where: { goodsId }, order: [FILTER_ORDER.NEWEST] };
        const { getComments: page } = yield* wait(
          query(GET_COMMENT_FOR_GOODS_LIST_QUERY, { filter }, client),
        );
        return mapV2(page.data, formatCommentForGoodsItem);
      },
      isSame: (found) =>
        found.creatorId === getCurrentUserId() &&
        isSameText(found.content, content) &&
        (found.minPrice ?? null) === (price ?? null) &&
        !found.pictureId === !image,
      *write() {
        const [uploaded] = yield* wait(uploadFiles(image ? [image] : []));
        const input = { goodsId, content, price, currencyId, mediaContentId: uploaded?.id };
        const answer = yield* wait(mutate(CREATE_COMMENT_FOR_GOODS_MUTATION, { input }, client));
        return { id: answer.createCommentForGoods.id, pictureId: uploaded?.id, mediaContent: uploaded };
      },
    });
    const sent = { id, tempId: previewData.id, imageId: pictureId, mediaContent };
    yield put(A.createCommentForGoodsSuccess({ goodsId, ...sent }));
  },
);

export const updateCommentGoods = routine(
  A.updateCommentRequest,
  ({ goodsId, previewData }: EditedGoodsComment) =>
    A.updateCommentFailure({ goodsId, commentId: previewData.id }),
  function* (client, { goodsId, previewData, content, image, price, currencyId, ...request }) {
    const { id } = previewData;
    if (yield* read((state) => findUnsent(state, { goodsId, commentId: id })))
      throw new Error('The server does not have the comment to change');
    const [mediaContent] = yield* wait(uploadFiles(image ? [image] : []));
    const imageId = mediaContent?.id ?? request.imageId;
    // What is null is taken off the comment.
    const input = { content, price, currencyId, mediaContentId: imageId ?? null };
    yield* wait(mutate(UPDATE_COMMENT_GOODS_BY_ID_MUTATION, { id, input }, client));
    yield put(A.updateCommentSuccess({ goodsId, commentId: id, imageId, mediaContent }));
    playBurstBubblesSound();
  },
);

export const deleteCommentGoods = routine(
  A.deleteCommentRequest,
  A.deleteCommentFailure,
  function* (client, { goodsId, commentId }) {
    const unsent = yield* read((state) => findUnsent(state, { goodsId, commentId }));
    if (unsent?.status === COMMENT_STATUS.POSTING) throw new Error('The comment is still being sent');
    if (!unsent) yield* remove(mutate(DELETE_COMMENT_GOODS_BY_ID_MUTATION, { id: commentId }, client));
    yield put(A.deleteCommentSuccess({ goodsId, commentId }));
  },
  ({ commentId }) => commentId,
);
