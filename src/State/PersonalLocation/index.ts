export { PersonalLocationActions, type PersonalLocationInput } from './actions';
export type { PersonalLocationRecord } from './formatters';
export { PersonalLocationReducer, PersonalLocationSelectors } from './slice';
