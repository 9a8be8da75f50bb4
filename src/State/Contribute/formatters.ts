import type { CONTRIBUTE_TYPE } from '@/Config/community';
import { LOCATION_KEY_ID, type MAIN_LOCATION_TYPE } from '@/Config/places';
import type { GET_CONTRIBUTE_STATISTIC_QUERY, ResultOf, ServerContribution } from '@/Services/documents';
import { mapV2 } from '@/Utils/lists';

import type { GoodsDetailRecord } from '../Goods/formatters';
import { formatListedPlace } from '../Location/placeLists';
import type { LocationListEntry } from '../Location/records';
import { partRecords } from '../keyedList';
import type { ReviewEntry } from '../reviewLists';

export type ContributeStatisticRecord = ResultOf<
  typeof GET_CONTRIBUTE_STATISTIC_QUERY
>['getContributeStatistic'];

type PlaceEntry = LocationListEntry & Pick<ServerContribution, 'verifyStatus'>;

/** What the list of each kind of contribution holds. */
export type ContributeEntries = Record<MAIN_LOCATION_TYPE, PlaceEntry> & {
  POST: ReviewEntry;
  GOODS: GoodsDetailRecord;
};
export type ContributeEntry = ContributeEntries[CONTRIBUTE_TYPE];

/** What the list of a kind keeps, and the places themselves. */
export const formatContributeLocationList = (
  places: readonly ServerContribution[] | null | undefined,
  locationType: MAIN_LOCATION_TYPE,
) => {
  const keyId = LOCATION_KEY_ID[locationType];
  const records = mapV2(places, (place) => ({
    ...formatListedPlace(place),
    locationType,
    [keyId]: place.id,
    verifyStatus: place.verifyStatus,
    reason: place.reason,
    isLocationRequest: !!place.isLocationRequest,
  }));
  const { list, json } = partRecords(records);
  const data = list.map((entry): PlaceEntry => {
    const { verifyStatus } = json[entry.id]!;
    return { ...entry, [keyId]: entry.id, locationType, verifyStatus };
  });
  return { data, locationJson: { [locationType]: json } };
};
