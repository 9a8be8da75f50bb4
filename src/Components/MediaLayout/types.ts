import type { ImageStyle, StyleProp } from 'react-native';

import type { VideoRef } from '@/Components/VideoPlayerPreload/types';

import type { MediaViewer } from './MediaFrame';

/** A photo or video of a record, or one that was just picked. */
export type LayoutMedia = {
  url?: string | null;
  urlBackground?: string | null;
  urlBlur?: string | null;
  resourceType?: string | null;
  width?: number;
  height?: number;
  /** Tells the size where the two are missing: places and prices hold media as the server sends them. */
  metadata?: unknown;
  /** Shown until the picture is there. */
  color?: string;
};

export type MediaLayoutProps = {
  mediaList?: readonly LayoutMedia[] | null;
  /** Takes the place of the media viewer. */
  onPress?: (index: number) => void;
  /** Receives the player of a single video. */
  videoRef?: VideoRef;
  /** A single video plays by itself while both are true. */
  play?: boolean;
  viewable?: boolean;
  /** Added to the picture of every tile. */
  mediaStyle?: StyleProp<ImageStyle>;
};

export type LayoutProps = Pick<MediaLayoutProps, 'onPress' | 'mediaStyle'> & {
  medias: readonly LayoutMedia[];
  /** Where `onPress` is missing. */
  viewer?: MediaViewer;
};
