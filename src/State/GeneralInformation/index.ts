export { GeneralInformationActions } from './actions';
export type { Area } from './formatters';
export { GeneralInformationSelectors } from './selectors';
export { GeneralInformationReducer } from './slice';
