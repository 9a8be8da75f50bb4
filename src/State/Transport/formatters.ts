import { LOCATION_TYPE } from '@/Config/places';
import type { ServerTopTransport, ServerTransport } from '@/Services/documents';
import { Images } from '@/Themes/images';
import { mapV2 } from '@/Utils/lists';

import { partRecords } from '../keyedList';
import { formatPicture } from '../picture';

export const formatTransportItem = ({
  type,
  ...transport
}: ServerTopTransport & Partial<ServerTransport>) => ({
  ...transport,
  ...formatPicture(transport.mediaContents),
  // The data of a region leave it out, and must take nothing from a record that is held.
  ...(type && { transportType: type }),
  icon: Images.car,
  isFree: false,
  locationType: LOCATION_TYPE.TRANSPORT,
});
export type TransportRecord = ReturnType<typeof formatTransportItem>;

export const formatTransportList = (list?: readonly (ServerTransport | ServerTopTransport)[] | null) => {
  const { list: transportList, json: transportJson } = partRecords(mapV2(list, formatTransportItem));
  return { transportList, transportJson };
};
