import type { ServerEvent, ServerTopEvent } from '@/Services/documents';
import { mapV2 } from '@/Utils/lists';

import { partRecords } from '../keyedList';
import { formatPicture } from '../picture';

/** What is not known is left out, so that it takes nothing from a record that is held. */
export const formatEventItem = (event: ServerTopEvent & Partial<ServerEvent>) => {
  const { id, name, description, mediaContents, minPrice, maxPrice, isFree, currencyId } = event;
  const { address, openAt, closeAt, start, end } = event;
  return {
    ...{ id, name, description, mediaContents, minPrice, maxPrice, isFree, currencyId },
    ...formatPicture(mediaContents),
    ...(address && { address }),
    ...(openAt && { openAt }),
    ...(closeAt && { closeAt }),
    /** The first day, under two names. */
    ...(start && { openTime: start, startDay: start }),
    ...(end && { endTime: end }),
  };
};
export type EventRecord = ReturnType<typeof formatEventItem>;

export const formatEventList = (list?: readonly (ServerEvent | ServerTopEvent)[] | null) => {
  const { list: eventList, json: eventJson } = partRecords(mapV2(list, formatEventItem));
  return { eventList, eventJson };
};
