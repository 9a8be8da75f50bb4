import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { VideoView as NativeVideoView } from 'expo-video';
import { Video as Compressor } from 'react-native-compressor';
import { finishInBackground } from '../finishInBackground';
import { createPlayer, nativeOf } from './phonePlayer';
import { THUMBNAIL_SIDE } from './thumbnailSize';
import type { Video, VideoViewProps } from './types';

/** The longest side of a compressed video, in pixels; the compressor's own limit is 640. */
const LONGEST_SIDE = 1280;

export const video: Video = {
  createPlayer,

  async thumbnail(uri, atMs) {
    const player = createPlayer(uri, { muted: true });
    try {
      const { isLoaded, durationMs, error } = await player.whenLoaded();
      const native = nativeOf(player);
      if (!isLoaded || !native) throw new Error(error);
      const moment = atMs < durationMs ? atMs : durationMs / 2;
      const frames = await native.generateThumbnailsAsync(moment / 1000, {
        maxWidth: THUMBNAIL_SIDE,
        maxHeight: THUMBNAIL_SIDE,
      });
      const picture = await ImageManipulator.manipulate(frames[0]).renderAsync();
      const file = await picture.saveAsync({ format: SaveFormat.JPEG, compress: 0.8 });
      return { uri: file.uri, width: file.width, height: file.height, durationMs };
    } finally {
      player.release();
    }
  },

  compress: (uri) =>
    finishInBackground(() => Compressor.compress(uri, { compressionMethod: 'auto', maxSize: LONGEST_SIDE })),
};

export const VideoView = ({ player, fit = 'cover', style }: VideoViewProps) => (
  <NativeVideoView
    player={player && nativeOf(player)}
    contentFit={fit}
    nativeControls={false}
    // The default surface ignores the clipping and the order of the views around it.
    surfaceType="textureView"
    style={style}
  />
);
