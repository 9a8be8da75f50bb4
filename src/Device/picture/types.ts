export type PictureChange =
  /** With one measure the other follows from the picture's ratio. */
  | { resize: { width?: number; height?: number } }
  | { crop: { originX: number; originY: number; width: number; height: number } };

type PictureFile = { uri: string; width: number; height: number };

export type Picture = {
  /** Writes a new file, also without changes. `quality` runs from 0 to 1 and counts for "jpeg" only. */
  edit(
    uri: string,
    changes: PictureChange[],
    options?: { format?: 'jpeg' | 'png'; quality?: number },
  ): Promise<PictureFile>;
  /** In pixels; null when the picture cannot be read. */
  size(uri: string): Promise<{ width: number; height: number } | null>;
  /** Fetches remote pictures into the cache. Never fails. */
  preload(uris: string[]): Promise<void>;
};
