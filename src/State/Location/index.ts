export { LOCATION_PERSIST_KEY } from '@/Config/storageKeys';
export { LocationActions } from './actions';
export { LocationSelectors } from './selectors';
export { LocationReducer } from './slice';
export { formatDataMyLocation, formatToLocationCard } from './cards';
export type { LocationCard, PlaceHolder, VisitedLocationGroups } from './cards';
export {
  checkIsMainLocationFromKeyId,
  getIconLocation,
  getKeyCountLocation,
  getKeyLocation,
  getKeyLocationType,
  getLocationMarker,
  getPlaceKey,
} from './kinds';
export type { LocationKindKeys, PlaceIds } from './kinds';
export type {
  LocationListEntry,
  LocationRecord,
  LocationSearchItem,
  LocationTable,
  MapLocationRecord,
  TopLocationRecord,
} from './records';
export type { LocationDetailRecord } from './detail';
export { getReviewType } from './reviews';
export { formatDistance, getFinalAddress, getTypeOfLocation } from './placeTexts';
