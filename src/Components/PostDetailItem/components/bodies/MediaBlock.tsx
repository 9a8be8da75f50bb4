/*
 * Wraps the media of a post in an animated container and links a press on an item to the caller.
 * MediaLayout reports an index, useShareMediaLayout adds the place, and onPressMedia gets both.
 */
import Animated from 'react-native-reanimated';

import { MediaLayout } from '@/Components/MediaLayout';
import type { VideoRef } from '@/Components/VideoPlayerPreload/types';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { useShareMediaLayout } from '@/HOOK/useShareMediaLayout';
import type { MediaRecord } from '@/State/Post';

import type { OnPressMedia } from '@/Components/PostDetailItem/types';

type Props = { medias: MediaRecord[]; videoRef?: VideoRef; play?: boolean; onPressMedia?: OnPressMedia };

/** The media of a post. A press also tells where they lie, so that a viewer can grow out of them. */
export function MediaBlock({ medias, videoRef, play, onPressMedia }: Props) {
  const block = useShareMediaLayout<number>({ onPressMedia: (place, index) => onPressMedia?.(place, index) });
  const latest = useDataToRef(block);
  // Reads the block through the ref at the time of the press, so the handler need not be made anew
  // when block changes.
  const { press } = useHandlers({ press: (index: number) => latest.current.onPressMedia(index) });
  // Has to follow the hooks, which React needs in the same order on each render, also when the
  // list becomes empty.
  if (medias.length === 0) return null;
  return (
    <Animated.View ref={block.refContainerMedia} collapsable={false} style={block.animatedStyle}>
      <MediaLayout mediaList={medias} videoRef={videoRef} play={play} onPress={press} />
    </Animated.View>
  );
}
