import { put, type Effect } from 'redux-saga/effects';

import { MEDIA_PAGE, type MEDIA_PICKER_TYPE } from '@/Config/mediaPicker';
import { IS_ANDROID } from '@/Constants/platform';
import { library } from '@/Device/library';
import type { Album, LibraryPermission } from '@/Device/library/types';
import { t } from '@/Locales';
import { getAssetUri } from '@/Utils/mediaSource';
import { QuietFailure } from '@/Utils/tellFailure';

import { routine, wait } from '../routine';
import { MediaPickerActions as A } from './actions';
import { formatMedia, sortAlbums } from './formatters';
import type { LibraryAlbum } from './records';

type AccessLevel = LibraryPermission['accessLevel'];

/** Asks the user the first time. */
function* needAccess(): Generator<Effect | Promise<LibraryPermission>, AccessLevel, LibraryPermission> {
  const { granted, accessLevel } = yield* wait(library.requestPermission());
  if (granted && accessLevel !== 'none') return accessLevel;
  yield put(A.readPhotoRefused());
  throw new QuietFailure('PERMISSION_DENIED');
}

/** The id of an album that stands for the whole library. */
const EVERYTHING = 'undefined';

const query = (albumId: string, type: MEDIA_PICKER_TYPE | undefined, first: number, after?: string) =>
  library.queryAssets({
    albumId: albumId === EVERYTHING ? undefined : albumId,
    mediaTypes: type && [type],
    first,
    after,
  });

const makeWholeLibrary = (title: string): Album => {
  const now = Date.now();
  return { id: EVERYTHING, title, assetCount: 0, startTime: now, endTime: now };
};

const listAlbums = async (accessLevel: AccessLevel) => {
  if (IS_ANDROID) return [...(await library.listAlbums()), makeWholeLibrary(t('common.camera.roll'))];
  // What the user has picked for the app lies in no album.
  return accessLevel === 'limited' ? [makeWholeLibrary(t('common.shared.files'))] : library.listAlbums();
};

/** Nothing when the album holds no media of the kind. */
const describeAlbum = async (album: Album, type?: MEDIA_PICKER_TYPE): Promise<LibraryAlbum[]> => {
  const { assets, totalCount: assetCount } = await query(album.id, type, 1);
  const [first] = assets;
  if (!first) return [];
  // A GIF moves only when it is read from its own file.
  const isMoving = first.filename.toLowerCase().includes('.gif');
  return [
    { ...album, assetCount, thumbnail: isMoving ? await getAssetUri(first) : (first.posterUri ?? first.uri) },
  ];
};

export const getAlbums = routine(
  A.getAlbumsRequest,
  undefined,
  function* (_client, { mediaPickerType }) {
    const accessLevel = yield* needAccess();
    const listed = yield* wait(listAlbums(accessLevel));
    const albums = yield* wait(Promise.all(listed.map((album) => describeAlbum(album, mediaPickerType))));
    yield put(A.getAlbumsSuccess({ mediaPickerType, albums: sortAlbums(albums.flat()) }));
  },
  ({ mediaPickerType }) => mediaPickerType,
);

export const getMedias = routine(
  A.getMediasRequest,
  undefined,
  function* (_client, { mediaPickerType, albumId, lastMediaId, count = MEDIA_PAGE }) {
    yield* needAccess();
    const { assets } = yield* wait(query(albumId, mediaPickerType, count, lastMediaId));
    const medias = assets.map(formatMedia);
    yield put(A.getMediasSuccess({ mediaPickerType, albumId, lastMediaId, medias }));
  },
  ({ mediaPickerType = '', albumId }) => `${mediaPickerType} ${albumId}`,
);

export const reads = [getAlbums, getMedias];
