import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { createPlayer, showIn } from './browserPlayer';
import { thumbnail } from './browserThumbnail';
import type { Video, VideoViewProps } from './types';

export const video: Video = {
  createPlayer,
  thumbnail,
  compress: async (uri) => uri,
};

export function VideoView({ player, fit = 'cover', style }: VideoViewProps) {
  const box = useRef<View>(null);
  useEffect(
    () => (player ? showIn(box.current as unknown as HTMLElement, player, fit) : undefined),
    [player, fit],
  );
  return <View ref={box} style={[{ overflow: 'hidden' }, style]} />;
}
