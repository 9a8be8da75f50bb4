import { put } from 'redux-saga/effects';

import { GET_STICKER_BY_TYPE, GET_STICKER_TYPE } from '@/Services/documents';
import { query } from '@/Services/graphql/requests';

import { routine, wait } from '../routine';
import { StickerActions as A } from './actions';
import { formatSticker, formatStickerType } from './formatters';

export const getStickerType = routine(A.getStickerTypeRequest, undefined, function* (client) {
  const { getStickerTypes } = yield* wait(query(GET_STICKER_TYPE, {}, client));
  yield put(A.getStickerTypeSuccess({ data: formatStickerType(getStickerTypes?.data) }));
});

export const getStickerByType = routine(
  A.getStickerByTypeRequest,
  undefined,
  function* (client, { stickerTypeId }) {
    const filter = { where: { stickerTypeId } };
    const { getStickers } = yield* wait(query(GET_STICKER_BY_TYPE, { filter }, client));
    yield put(A.getStickerByTypeSuccess({ stickerTypeId, data: formatSticker(getStickers?.data) }));
  },
  ({ stickerTypeId }) => stickerTypeId,
);

export const reads = [getStickerType, getStickerByType];
