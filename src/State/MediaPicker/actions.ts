import { createAction } from '@reduxjs/toolkit';

import type { MEDIA_PICKER_TYPE } from '@/Config/mediaPicker';

import type { Callback } from '../routine';
import type { LibraryAlbum, LibraryMedia } from './records';

type OfPicker = { mediaPickerType?: MEDIA_PICKER_TYPE };
/** `lastMediaId` is where the page begins, as the library wants it; the first page has none. */
type OfAlbum = OfPicker & { albumId: string; lastMediaId?: string };

const on = <Payload = void>(name: string) => createAction<Payload>(`MediaPicker/${name}`);

export const MediaPickerActions = {
  getAlbumsRequest: on<OfPicker & Callback>('getAlbumsRequest'),
  getAlbumsSuccess: on<OfPicker & { albums: LibraryAlbum[] }>('getAlbumsSuccess'),

  /** With `count` this many are read anew from the start; without it the next page is read. */
  getMediasRequest: on<OfAlbum & { count?: number } & Callback>('getMediasRequest'),
  getMediasSuccess: on<OfAlbum & { medias: LibraryMedia[] }>('getMediasSuccess'),

  /** The user does not let the app see the photo library. */
  readPhotoRefused: on('readPhotoRefused'),
};
