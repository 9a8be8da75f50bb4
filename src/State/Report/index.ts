export { ReportActions, type ReportInput } from './actions';
