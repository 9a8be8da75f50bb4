export { LocationActions } from './actions';
export { LocationSelectors } from './selectors';
export { LocationReducer } from './slice';
export { formatDataMyLocation, formatToLocationCard } from './cards';
export type { LocationCard } from './cards';
export {
  checkIsMainLocationFromKeyId,
  getIconLocation,
  getKeyCountLocation,
  getKeyLocation,
  getKeyLocationType,
  getLocationMarker,
  getPlaceKey,
} from './kinds';
export type { PlaceIds } from './kinds';
export type { LocationListEntry, LocationRecord, LocationSearchItem } from './records';
export type { LocationDetailRecord } from './detail';
export { formatDistance, getFinalAddress, getTypeOfLocation } from './placeTexts';
