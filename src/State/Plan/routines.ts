import { unbuilt } from '../unbuilt';
import { PlanActions as A } from './actions';

export const reads = [
  unbuilt(A.getListPlanRequest, A.getListPlanFailure),
  unbuilt(A.getPlanRequest, A.getPlanFailure),
];

export const writes = [
  unbuilt(A.updatePlanRequest, A.updatePlanFailure),
  unbuilt(A.deletePlanRequest, A.deletePlanFailure),
];
