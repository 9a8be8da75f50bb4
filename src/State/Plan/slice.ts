/*
 * Keeps the plans by id in one record, while the lists of each user hold only ids, so a plan that
 * changes shows its change wherever it is listed. Whole plans and the shorter ones of a region are
 * merged into that same record, which is why its values are partial. The cases for reading pass
 * list work to `lists` and keep a loading and a refreshing flag for each plan. Selectors answer
 * with fixed fallbacks for what is not held.
 */
import { createReducer, current } from '@reduxjs/toolkit';

import { Images } from '@/Themes/images';

import { CreatePlanActions } from '../CreatePlan/actions';
import { HomeMapRegionActions } from '../HomeMapRegion/actions';
import { keyedList, noEntries, type ListEntry } from '../keyedList';
import { addLoadingFlags } from '../loadingFlags';
import { mergeRecords } from '../mergeRecords';
import { PlanActions as A } from './actions';
import type { PlanRecord } from './formatters';

const initialState = {
  /** Some plans are known only from a list of suggestions, which tells less. */
  planJson: {} as Record<number, Partial<PlanRecord>>,
  /* By plan. */
  loadingPlan: {} as Record<number, boolean>,
  refreshingPlan: {} as Record<number, boolean>,
  /* By user. */
  planListJson: {} as Record<number, ListEntry[]>,
  loadingListPlan: {} as Record<number, boolean>,
  refreshingListPlan: {} as Record<number, boolean>,
  planListTotal: {} as Record<number, number>,

  loadingUpdate: false,
  loadingDeletePlan: false,
};
type PlanState = typeof initialState;

/**
 * Names the four fields that belong to one user's list, so the cases below can leave their upkeep
 * to one helper.
 */
const lists = keyedList<PlanState, ListEntry>({
  list: 'planListJson',
  loading: 'loadingListPlan',
  refreshing: 'refreshingListPlan',
  total: 'planListTotal',
});

const keepPlans = (state: PlanState, plans: Record<number, Partial<PlanRecord>>) => {
  // `current` turns the Immer draft into plain data before the merge. It accepts only a draft, and
  // after this assignment `planJson` is a plain object, so call this at most once in a case.
  state.planJson = mergeRecords(current(state.planJson), plans);
};

/** Only a region tells the covers of its plans: a whole plan comes without, and leaves the one that is held. */
const keepWholePlans = (state: PlanState, plans: Record<number, PlanRecord>) => {
  const told = Object.values(plans).map(({ picture, pictureBlur, ...plan }) => {
    // Holds when the plan came with the default picture and the store already has one. Both
    // picture fields are then left out, so the merge has nothing to put over them; a plan not held
    // before gets the default.
    const isUntold = picture === Images.task_image_default && !!state.planJson[plan.id]?.picture;
    return [plan.id, isUntold ? plan : { ...plan, picture, pictureBlur }];
  });
  keepPlans(state, Object.fromEntries(told) as Record<number, Partial<PlanRecord>>);
};

/**
 * Clears both flags, since neither success nor failure tells whether the request was a refresh.
 */
const endReading = (state: PlanState, planId: number) => {
  state.loadingPlan[planId] = false;
  state.refreshingPlan[planId] = false;
};

export const PlanReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(A.getListPlanRequest, (state, { payload: { userId, refreshing } }) =>
      lists.request(state, userId, { isRefresh: refreshing }),
    )
    .addCase(A.getListPlanSuccess, (state, { payload: { userId, offset, count, planList, planJson } }) => {
      keepWholePlans(state, planJson);
      lists.success(state, userId, { isFirst: !offset, data: planList, total: count });
    })
    .addCase(A.getListPlanFailure, (state, { payload }) => lists.failure(state, payload.userId))

    .addCase(A.getPlanRequest, (state, { payload: { planId, refreshing = false } }) => {
      // Exactly one of the two flags is set: a refresh does not count as loading.
      state.loadingPlan[planId] = !refreshing;
      state.refreshingPlan[planId] = refreshing;
    })
    .addCase(A.getPlanSuccess, (state, { payload: { planId, data } }) => {
      endReading(state, planId);
      keepWholePlans(state, { [planId]: data });
    })
    .addCase(A.getPlanFailure, (state, { payload }) => endReading(state, payload.planId))

    .addCase(A.updatePlanSuccess, (state, { payload: { planId, plan } }) =>
      keepWholePlans(state, { [planId]: plan }),
    )
    .addCase(A.deletePlanSuccess, (state, { payload: { planId } }) => {
      // The payload names no user, so the lists are given the plan's id alone.
      delete state.planJson[planId];
      lists.remove(state, planId);
    })

    .addCase(CreatePlanActions.createPlanSuccess, (state, { payload: { plan } }) => {
      // Set outright and not merged, as the new plan comes complete.
      state.planJson[plan.id] = plan;
      // A user whose list was not read yet has no total; it starts at 0 before the entry is added,
      // and an existing total stays as it is.
      state.planListTotal[plan.userId] ??= 0;
      lists.add(state, plan.userId, { id: plan.id, indexAnimation: 0 });
    })
    .addCase(HomeMapRegionActions.getRegionDataByAdCodeSuccess, (state, { payload }) =>
      keepPlans(state, payload.data.planJson),
    );
  // The cases above leave these two flags alone; they are tied here to the requests for a change
  // and a deletion.
  addLoadingFlags(builder, { loadingUpdate: A.updatePlanRequest, loadingDeletePlan: A.deletePlanRequest });
});

type Store = { plan: PlanState };

/**
 * One shared object, so that selecting a missing plan gives the same reference each time and
 * causes no needless render.
 */
const noPlan: Partial<PlanRecord> = {};

export const PlanSelectors = {
  selectListPlanByUserId:
    (userId: number) =>
    ({ plan }: Store): readonly ListEntry[] =>
      plan.planListJson[userId] ?? noEntries,
  selectCountListPlanByUserId:
    (userId: number) =>
    ({ plan }: Store) =>
      plan.planListTotal[userId] ?? 0,
  selectPlanById:
    (planId: number) =>
    ({ plan }: Store): Partial<PlanRecord> =>
      plan.planJson[planId] ?? noPlan,
  selectLoadingPlan:
    (planId: number) =>
    ({ plan }: Store) =>
      plan.loadingPlan[planId] ?? false,
  selectLoadingDeletePlan: ({ plan }: Store) => plan.loadingDeletePlan,
};
