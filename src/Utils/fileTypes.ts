import { files } from '@/Device/files';
import { pageReader } from '@/Device/pageReader';

const readType = async (address: string) =>
  /^https?:/i.test(address) ? (await pageReader.head(address))?.type : files.type(address);

/** "jpeg", "png", "mp4" ...; nothing when it cannot be told. */
export const getFileExtension = async (address: string) => {
  try {
    const subtype = (await readType(address))?.replace(/;.*/, '').replace(/.*\//, '').trim().toLowerCase();
    return subtype || undefined;
  } catch {
    return undefined;
  }
};

export const checkRemoteFileExist = async (address: string) => {
  try {
    return ((await pageReader.head(address))?.length ?? 0) > 0;
  } catch {
    return false;
  }
};
