import { createAction } from '@reduxjs/toolkit';

import type { ACCESS_TYPE } from '@/Config/posts';

import type { Callback } from '../routine';
import type { PlanListState, PlanRecord } from './formatters';

type OfPlan = { planId: number };
type ChangedPlan = OfPlan & { plan: PlanRecord };

const on = <Payload = void>(name: string) => createAction<Payload>(`Plan/${name}`);

export const PlanActions = {
  getListPlanRequest: on<{ userId: number; offset?: number; refreshing?: boolean } & Callback>(
    'getListPlanRequest',
  ),
  getListPlanSuccess: on<{ userId: number; offset?: number; count: number } & PlanListState>(
    'getListPlanSuccess',
  ),
  getListPlanFailure: on<{ userId: number }>('getListPlanFailure'),

  /** `queryForUpdatePlan` is for the form that changes the plan: it also gets the plan's places. */
  getPlanRequest: on<OfPlan & { refreshing?: boolean; queryForUpdatePlan?: boolean } & Callback<PlanRecord>>(
    'getPlanRequest',
  ),
  getPlanSuccess: on<OfPlan & { data: PlanRecord }>('getPlanSuccess'),
  getPlanFailure: on<OfPlan>('getPlanFailure'),

  /** Changes who sees the plan; the plan's form has a request of its own. */
  updatePlanRequest: on<OfPlan & { accessType: ACCESS_TYPE } & Callback<PlanRecord>>('updatePlanRequest'),
  updatePlanSuccess: on<ChangedPlan>('updatePlanSuccess'),
  updatePlanFailure: on('updatePlanFailure'),

  deletePlanRequest: on<OfPlan & Callback>('deletePlanRequest'),
  deletePlanSuccess: on<OfPlan>('deletePlanSuccess'),
  deletePlanFailure: on('deletePlanFailure'),
};
