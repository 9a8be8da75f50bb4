import { files } from '@/Device/files';
import { library } from '@/Device/library';
import { getFileExtension } from './fileTypes';
import { generateUUID } from './ids';
import { isVideo, type MediaItem } from './mediaItem';
import { checkPermissionWriteStorage } from './permissions';

type Source = string | Pick<MediaItem, 'url' | 'urlBackground' | 'urlOptimize' | 'urlBlur' | 'resourceType'>;

const getAddress = (source?: Source | null) =>
  typeof source === 'object' && source
    ? source.url || source.urlBackground || source.urlOptimize || source.urlBlur
    : source;

/** The photo library knows a file by its ending; not every address has one. */
const getEnding = async (address: string, isFilm: boolean) => {
  const ending =
    /\.([a-z\d]{2,4})$/i.exec(new URL(address).pathname)?.[1] ?? (await getFileExtension(address));
  // The type comes from a foreign server and goes into a path.
  if (ending && /^[a-z\d]{2,4}$/i.test(ending)) return ending;
  return isFilm ? 'mp4' : 'jpg';
};

/** Saves a remote picture or video into an album of the device; false on every failure. */
export const downloadMedia = async (source?: Source | null, albumName = 'Tavuro') => {
  const address = getAddress(source);
  if (typeof address !== 'string' || !address) return false;
  try {
    await checkPermissionWriteStorage();
    const isFilm = typeof source === 'object' && isVideo(source);
    const name = `Tavuro_${generateUUID()}.${await getEnding(address, isFilm)}`;
    const copy = await files.download(address, name);
    try {
      return await library.save(copy, albumName);
    } finally {
      await files.remove(copy);
    }
  } catch {
    return false;
  }
};
