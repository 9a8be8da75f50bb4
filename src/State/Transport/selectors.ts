import type { TRANSPORT_TYPE } from '@/Config/transport';

import { noEntries, type ListEntry } from '../keyedList';
import type { ReviewEntry } from '../reviewLists';
import type { TransportRecord } from './formatters';
import { getListKey, type TransportState } from './slice';

type Store = { transport: TransportState };

const noTransport: Partial<TransportRecord> = {};

/* Without a kind a region's list of all kinds is meant. */
export const TransportSelectors = {
  selectTransport:
    (id: number) =>
    ({ transport }: Store): Partial<TransportRecord> =>
      transport.transportJson[id] ?? noTransport,
  selectTransportList:
    (adId: number, type?: TRANSPORT_TYPE) =>
    ({ transport }: Store): readonly ListEntry[] =>
      transport.transportListJson[getListKey({ adId, type })] ?? noEntries,
  /** Whether the first page is on its way. */
  selectTransportRefreshing:
    (adId: number, type?: TRANSPORT_TYPE) =>
    ({ transport }: Store) =>
      transport.transportListRefreshing[getListKey({ adId, type })] ?? false,
  selectTransportTotal:
    (adId: number, type?: TRANSPORT_TYPE) =>
    ({ transport }: Store) =>
      transport.transportListTotal[getListKey({ adId, type })] ?? 0,
  selectTransportReviewList:
    (id: number) =>
    ({ transport }: Store): readonly ReviewEntry[] =>
      transport.transportReviewListJson[id] ?? noEntries,
  /** How many older reviews the server still holds. */
  selectTransportReviewTotalNext:
    (id: number) =>
    ({ transport }: Store) =>
      transport.transportReviewTotalNextJson[id] ?? 0,
};
