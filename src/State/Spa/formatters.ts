import { MAIN_LOCATION_TYPE } from '@/Config/places';
import type { ServerListedSpa } from '@/Services/documents';
import { filterV2, mapV2 } from '@/Utils/lists';

import { makeGoneEntry, partRecords, type ListEntry } from '../keyedList';
import { formatLocationDetail } from '../Location/detail';

/** What a region's list keeps, and the places themselves. */
export const formatSpaList = (list?: { spa: ServerListedSpa | null }[] | null) => {
  const spas = filterV2(list, (item): item is { spa: ServerListedSpa } => !!item.spa);
  const records = spas.map(({ spa }) => formatLocationDetail(spa, MAIN_LOCATION_TYPE.SPA));
  const spaList = mapV2(list, ({ spa }, indexAnimation): ListEntry =>
    spa ? { id: spa.id, indexAnimation } : makeGoneEntry(),
  );
  return { spaList, spaJson: { SPA: partRecords(records).json } };
};
