export { MediaPickerActions } from './actions';
export type { LibraryAlbum, LibraryMedia } from './records';
export { MediaPickerReducer, MediaPickerSelectors } from './slice';
