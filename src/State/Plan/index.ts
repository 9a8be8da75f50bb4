export { PlanActions } from './actions';
export { formatListPlan, formatPlan, formatPlanPost, formatSuggestedPlans } from './formatters';
export type { PlanListEntry, PlanListState, PlanPreviewRecord, PlanRecord } from './formatters';
export { getDataPlanMap } from './mapData';
export type { PlanMapData } from './mapData';
export { PlanReducer, PlanSelectors } from './slice';
export { formatTask, formatTasks, sortTaskFromServer } from './tasks';
export type { PlanDay, PlanTask } from './tasks';
