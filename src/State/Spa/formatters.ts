import { MAIN_LOCATION_TYPE } from '@/Config/places';
import type { ServerListedSpa } from '@/Services/documents';
import { filterV2 } from '@/Utils/lists';

import type { ListEntry } from '../keyedList';
import { formatLocationDetail } from '../Location/detail';
import type { LocationRecord } from '../Location/records';

/** What a region's list keeps, and the places themselves. */
export const formatSpaList = (list?: { spa: ServerListedSpa | null }[] | null) => {
  const spas = filterV2(list, (item): item is { spa: ServerListedSpa } => !!item.spa).map(({ spa }) => spa);
  const records = spas.map((spa): [number, LocationRecord] => [
    spa.id,
    formatLocationDetail(spa, MAIN_LOCATION_TYPE.SPA),
  ]);
  return {
    spaList: spas.map(({ id }, indexAnimation): ListEntry => ({ id, indexAnimation })),
    spaJson: { SPA: Object.fromEntries(records) },
  };
};
