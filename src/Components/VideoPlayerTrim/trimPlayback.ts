import { closePlayer, openPlayer } from '@/Components/VideoPlayerPreload/livePlayers';
import type { Player, PlayerStatus } from '@/Device/video/types';
import { secondToTime } from '@/Utils/durations';

import type { BoundTrimProps, Stretch } from './types';

type View = {
  settings: { readonly current: BoundTrimProps & { isMuted: boolean } };
  showPlayer: (player: Player | null) => void;
  showTimeLeft: (text: string) => void;
};

/** Plays one stretch of a video and stops at its end. */
export const makeTrimPlayback = ({ settings, showPlayer, showTimeLeft }: View) => {
  const { startTime = 0, duration = 0 } = settings.current.inforTrim ?? {};
  let stretch = { startTime, duration };
  let player: Player | null = null;
  let isPaused = true;
  /** The next play begins at the start of the stretch. */
  let isEnded = false;

  const close = () => {
    if (player) closePlayer(player);
    player = null;
    isPaused = true;
    showPlayer(null);
  };
  const pause = () => {
    isPaused = true;
    player?.pause();
  };
  const follow = ({ isLoaded, isPlaying, positionMs, didJustFinish }: PlayerStatus) => {
    const position = positionMs / 1000;
    const timeLeft = stretch.startTime + stretch.duration - position;
    const isPastEnd = isPlaying && timeLeft <= 0;
    if (isLoaded && !isPastEnd) showTimeLeft(secondToTime(timeLeft));
    if (isPastEnd || didJustFinish) {
      isEnded = true;
      pause();
    } else if (isPlaying) settings.current.onVideoProgress?.(position);
    if (didJustFinish) settings.current.onEndVideo?.();
  };
  const open = () => {
    const { uri, isMuted } = settings.current;
    player = openPlayer(
      uri,
      { muted: isMuted, positionMs: stretch.startTime * 1000 },
      { isPlaying: () => !isPaused, giveUp: close },
    );
    player.onStatus(follow);
    showPlayer(player);
    return player;
  };

  return {
    open,
    close,
    isPaused: () => isPaused,
    onPlay() {
      if (!isPaused) {
        pause();
        return;
      }
      const shown = player ?? open();
      if (isEnded) shown.seek(stretch.startTime * 1000);
      isPaused = false;
      isEnded = false;
      shown.play();
    },
    changeStretch(changed: Stretch) {
      pause();
      stretch = { startTime: changed.startTime ?? 0, duration: changed.duration ?? 0 };
      // Where it stands now may lie outside.
      isEnded = true;
    },
    pauseFromOutside(shouldPause: boolean) {
      if (isPaused || !shouldPause) return;
      isEnded = true;
      pause();
    },
    seek(position: number) {
      pause();
      player?.seek(position * 1000);
    },
  };
};
