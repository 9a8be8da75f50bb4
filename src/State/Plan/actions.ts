import { actionCreators } from '../actionCreators';

export const PlanActions = actionCreators('Plan', [
  'getListPlanRequest',
  'getListPlanSuccess',
  'getListPlanFailure',
  'getPlanRequest',
  'getPlanSuccess',
  'getPlanFailure',
  'updatePlanRequest',
  'updatePlanSuccess',
  'updatePlanFailure',
  'deletePlanRequest',
  'deletePlanSuccess',
  'deletePlanFailure',
]);
