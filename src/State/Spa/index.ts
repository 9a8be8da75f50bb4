export { SpaActions } from './actions';
export { SpaReducer, SpaSelectors } from './slice';
