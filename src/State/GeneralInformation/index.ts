export { GeneralInformationActions } from './actions';
export type { Area, CurrencyOption, Measurement } from './formatters';
export { GeneralInformationSelectors } from './selectors';
export { GeneralInformationReducer } from './slice';
