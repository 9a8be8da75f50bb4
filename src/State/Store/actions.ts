import { createAction } from '@reduxjs/toolkit';

import type { ListEntry } from '../keyedList';
import type { ReviewEntry } from '../reviewLists';
import type { Callback } from '../routine';
import type { StoreRecord } from './formatters';

type OfStore = { id: number };
type Page = { adId: number; offset?: number };

const on = <Payload = void>(name: string) => createAction<Payload>(`Store/${name}`);

export const StoreActions = {
  getStoreByIdRequest: on<OfStore & Callback>('getStoreByIdRequest'),
  getStoreByIdSuccess: on<OfStore & { data: StoreRecord }>('getStoreByIdSuccess'),
  getStoreByIdFailure: on<OfStore>('getStoreByIdFailure'),

  getStoreListRequest: on<Page & { q?: string } & Callback>('getStoreListRequest'),
  getStoreListSuccess: on<
    Page & { count: number; storeList: ListEntry[]; storeJson: Record<number, StoreRecord> }
  >('getStoreListSuccess'),
  getStoreListFailure: on<Page>('getStoreListFailure'),

  /** `createdAtLt` is the time of the last review held; without it the first page is meant. */
  getStoreReviewListRequest: on<OfStore & { firstPage?: boolean; createdAtLt?: string } & Callback>(
    'getStoreReviewListRequest',
  ),
  getStoreReviewListSuccess: on<
    OfStore & { firstPage?: boolean; storeReviewList: ReviewEntry[]; totalNext: number }
  >('getStoreReviewListSuccess'),
  getStoreReviewListFailure: on<OfStore>('getStoreReviewListFailure'),
};
