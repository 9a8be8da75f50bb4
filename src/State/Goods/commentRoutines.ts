import type { VariablesOf } from 'gql.tada';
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
import type { UploadedMedia } from '@/Services/media/upload';
import { getCurrentUserId } from '@/Utils/currentUser';
import { mapV2 } from '@/Utils/lists';
import { playBurstBubblesSound } from '@/Utils/sounds';

import { toFailedStatus } from '../failedComment';
import { remove } from '../remove';
import { routine, wait } from '../routine';
import { uploadFiles } from '../uploadFiles';
import { isSameText, makeWriter } from '../writeOnce';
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

type Sent = {
  tempId: number;
  input: VariablesOf<typeof CREATE_COMMENT_FOR_GOODS_MUTATION>['input'];
  mediaContent?: UploadedMedia;
};

const writeComment = makeWriter<Sent, GoodsCommentRecord, Pick<GoodsCommentRecord, 'id'>>({
  name: 'goodsComment',
  *read(client, { input: { goodsId } }, limit) {
    const filter = { limit, where: { goodsId }, order: [FILTER_ORDER.NEWEST] };
    const { getComments: page } = yield* wait(query(GET_COMMENT_FOR_GOODS_LIST_QUERY, { filter }, client));
    return mapV2(page.data, formatCommentForGoodsItem);
  },
  isSame: (found, { input }) =>
    found.creatorId === getCurrentUserId() &&
    isSameText(found.content, input.content) &&
    // The service keeps it in a text of its own, where it may stand in quotes.
    Number(found.minPrice ?? 0) === (input.price ?? 0) &&
    found.pictureId === input.mediaContentId,
  *write(client, { input }) {
    return (yield* wait(mutate(CREATE_COMMENT_FOR_GOODS_MUTATION, { input }, client))).createCommentForGoods;
  },
  *show({ id }, { tempId, input: { goodsId }, mediaContent }) {
    // One that the user has removed here, and that the service has all the same, comes with the others.
    if (!(yield* read((state) => findUnsent(state, { goodsId, commentId: tempId }))))
      return yield put(A.getCommentForGoodsRequest({ goodsId }));
    return yield put(
      A.createCommentForGoodsSuccess({ goodsId, id, tempId, imageId: mediaContent?.id, mediaContent }),
    );
  },
});

export const createCommentForGoods = routine(
  A.createCommentForGoodsRequest,
  ({ goodsId, previewData }: NewGoodsComment, error) =>
    A.createCommentForGoodsFailure({ goodsId, tempId: previewData.id, status: toFailedStatus(error) }),
  function* (client, { goodsId, previewData, content, image, price, currencyId }) {
    const tempId = previewData.id;
    // A retry may come when it has just been found at the service.
    if (!(yield* read((state) => findUnsent(state, { goodsId, commentId: tempId })))) return;
    yield* writeComment(client, {
      subject: String(tempId),
      content: JSON.stringify({ goodsId, content, price, currencyId, picture: image?.uri }),
      *prepare() {
        const [mediaContent] = yield* wait(uploadFiles(image ? [image] : []));
        const input = { goodsId, content, price, currencyId, mediaContentId: mediaContent?.id };
        return { tempId, input, mediaContent };
      },
    });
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
