export { type PostBackgroundRecord } from './formatters';
export { BackgroundDefaultActions, BackgroundDefaultReducer, BackgroundDefaultSelectors } from './slice';
