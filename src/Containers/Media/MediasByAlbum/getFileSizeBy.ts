import { files } from '@/Device/files';
import { library } from '@/Device/library';
import { getAssetUriByOS } from '@/Utils/mediaSource';

/** Megabytes of a photo or video of the library; 0 when it cannot be read. */
export const getFileSizeBy = async (id: string) => {
  try {
    return (await files.size(getAssetUriByOS(await library.getAsset(id)))) / 1024 / 1024;
  } catch {
    return 0;
  }
};
