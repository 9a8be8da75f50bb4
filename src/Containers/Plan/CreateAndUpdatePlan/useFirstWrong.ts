import { useEffect, useRef } from 'react';
import type { FlatList } from 'react-native';

import { useDataToRef } from '@/HOOK/useDataToRef';
import type { LocationAddedList } from '@/State/CreatePlan';

import type { PlanForm } from './values';

/** When the form cannot be sent, the first field that is wrong comes into view, or the first day without a place. */
export const useFirstWrong = (form: PlanForm) => {
  const list = useRef<FlatList<LocationAddedList[number]>>(null);
  const data = useDataToRef(form);
  useEffect(() => {
    if (form.refusals === 0) return;
    const { locationAddedList, ...others } = data.current.errors;
    const index = data.current.values.locationAddedList.findIndex(
      (row) => row.isMilestone && row.totalLocation === 0,
    );
    if (Object.keys(others).length > 0 || index === -1) list.current?.scrollToOffset({ offset: 0 });
    else if (locationAddedList) list.current?.scrollToIndex({ index, viewPosition: 0.3 });
  }, [form.refusals, data]);
  return list;
};
