import { createAction } from '@reduxjs/toolkit';

import type { TRANSPORT_TYPE } from '@/Config/transport';

import type { ListEntry } from '../keyedList';
import type { ReviewEntry } from '../reviewLists';
import type { Callback } from '../routine';
import type { TransportRecord } from './formatters';

type OfTransport = { id: number };
/** Without a kind those of all kinds are meant. */
type Page = { adId: number; type?: TRANSPORT_TYPE; offset?: number };

const on = <Payload = void>(name: string) => createAction<Payload>(`Transport/${name}`);

export const TransportActions = {
  getTransportByIdRequest: on<OfTransport & Callback>('getTransportByIdRequest'),
  getTransportByIdSuccess: on<OfTransport & { data: TransportRecord }>('getTransportByIdSuccess'),
  getTransportByIdFailure: on<OfTransport>('getTransportByIdFailure'),

  getTransportListRequest: on<Page & { q?: string } & Callback>('getTransportListRequest'),
  getTransportListSuccess: on<
    Page & { count: number; transportList: ListEntry[]; transportJson: Record<number, TransportRecord> }
  >('getTransportListSuccess'),
  getTransportListFailure: on<Page>('getTransportListFailure'),

  /** `createdAtLt` is the time of the last review held; without it the first page is meant. */
  getTransportReviewListRequest: on<OfTransport & { firstPage?: boolean; createdAtLt?: string } & Callback>(
    'getTransportReviewListRequest',
  ),
  getTransportReviewListSuccess: on<
    OfTransport & { firstPage?: boolean; transportReviewList: ReviewEntry[]; totalNext: number }
  >('getTransportReviewListSuccess'),
  getTransportReviewListFailure: on<OfTransport>('getTransportReviewListFailure'),
};
