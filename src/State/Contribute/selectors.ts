import type { CONTRIBUTE_TYPE } from '@/Config/community';

import { noEntries } from '../keyedList';
import type { ContributeEntries } from './formatters';
import type { ContributeState } from './slice';

type Store = { contribute: ContributeState };

export const ContributeSelectors = {
  selectContributeStatistic: ({ contribute }: Store) => contribute.contributeStatistic,

  selectContributeByType:
    <Kind extends CONTRIBUTE_TYPE>(type: Kind) =>
    ({ contribute }: Store): readonly ContributeEntries[Kind][] =>
      (contribute.contributeByType[type] as ContributeEntries[Kind][] | undefined) ?? noEntries,
  selectContributeByTypeLoading:
    (type: CONTRIBUTE_TYPE) =>
    ({ contribute }: Store) =>
      contribute.contributeLoading[type] ?? false,
  /* Missing until they are known; reviews are not accepted or refused. */
  selectContributeByTypeTotal:
    (type: CONTRIBUTE_TYPE) =>
    ({ contribute }: Store) =>
      contribute.contributeTotal[type],
  selectContributeByTypeTotalAccept:
    (type: CONTRIBUTE_TYPE) =>
    ({ contribute }: Store) =>
      contribute.contributeTotalAccepted[type],
  selectContributeByTypeTotalNotAccepted:
    (type: CONTRIBUTE_TYPE) =>
    ({ contribute }: Store) =>
      contribute.contributeTotalNotAccepted[type],
  selectCreatedCount: ({ contribute }: Store) => contribute.createdCount,

  selectCreateLocationLoading: ({ contribute }: Store) => contribute.createLocationLoading,
  selectRegionList: ({ contribute }: Store) => contribute.regionList,
};
