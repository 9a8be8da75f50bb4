export { FormPage } from './FormPage';
export { getStepText, Label, type LabelProps } from './Label';
export { PlaceAddress } from './PlaceAddress';
export { PlaceMedia } from './PlaceMedia';
export { PlaceName } from './PlaceName';
export { PlacePoint, type PlacePointProps } from './PlacePoint';
export type { ChosenPoint, PlaceFormHolder, PlaceValues } from './types';
