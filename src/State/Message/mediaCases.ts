/*
 * Keeps four kinds of paged lists: the readers of a message, and the images, videos and links of a
 * conversation. keyedList makes the handlers for each kind from the names of the state fields it
 * works on, and the cases here only hand it the key and whether a page is the first. Readers are
 * paged by offset, the other three by the time in lastTs.
 */
import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';

import { keyedList } from '../keyedList';
import { MessageActions as A } from './actions';
import type { MessageReaderRecord, MessageRecord, StoredMedia } from './records';
import type { MessageState } from './state';

const readers = keyedList<MessageState, MessageReaderRecord>({
  list: 'jsonReaders',
  loading: 'loadingReaders',
  refreshing: 'refreshingReaders',
  total: 'readerTotals',
});
const images = keyedList<MessageState, StoredMedia>({
  list: 'images',
  loading: 'loadingImageStore',
  refreshing: 'refreshingImageStore',
});
const videos = keyedList<MessageState, StoredMedia>({
  list: 'videos',
  loading: 'loadingVideoStore',
  refreshing: 'refreshingVideoStore',
});
/**
 * Links are held as whole messages, unlike images and videos, which are stored media.
 */
const links = keyedList<MessageState, MessageRecord>({
  list: 'links',
  loading: 'loadingLinkStore',
  refreshing: 'refreshingLinkStore',
});

/**
 * The order within a row matters, as the loop below takes it apart by position.
 */
const stores = [
  [images, A.getImageStoreRequest, A.getImageStoreSuccess, A.getImageStoreFailure],
  [videos, A.getVideoStoreRequest, A.getVideoStoreSuccess, A.getVideoStoreFailure],
  [links, A.getLinkStoreRequest, A.getLinkStoreSuccess, A.getLinkStoreFailure],
] as const;

/** Who has read a message, and what a conversation holds of each kind. */
export const addMediaCases = (builder: ActionReducerMapBuilder<MessageState>) => {
  builder
    .addCase(A.getMessageReadersRequest, (state, { payload: { messageId, offset } }) =>
      readers.request(state, messageId, { isRefresh: !offset }),
    )
    .addCase(A.getMessageReadersSuccess, (state, { payload: { messageId, offset, data, total } }) =>
      readers.success(state, messageId, { isFirst: !offset, data, total }),
    )
    .addCase(A.getMessageReadersFailure, (state, { payload }) => readers.failure(state, payload.messageId));

  // No lastTs means the first page. The cast to never[] lets one call serve stores with different
  // items, but it also stops the compiler from checking them, so each row must pair a store with
  // its own actions.
  for (const [store, request, success, failure] of stores)
    builder
      .addCase(request, (state, { payload: { conversationCode, lastTs } }) =>
        store.request(state, conversationCode, { isRefresh: !lastTs }),
      )
      .addCase(success, (state, { payload: { conversationCode, lastTs, data } }) =>
        store.success(state, conversationCode, { isFirst: !lastTs, data: data as never[] }),
      )
      .addCase(failure, (state, { payload }) => store.failure(state, payload.conversationCode));
};
