import { MEDIA_QUALITY } from '@/Config/mediaQuality';
import { RESOURCE_TYPE } from '@/Config/posts';
import { picture } from '@/Device/picture';
import type { UploadPart } from '@/Device/upload/types';
import { video } from '@/Device/video';
import { getFileExtension } from '@/Utils/fileTypes';
import type { MediaItem } from '@/Utils/mediaItem';
import { getSizeImageAfterResize } from '@/Utils/mediaSizes';
import { getAssetUri } from '@/Utils/mediaSource';

type Part = UploadPart & { index: number; mediaQuality?: string };
type IndexedMedia = MediaItem & { index: number };
type NoteTemporaryFile = (uri: string) => void;

/** A decoded picture takes some fifty megabytes of memory: forty at once would end the app. */
const PICTURES_AT_ONCE = 3;

const toPart = (uri: string, type: string, { index, mediaQuality }: IndexedMedia): Part => {
  const filename = uri.split('/').at(-1) ?? '';
  return { name: filename, filename, type, uri, index, mediaQuality };
};

const preparePicture = async (media: IndexedMedia, isCompress: boolean, note: NoteTemporaryFile) => {
  const source = await getAssetUri(media);
  const format = (await getFileExtension(source)) === 'png' ? 'png' : 'jpeg';
  const changes = isCompress ? [{ resize: getSizeImageAfterResize(media) }] : [];
  const { uri } = await picture.edit(source, changes, { format, quality: isCompress ? 0.85 : 1 });
  if (uri !== source) note(uri);
  return toPart(uri, `image/${format}`, media);
};

const prepareVideo = async (media: IndexedMedia, isCompress: boolean, note: NoteTemporaryFile) => {
  const source = await getAssetUri(media);
  const isSmaller = isCompress || media.mediaQuality === MEDIA_QUALITY.HD;
  const uri = isSmaller ? await video.compress(source) : source;
  // Where nothing was compressed this is the user's own file, which must stay.
  if (uri !== source) note(uri);
  return toPart(uri, `video/${(await getFileExtension(uri)) ?? 'mp4'}`, media);
};

/**
 * Turns media items into the parts of an upload, in the order of the items. Every file that is written on the
 * way is reported, also when another one then fails.
 */
export const prepareParts = async (
  medias: readonly MediaItem[],
  isCompress: boolean,
  noteTemporaryFile: NoteTemporaryFile,
) => {
  const indexed = medias.map((media, index) => ({ ...media, index }));
  const ofKind = (kind: string) => indexed.filter(({ resourceType }) => resourceType === kind);
  const parts: Part[] = [];

  const prepareAll = async (waiting: IndexedMedia[], prepare: typeof preparePicture) => {
    for (let media = waiting.shift(); media; media = waiting.shift()) {
      parts.push(await prepare(media, isCompress, noteTemporaryFile));
    }
  };

  const pictures = ofKind(RESOURCE_TYPE.IMAGE);
  const lanes = Array.from({ length: PICTURES_AT_ONCE }, () => prepareAll(pictures, preparePicture));
  const ends = await Promise.allSettled(lanes);
  const failure = ends.find((end) => end.status === 'rejected');
  if (failure) throw failure.reason;

  await prepareAll(ofKind(RESOURCE_TYPE.VIDEO), prepareVideo);
  return parts.sort((a, b) => a.index - b.index);
};
