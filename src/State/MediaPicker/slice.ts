import { createReducer } from '@reduxjs/toolkit';

import { MEDIA_PAGE, MEDIA_PICKER_TYPE } from '@/Config/mediaPicker';

import type { Bounds } from '../boundedStorage';
import { noEntries } from '../keyedList';
import { addPage } from '../pagedList';
import { MediaPickerActions as A } from './actions';
import type { LibraryAlbum } from './records';

const initialState = {
  /* One list for each kind of picker: an album's picture, count and pages differ. */
  photoAlbums: [] as LibraryAlbum[],
  videoAlbums: [] as LibraryAlbum[],
  albums: [] as LibraryAlbum[],
  /** Missing until the library has been read or refused for the first time. */
  haveReadPhotoPermission: undefined as boolean | undefined,
};
type MediaPickerState = typeof initialState;

export const getAlbumKeyBy = (type?: MEDIA_PICKER_TYPE) => {
  if (type === MEDIA_PICKER_TYPE.PHOTO) return 'photoAlbums';
  return type === MEDIA_PICKER_TYPE.VIDEO ? 'videoAlbums' : 'albums';
};

export const MediaPickerReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(A.getAlbumsSuccess, (state, { payload: { mediaPickerType, albums } }) => {
      const key = getAlbumKeyBy(mediaPickerType);
      const known = new Map(state[key].map((album) => [album.id, album]));
      state[key] = albums.map((album) => ({ ...known.get(album.id), ...album }));
      state.haveReadPhotoPermission = true;
    })
    .addCase(A.getMediasSuccess, (state, { payload: { mediaPickerType, albumId, lastMediaId, medias } }) => {
      const album = state[getAlbumKeyBy(mediaPickerType)].find(({ id }) => id === albumId);
      if (album) album.medias = addPage(album.medias, medias, !lastMediaId);
      state.haveReadPhotoPermission = true;
    })
    .addCase(A.readPhotoRefused, (state) => {
      state.haveReadPhotoPermission = false;
    });
});

const keepFirstPages = (albums: LibraryAlbum[]) =>
  albums.map((album) => ({ ...album, medias: album.medias?.slice(0, MEDIA_PAGE) }));

export const storedAlbums: Bounds<MediaPickerState> = {
  photoAlbums: keepFirstPages,
  videoAlbums: keepFirstPages,
  albums: keepFirstPages,
};

type Store = { mediaPicker: MediaPickerState };

/** Empty while the user does not let the app see the library. */
const selectAlbums =
  (type?: MEDIA_PICKER_TYPE) =>
  ({ mediaPicker }: Store): readonly LibraryAlbum[] =>
    mediaPicker.haveReadPhotoPermission ? mediaPicker[getAlbumKeyBy(type)] : noEntries;

export const MediaPickerSelectors = {
  selectHaveReadPhotoPermission: ({ mediaPicker }: Store) => mediaPicker.haveReadPhotoPermission,
  selectAlbums,
  selectAlbum: (albumId?: string, type?: MEDIA_PICKER_TYPE) => (store: Store) =>
    selectAlbums(type)(store).find(({ id }) => id === albumId),
  selectFirstAlbumByType:
    (type?: MEDIA_PICKER_TYPE) =>
    (store: Store): LibraryAlbum | undefined =>
      selectAlbums(type)(store)[0],
};
