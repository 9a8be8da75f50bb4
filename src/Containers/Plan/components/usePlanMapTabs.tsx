import { useMemo, useState } from 'react';

import { ListCategory } from '@/Components/ListCategory';
import { PLAN_MAP_TAB } from '@/Config/plans';
import { getDataPlanMap } from '@/State/Plan';

/** The places of a plan on a map, all of them or those of the chosen day. */
export const usePlanMapTabs = <Task extends object>(days?: { listTask: Task[] }[] | null) => {
  const { dataMap, listTab } = useMemo(() => getDataPlanMap(days), [days]);
  const [tabSelectedId, setTab] = useState<string | number>(PLAN_MAP_TAB.ALL);
  const renderTabs = () => (
    <ListCategory<string | number> data={listTab} selectedId={tabSelectedId} onChange={setTab} />
  );
  return { places: dataMap[tabSelectedId] ?? [], renderTabs };
};
