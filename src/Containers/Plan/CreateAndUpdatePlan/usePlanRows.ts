import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useLayoutEffect, useState } from 'react';
import { useStore } from 'react-redux';

import { useDataToRef } from '@/HOOK/useDataToRef';
import { useRecord } from '@/HOOK/useRecord';
import { CreatePlanSelectors, readTotalDay, type LocationAddedList } from '@/State/CreatePlan';
import type { PlanRecord } from '@/State/Plan';
import type { RootState } from '@/State/reducers';

import type { Props } from '.';
import { countDays } from './days';
import type { PlanForm } from './values';

type Start = { plan?: PlanRecord; locationAddedList: LocationAddedList };

/** What the form begins with: nothing for a new plan, else the plan as the server has it now. */
export const useStart = ({ routeKey, planId, setOwner, getPlanDetail }: Props) => {
  const store = useStore<RootState>();
  const [start, setStart] = useState<Start | undefined>(planId ? undefined : { locationAddedList: [] });
  const load = useRecord(planId, (callback) => {
    if (!planId) return callback();
    setOwner({ routeKey, planId });
    return getPlanDetail({
      planId,
      queryForUpdatePlan: true,
      callback(error, plan) {
        const state = store.getState();
        // Another form may hold the store by now. This one asks again when it is back in front.
        if (plan && CreatePlanSelectors.selectOwner(state)?.routeKey === routeKey)
          setStart({ plan, locationAddedList: CreatePlanSelectors.selectLocationAddedList(state) });
        callback(error);
      },
    });
  });
  return { start, load };
};

type Options = { props: Props; form: PlanForm; isLoaded: boolean; reload: () => void };

/** The choice of places works on the rows in the store, which open forms share: each takes them over in front. */
export const usePlanRows = (options: Options) => {
  const { props, form, isLoaded } = options;
  const { routeKey, isOwner, locationAddedList, resetStore } = props;
  const { setValues, resets } = form;
  const store = useStore<RootState>();
  const data = useDataToRef(options);

  useFocusEffect(
    useCallback(() => {
      if (CreatePlanSelectors.selectOwner(store.getState())?.routeKey === routeKey) return;
      if (!data.current.isLoaded) data.current.reload();
      // Without the plan's id: what is loaded from now on is for other forms.
      else data.current.props.setOwner({ routeKey });
    }, [store, routeKey, data]),
  );
  const isInFront = isOwner && isLoaded;
  useLayoutEffect(() => {
    if (!isInFront) return;
    // Those of the form may be what an earlier one has left.
    setValues(({ locationAddedList: rows, totalDay }) => {
      data.current.props.setLocationAddedList(rows);
      data.current.props.setTotalDay(countDays(rows) || readTotalDay(totalDay));
      return {};
    });
  }, [isInFront, resets, data, setValues]);
  useLayoutEffect(() => {
    if (isInFront)
      setValues({ locationAddedList: CreatePlanSelectors.selectLocationAddedList(store.getState()) });
  }, [isInFront, locationAddedList, store, setValues]);
  useEffect(() => () => resetStore({ routeKey }), [resetStore, routeKey]);
};
