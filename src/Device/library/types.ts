export type AssetKind = 'photo' | 'video';

export type Album = { id: string; title: string; assetCount: number; startTime: number; endTime: number };

export type Asset = {
  id: string;
  filename: string;
  uri: string;
  /** The picture of a video, where the address of the video cannot be shown as one. */
  posterUri?: string;
  mediaType: AssetKind;
  width: number;
  height: number;
  /** In seconds; 0 for a photo. */
  duration: number;
  /** In milliseconds since 1970. */
  creationTime: number;
  modificationTime: number;
};

export type LibraryPermission = {
  granted: boolean;
  /** "limited": only what the user has picked for the app can be read. */
  accessLevel: 'all' | 'limited' | 'none';
};

export type AssetQuery = {
  /** Without it the whole library is read. */
  albumId?: string;
  /** When it is missing, photos and videos are given. */
  mediaTypes?: AssetKind[];
  /** Where the page begins: on iOS the id of the last asset read, elsewhere how many were read, as text. */
  after?: string;
  first: number;
};

/** The phone's photos and videos. Reading rejects when the library fails. */
export type Library = {
  requestPermission(forWriting?: boolean): Promise<LibraryPermission>;
  /** With "limited" access: lets the user choose again what the app may see. */
  chooseVisible(): Promise<void>;
  /** Smart albums included. */
  listAlbums(): Promise<Album[]>;
  /** `totalCount` counts all assets that match, also those on other pages. */
  queryAssets(query: AssetQuery): Promise<{ assets: Asset[]; totalCount: number }>;
  /** `localUri` is the readable file behind an address that only the library understands. */
  getAsset(id: string): Promise<{ uri: string; localUri?: string }>;
  /**
   * Adds a local file, in the album of that title where the user lets the app read the albums.
   * False when nothing was saved.
   */
  save(uri: string, albumTitle: string): Promise<boolean>;
  onChange(listener: () => void): () => void;
};
