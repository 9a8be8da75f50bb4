export { FormPage } from './FormPage';
export { getStepText, Label } from './Label';
export { PlaceAddress } from './PlaceAddress';
export { PlaceMedia } from './PlaceMedia';
export { PlaceName } from './PlaceName';
export { PlacePoint } from './PlacePoint';
export type { ChosenPoint, PlaceValues } from './types';
