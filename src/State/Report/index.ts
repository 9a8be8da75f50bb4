export { ReportActions, type ReportInput } from './actions';
export { ReportReducer } from './slice';
