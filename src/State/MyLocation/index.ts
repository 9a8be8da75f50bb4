export { MyLocationActions } from './actions';
export { MyLocationReducer, MyLocationSelectors, type VisitedLocationSummary } from './slice';
