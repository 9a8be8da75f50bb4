import type { StyleProp, ViewStyle } from 'react-native';

import type { PictureInput } from '@/Components/KivImage';

/** What a list or a gallery steers a video with. Each call returns at once. */
export type VideoPlayerHandle = {
  play: () => void;
  pause: () => void;
  /** Loads the video without playing it. */
  preload: () => void;
  /** Remembers the position and gives the native player back. */
  freeMemory: () => void;
};

/** Receives the handle while the player is mounted; the function that it gives back ends that. */
export type VideoRef = (handle: VideoPlayerHandle | null) => void | (() => void);

export type VideoPlayerPreloadProps = {
  /** Also the key under which the position is remembered. */
  uri: string;
  poster?: PictureInput;
  posterBlur?: PictureInput;
  /** Added to the outer box, which otherwise takes all the room it is given. */
  style?: StyleProp<ViewStyle>;
  repeat?: boolean;
  /** Shows the tap surface with play and pause. */
  showButtonPlay?: boolean;
  /** Shows the times, the slider and the steps of ten seconds. */
  showProgress?: boolean;
  styleBtnPlay?: StyleProp<ViewStyle>;
  /** The player shows its poster and takes no touches. */
  disablePlay?: boolean;
  /** The mute button stays when the other controls fade. */
  alwaysShowIconVolume?: boolean;
  /** The video starts each time this becomes true. */
  play?: boolean;
  /** First value of the player's own muted flag, which counts without `useGlobalMuted`. */
  isMuted?: boolean;
  useGlobalMuted?: boolean;
  isAlwaysMuted?: boolean;
  /** Neither stops other videos nor is stopped by them. */
  ignoreEvent?: boolean;
  disablePreloadVideo?: boolean;
  /** Only its `bottom` is read: the distance of the action bar from the bottom of the box. */
  styleActionBar?: { bottom?: number };
  /** Milliseconds of playback after the last touch until the controls fade. */
  timeHideAction?: number;
};

/** What the store adds. */
export type BoundVideoPlayerProps = VideoPlayerPreloadProps & {
  isGlobalMuted: boolean;
  /** Where the video of this address was last left, in milliseconds. */
  backupPlayTime: number;
  changeMutedState: (payload: { isMuted: boolean }) => void;
  saveLastPlayTime: (payload: { videoUrl: string; backupTime: number }) => void;
};
