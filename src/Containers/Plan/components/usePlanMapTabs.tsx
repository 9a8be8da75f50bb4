import { useMemo, useState } from 'react';
import { View } from 'react-native';

import { ListCategory } from '@/Components/ListCategory';
import { PLAN_MAP_TAB } from '@/Config/plans';
import { getDataPlanMap } from '@/State/Plan';
import { KivStyleSheet, Size } from '@/Themes';

const styles = KivStyleSheet.create({ tabs: { position: 'absolute', top: 8, left: 0, right: 0 } });

const TABS_HEIGHT = Size.width60;
const noPlaces: never[] = [];

/** The places of a plan on a map, all of them or those of the chosen day. */
export const usePlanMapTabs = <Task extends object>(days?: { listTask: Task[] }[] | null) => {
  const { dataMap, listTab } = useMemo(() => getDataPlanMap(days), [days]);
  const [tabSelectedId, setTab] = useState<string | number>(PLAN_MAP_TAB.ALL);
  const renderTabs = () => (
    <View style={styles.tabs} pointerEvents="box-none">
      <ListCategory<string | number> data={listTab} selectedId={tabSelectedId} onChange={setTab} />
    </View>
  );
  const data = dataMap[tabSelectedId] ?? noPlaces;
  return { mapProps: { data, viewKey: tabSelectedId, coveredTop: TABS_HEIGHT }, renderTabs };
};
