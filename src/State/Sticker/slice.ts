import { createReducer } from '@reduxjs/toolkit';

import { STICKER_PERSIST_KEY } from '@/Config/storageKeys';

import { persistSlice } from '../persistence';
import { StickerActions as A } from './actions';
import { getNewStickerRecentList, type StickerRecord, type StickerTypeRecord } from './formatters';

const initialState = {
  stickerTypeList: [] as StickerTypeRecord[],
  /** The stickers loaded so far, by the id of their type. */
  stickerJson: {} as Record<number, StickerRecord[]>,
  /** The last one used comes first. */
  stickerRecentList: [] as StickerRecord[],
  /** The tab of the chat's sticker panel: "recent", "emoji" or the id of a type. */
  lastStickerKeyInMessage: undefined as string | undefined,
};
type Store = { sticker: typeof initialState };

const reducer = createReducer(initialState, (builder) => {
  builder
    .addCase(A.getStickerTypeSuccess, (state, { payload }) => {
      state.stickerTypeList = payload.data;
    })

    .addCase(A.getStickerByTypeSuccess, (state, { payload }) => {
      state.stickerJson[payload.stickerTypeId] = payload.data;
    })

    .addCase(A.addStickerRecent, (state, { payload }) => {
      state.stickerRecentList = getNewStickerRecentList(state.stickerRecentList, payload.sticker);
    })
    .addCase(A.saveLastStickerKeyInMessage, (state, { payload }) => {
      state.lastStickerKeyInMessage = payload.stickerKey;
    });
});

export const StickerReducer = persistSlice(
  STICKER_PERSIST_KEY,
  ['stickerTypeList', 'stickerJson', 'stickerRecentList', 'lastStickerKeyInMessage'],
  reducer,
);

const noStickers: StickerRecord[] = [];

export const StickerSelectors = {
  selectStickerTypeList: ({ sticker }: Store) => sticker.stickerTypeList,
  /** The id 0 stands for the recently used ones. */
  selectStickerList:
    (stickerTypeId: number) =>
    ({ sticker }: Store) =>
      stickerTypeId === 0 ? sticker.stickerRecentList : (sticker.stickerJson[stickerTypeId] ?? noStickers),
  selectStickerRecentList: ({ sticker }: Store) => sticker.stickerRecentList,
  selectLastStickerKeyInMessage: ({ sticker }: Store) => sticker.lastStickerKeyInMessage,
};
