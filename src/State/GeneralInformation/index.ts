export type { Area, CurrencyOption, Measurement } from './formatters';
export { GeneralInformationSelectors } from './selectors';
export { GeneralInformationActions, GeneralInformationReducer } from './slice';
