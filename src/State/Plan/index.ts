export { PlanActions } from './actions';
export { formatPlan, formatPlanPost, formatSuggestedPlans } from './formatters';
export type { PlanRecord } from './formatters';
export { getDataPlanMap } from './mapData';
export { PlanReducer, PlanSelectors } from './slice';
export { formatTask, formatTasks } from './tasks';
export type { PlanDay, PlanTask } from './tasks';
