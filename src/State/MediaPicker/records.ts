import type { Album, Asset } from '@/Device/library/types';

/** A photo or video of the phone, in the form of an uploaded one too. */
export type LibraryMedia = Asset & {
  url: string;
  urlBackground: string;
  /** JSON text of the width and height. */
  metadata: string;
  resourceType: string;
};

export type LibraryAlbum = Album & {
  /** Its first picture of the picker's kind. */
  thumbnail: string;
  /** The pages that have been read; missing before the first one. */
  medias?: LibraryMedia[];
};
