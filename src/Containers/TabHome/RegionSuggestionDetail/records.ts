import { weakMapMemoize } from '@reduxjs/toolkit';

import type { TRANSPORT_TYPE } from '@/Config/transport';
import type { EventRecord } from '@/State/Event';
import type { LocationRecord } from '@/State/Location';
import type { StoreRecord } from '@/State/Store';
import type { TransportRecord } from '@/State/Transport';
import { joinRange } from '@/Utils/textFormat';

type AnyRecord = Partial<EventRecord> | Partial<StoreRecord> | Partial<TransportRecord>;
type SuggestionRecord = LocationRecord & { dates?: string; transportType?: TRANSPORT_TYPE };

const join = (from?: string | null, to?: string | null) => (from && to ? joinRange([from, to]) : undefined);

/** An event, a store or a transport as the page shows it: told like a place. The same for the same record. */
export const toSuggestion = weakMapMemoize((record: AnyRecord): SuggestionRecord => {
  const { openAt, closeAt, openTime, endTime, ...rest } = record as Partial<EventRecord>;
  return {
    ...(rest as SuggestionRecord),
    textTime: join(openAt, closeAt),
    dates: join(openTime, endTime),
  };
});
