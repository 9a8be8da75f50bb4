import { files } from '@/Device/files';
import { library } from '@/Device/library';
import type { MediaItem } from './mediaItem';
import { checkPermissionWriteStorage } from './permissions';

type Source = string | Pick<MediaItem, 'url' | 'urlBackground' | 'urlOptimize' | 'urlBlur'>;

const getAddress = (source?: Source | null) =>
  typeof source === 'object' && source
    ? source.url || source.urlBackground || source.urlOptimize || source.urlBlur
    : source;

/** Saves a remote picture or video into an album of the device; false on every failure. */
export const downloadMedia = async (source?: Source | null, albumName = 'Tavuro') => {
  const address = getAddress(source);
  if (typeof address !== 'string' || !address) return false;
  try {
    await checkPermissionWriteStorage();
    const copy = await files.download(address);
    try {
      return await library.save(copy, albumName);
    } finally {
      await files.remove(copy);
    }
  } catch {
    return false;
  }
};
