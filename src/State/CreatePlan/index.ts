export { CreatePlanActions } from './actions';
export type { PlanForm, PlanPlaceKey } from './actions';
export type { LocationAddedJson, LocationAddedList, MilestoneRow, PlanLocationRow } from './records';
export {
  formatLocationFromLocationAddedJson,
  formatTaskListToSubmit,
  getAddedLocationJsonFromLocationList,
  isSamePlace,
  readTotalDay,
  sortLocationAddedByHour,
} from './rows';
export { CreatePlanReducer, CreatePlanSelectors } from './slice';
