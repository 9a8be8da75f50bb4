/*
 * Maps two shapes of picked asset onto one `MediaItem`. `convertAssetObject` tells them apart by
 * `path`, has `describe` fill in what both shapes share, and lays the addresses over that. A
 * cropped video needs a thumbnail made first, whereas a library asset already brings its
 * addresses.
 */
import { RESOURCE_TYPE } from '@/Config/posts';
import { video } from '@/Device/video';
import type { MediaItem } from './mediaItem';

type AssetDetails = {
  id?: string;
  filename?: string;
  /** In seconds. */
  duration?: number;
  width?: number;
  height?: number;
};

export type LibraryAsset = AssetDetails & { uri: string; mediaType?: string; videoUri?: string };
export type CroppedAsset = AssetDetails & { path: string; mime?: string };

/**
 * For a video the three picture addresses point to a frame taken at 1000 ms, and the film itself
 * goes into `videoUri`. If no thumbnail can be made, the whole conversion rejects.
 */
const getAddresses = async (path: string, isVideo: boolean) => {
  const shown = isVideo ? (await video.thumbnail(path, 1000)).uri : path;
  return { uri: shown, url: shown, filepath: shown, videoUri: isVideo ? path : undefined };
};

/**
 * `metadata` is JSON text; sizes that are undefined drop out of it, which leaves "{}" when both
 * are.
 */
const describe = ({ id, filename, duration, width, height }: AssetDetails, isVideo: boolean): MediaItem => {
  const type = isVideo ? RESOURCE_TYPE.VIDEO : RESOURCE_TYPE.IMAGE;
  return {
    id,
    playableDuration: duration,
    width,
    height,
    filename,
    name: filename,
    metadata: JSON.stringify({ width, height }),
    type,
    resourceType: type,
  };
};

/** Turns what the device's library or the crop picker gives into the app's media item. */
export async function convertAssetObject(asset: LibraryAsset, isFromCropPicker?: false): Promise<MediaItem>;
/**
 * The flag only selects the accepted type; the body never reads it.
 */
export async function convertAssetObject(asset: CroppedAsset, isFromCropPicker: true): Promise<MediaItem>;
export async function convertAssetObject(asset: LibraryAsset | CroppedAsset): Promise<MediaItem> {
  if ('path' in asset) {
    const isVideo = !!asset.mime?.includes('video');
    return { ...describe(asset, isVideo), ...(await getAddresses(asset.path, isVideo)) };
  }
  // An asset without a media type counts as a picture.
  const isVideo = !!asset.mediaType?.includes('video');
  const { uri, videoUri } = asset;
  return { ...describe(asset, isVideo), uri, url: uri, videoUri: isVideo ? videoUri : undefined };
}
