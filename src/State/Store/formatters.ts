import { LOCATION_TYPE } from '@/Config/places';
import type { ServerStore } from '@/Services/documents';
import { mapV2 } from '@/Utils/lists';

import { partRecords } from '../keyedList';
import { formatPicture } from '../picture';

/** A shop or rental service of a region. */
export const formatStoreItem = (store: ServerStore) => {
  const { open, close, location, ...fields } = store;
  return {
    ...fields,
    ...formatPicture(store.mediaContents),
    isFree: false,
    openAt: open,
    closeAt: close,
    averagePoint: store.averagePoint ?? 0,
    totalReview: store.totalReview ?? 0,
    website: store.website ?? '',
    phone: store.phone ?? '',
    latitude: location?.latitude,
    longitude: location?.longitude,
    locationType: LOCATION_TYPE.STORE,
  };
};
export type StoreRecord = ReturnType<typeof formatStoreItem>;

export const formatStoreList = (list?: readonly { store: ServerStore }[] | null) => {
  const { list: storeList, json: storeJson } = partRecords(
    mapV2(list, ({ store }) => formatStoreItem(store)),
  );
  return { storeList, storeJson };
};
