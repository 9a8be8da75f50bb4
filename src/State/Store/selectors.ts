import { noEntries, type ListEntry } from '../keyedList';
import type { ReviewEntry } from '../reviewLists';
import type { StoreRecord } from './formatters';
import type { StoreState } from './slice';

type State = { store: StoreState };

const noStore: Partial<StoreRecord> = {};

export const StoreSelectors = {
  selectStore:
    (id: number) =>
    ({ store }: State): Partial<StoreRecord> =>
      store.storeJson[id] ?? noStore,
  selectStoreList:
    (adId: number) =>
    ({ store }: State): readonly ListEntry[] =>
      store.storeListJson[adId] ?? noEntries,
  selectStoreLoading:
    (adId: number) =>
    ({ store }: State) =>
      store.storeListLoading[adId] ?? false,
  selectStoreTotal:
    (adId: number) =>
    ({ store }: State) =>
      store.storeListTotal[adId] ?? 0,
  selectStoreReviewList:
    (id: number) =>
    ({ store }: State): readonly ReviewEntry[] =>
      store.storeReviewListJson[id] ?? noEntries,
  /** How many older reviews the server still holds. */
  selectStoreReviewTotalNext:
    (id: number) =>
    ({ store }: State) =>
      store.storeReviewTotalNextJson[id] ?? 0,
};
