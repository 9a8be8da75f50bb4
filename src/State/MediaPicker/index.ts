export { MediaPickerActions } from './actions';
export type { LibraryAlbum, LibraryMedia } from './records';
export { getAlbumKeyBy, MediaPickerReducer, MediaPickerSelectors } from './slice';
