import type { CONTRIBUTE_TYPE } from '@/Config/community';
import type { MAIN_LOCATION_TYPE } from '@/Config/places';
import type { GET_CONTRIBUTE_STATISTIC_QUERY, ResultOf } from '@/Services/documents';

import type { GoodsDetailRecord } from '../Goods/records';
import type { LocationListEntry } from '../Location/records';
import type { ReviewEntry } from '../reviewLists';

export type ContributeStatisticRecord = ResultOf<
  typeof GET_CONTRIBUTE_STATISTIC_QUERY
>['getContributeStatistic'];

/** Goods as their contributor sees them. */
export type ContributeGoodsRecord = Omit<
  GoodsDetailRecord,
  | 'createdAt'
  | 'administrativeDivisionName'
  | 'creatorId'
  | 'creatorName'
  | 'creatorAvatar'
  | 'creatorAvatarBlur'
  | 'creatorLabel'
>;

/** What the list of each kind of contribution holds. */
export type ContributeEntries = Record<MAIN_LOCATION_TYPE, LocationListEntry> & {
  POST: ReviewEntry;
  GOODS: ContributeGoodsRecord;
};
export type ContributeEntry = ContributeEntries[CONTRIBUTE_TYPE];
