import { MEDIA_PICKER_TYPE } from '@/Config/mediaPicker';
import { RESOURCE_TYPE } from '@/Config/posts';
import type { Asset } from '@/Device/library/types';

import type { LibraryAlbum, LibraryMedia } from './records';

export const formatMedia = (asset: Asset): LibraryMedia => {
  const { id, width, height, mediaType } = asset;
  // The id makes the address unique; it is cut off again before the file is read.
  const uri = `${asset.uri}?id=${id}`;
  return {
    ...asset,
    uri,
    url: uri,
    urlBackground: asset.posterUri ?? uri,
    metadata: JSON.stringify({ width, height }),
    resourceType: mediaType === MEDIA_PICKER_TYPE.VIDEO ? RESOURCE_TYPE.VIDEO : RESOURCE_TYPE.IMAGE,
  };
};

/** Albums that come first, by their titles in the two languages. */
const FIRST_ALBUMS: ((title: string) => boolean)[] = [
  (title) => title === 'gần đây' || title === 'recents',
  (title) => title === 'đã thêm gần đây' || title === 'recently added',
  (title) => title === 'mục ưa thích' || title === 'favorites',
  // Pictures that were saved from the app.
  (title) => title.includes('tavuro'),
];

/** Phones may have several albums for one of the first places: the last of them is shown, the others are not. */
export const sortAlbums = (albums: LibraryAlbum[]) => {
  const placeOf = ({ title }: LibraryAlbum) =>
    FIRST_ALBUMS.findIndex((isFitting) => isFitting(title.toLowerCase()));
  const first = FIRST_ALBUMS.flatMap(
    (_, place) => albums.findLast((album) => placeOf(album) === place) ?? [],
  );
  return [...first, ...albums.filter((album) => placeOf(album) < 0)];
};
