import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type VideoPlayerTrimHandle = {
  /** Pauses a video that plays; one that came to the end of its stretch starts anew. */
  onPlay: () => void;
  isPaused: boolean;
};

/** In seconds. */
export type Stretch = { startTime?: number; duration?: number };

export type VideoPlayerTrimProps = {
  uri: string;
  /** Without it a picture is taken from the video. */
  poster?: string | null;
  inforTrim?: Stretch;
  borderRadius?: number;
  resizeMode?: 'cover' | 'contain';
  /** Told where the video stands, in seconds, while the stretch plays. */
  onVideoProgress?: (position: number) => void;
  /** Called when the video itself ends. */
  onEndVideo?: () => void;
  /** Added to the mute button and the remaining time. */
  styleBottomAction?: StyleProp<ViewStyle>;
  boundSize?: { width: number };
  isAlwaysMuted?: boolean;
  ref?: Ref<VideoPlayerTrimHandle>;
};

/** What the store adds. */
export type BoundTrimProps = VideoPlayerTrimProps & {
  isGlobalMuted: boolean;
  changeMutedState: (payload: { isMuted: boolean }) => void;
};
