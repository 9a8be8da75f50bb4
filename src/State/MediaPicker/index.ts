import { emptyReducer } from '../unbuilt';

export { MediaPickerActions } from './actions';
export const MediaPickerReducer = emptyReducer;
export const MediaPickerSelectors = {};
