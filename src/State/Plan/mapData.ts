import { PLAN_MAP_TAB } from '@/Config/plans';
import type { TextKey } from '@/Locales';

import { getPlaceKey } from '../Location/kinds';

type MapTab = { id: typeof PLAN_MAP_TAB.ALL | number; title: TextKey; counter?: number };

const withoutRepeats = <Task extends object>(tasks: Task[]) => {
  const seen = new Set<string>();
  return tasks.filter((task) => {
    const key = Object.values(getPlaceKey(task)).join();
    return !seen.has(key) && seen.add(key);
  });
};

/** The places of a plan on a map: a tab for all of them and one for each day, every place once. */
export const getDataPlanMap = <Task extends object>(days?: { listTask: Task[] }[] | null) => {
  const all = days ?? [];
  const dataMap: Record<string | number, Task[]> = {
    [PLAN_MAP_TAB.ALL]: withoutRepeats(all.flatMap(({ listTask }) => listTask)),
  };
  const listTab: MapTab[] = [{ id: PLAN_MAP_TAB.ALL, title: 'common.all' }];
  for (const [place, { listTask }] of all.entries()) {
    const counter = place + 1;
    dataMap[counter] = withoutRepeats(listTask);
    listTab.push({ id: counter, title: 'common.day.num', counter });
  }
  return { dataMap, listTab };
};
