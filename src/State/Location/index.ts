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
} from './kinds';
export type { LocationKindKeys, PlaceIds } from './kinds';
export { formatDistance, getFinalAddress, getTypeOfLocation } from './placeTexts';
