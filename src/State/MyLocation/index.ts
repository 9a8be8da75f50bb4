export { MyLocationActions } from './actions';
export { MyLocationReducer, MyLocationSelectors } from './slice';
