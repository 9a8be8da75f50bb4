import * as MediaLibrary from 'expo-media-library/legacy';
import { Platform } from 'react-native';
import { askUnlessGranted } from '../askUnlessGranted';
import { orElse } from '../crashReporting/orElse';
import type { Asset, AssetKind, Library, LibraryPermission } from './types';

const KINDS: AssetKind[] = ['photo', 'video'];

const toPermission = ({ granted, accessPrivileges }: MediaLibrary.PermissionResponse): LibraryPermission => ({
  granted,
  accessLevel: accessPrivileges ?? (granted ? 'all' : 'none'),
});

const isPhotoOrVideo = (asset: MediaLibrary.Asset): asset is MediaLibrary.Asset & Asset =>
  asset.mediaType === 'photo' || asset.mediaType === 'video';

/** From Android 13 on an app adds files to the library without asking. */
const writesFreely = Platform.OS === 'android' && Platform.Version >= 33;

/** Straight into the album: to move a saved file there, Android would ask the user each time. */
async function saveInto(title: string, uri: string) {
  // Typed as if it always found one.
  const album: MediaLibrary.Album | null = await MediaLibrary.getAlbumAsync(title);
  if (album) await MediaLibrary.createAssetAsync(uri, album);
  else await MediaLibrary.createAlbumAsync(title, undefined, undefined, uri);
}

export const library: Library = {
  async requestPermission(forWriting = false) {
    if (forWriting && writesFreely) return { granted: true, accessLevel: 'all' };
    // Android would also ask those who let the app see a part of the library again each time.
    const answer = await askUnlessGranted(
      () => MediaLibrary.getPermissionsAsync(forWriting, KINDS),
      () => MediaLibrary.requestPermissionsAsync(forWriting, KINDS),
    );
    return toPermission(answer);
  },

  chooseVisible: () => MediaLibrary.presentPermissionsPickerAsync(KINDS),

  listAlbums: () => MediaLibrary.getAlbumsAsync({ includeSmartAlbums: true }),

  async queryAssets({ albumId, mediaTypes = KINDS, after, first }) {
    const { assets, totalCount } = await MediaLibrary.getAssetsAsync({
      album: albumId,
      mediaType: mediaTypes,
      after,
      first,
      sortBy: Platform.OS === 'android' ? ['modificationTime'] : undefined,
    });
    return { assets: assets.filter(isPhotoOrVideo), totalCount };
  },

  async getAsset(id) {
    const { uri, localUri } = await MediaLibrary.getAssetInfoAsync(id);
    return { uri, localUri };
  },

  async save(uri, albumTitle) {
    try {
      const { accessLevel } = toPermission(await MediaLibrary.getPermissionsAsync(false, KINDS));
      // Albums are open only to those who may read everything. Who may only add cannot look up what was added,
      // which iOS would take for a failure.
      if (accessLevel === 'all') await saveInto(albumTitle, uri);
      else await MediaLibrary.saveToLibraryAsync(uri);
      return true;
    } catch (error) {
      return orElse(false)(error);
    }
  },

  onChange(listener) {
    const subscription = MediaLibrary.addListener(listener);
    return () => subscription.remove();
  },
};
