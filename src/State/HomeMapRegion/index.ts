export { HomeMapRegionActions } from './actions';
export type { GoodsSimpleCard, TopSimpleCard, WeatherDayRow } from './formatters';
export { HomeMapRegionSelectors } from './selectors';
export { HomeMapRegionReducer } from './slice';
