import { VideoPlayerPreload } from '@/Components/VideoPlayerPreload';
import type { MediaItem } from '@/Utils/mediaItem';

type Props = { item: MediaItem; isShown: boolean };

/** Plays with its sound while it is the one that is shown. */
export const Video = ({ item, isShown }: Props) => (
  <VideoPlayerPreload
    uri={item.urlOptimize || item.url || item.uri || ''}
    poster={item.urlBackground}
    posterBlur={item.urlBackground}
    play={isShown}
    isMuted={false}
    useGlobalMuted={false}
  />
);
