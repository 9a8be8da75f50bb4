import { emptyReducer } from '../unbuilt';

export { LocationActions } from './actions';
export const LocationReducer = emptyReducer;
export const LocationSelectors = {};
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
