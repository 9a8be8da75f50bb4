import { emptyReducer } from '../unbuilt';

export { PlanActions } from './actions';
export const PlanReducer = emptyReducer;
export const PlanSelectors = {};
export { formatListPlan, formatPlan, formatPlanPost } from './formatters';
export type { PlanListState, PlanPreviewRecord, PlanRecord } from './formatters';
export { getDataPlanMap } from './mapData';
export type { PlanMapData } from './mapData';
export { formatTask, formatTasks, sortTaskFromServer } from './tasks';
export type { PlanDay, PlanTask } from './tasks';
