import { useEffect, useImperativeHandle, useState } from 'react';

import { EVENT } from '@/Config/events';
import type { Player } from '@/Device/video/types';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { listenToEvent } from '@/Utils/eventBus';

import { makeTrimPlayback } from './trimPlayback';
import type { BoundTrimProps, Stretch } from './types';

export const useVideoPlayerTrimLogic = (props: BoundTrimProps) => {
  const { isAlwaysMuted = false, isGlobalMuted, changeMutedState } = props;
  const isMuted = isAlwaysMuted || isGlobalMuted;
  const settings = useDataToRef({ ...props, isMuted });
  const [player, setPlayer] = useState<Player | null>(null);
  const [timeLeft, setTimeLeft] = useState('');
  const [playback] = useState(() =>
    makeTrimPlayback({
      settings,
      showPlayer: setPlayer,
      showTimeLeft: setTimeLeft,
    }),
  );

  useEffect(() => {
    playback.open();
    const ends = [
      playback.close,
      listenToEvent(EVENT.CHANGE_START_TIME, (stretch) => playback.changeStretch(stretch as Stretch)),
      listenToEvent(EVENT.PAUSE_VIDEO, (isPaused) => playback.pauseFromOutside(!!isPaused)),
      listenToEvent(EVENT.SEEK_VIDEO_TRIM, (position) => playback.seek(Number(position))),
    ];
    return () => ends.forEach((end) => end());
  }, [playback]);
  useEffect(() => player?.setMuted(isMuted), [player, isMuted]);
  useImperativeHandle(
    props.ref,
    () => ({
      onPlay: playback.onPlay,
      get isPaused() {
        return playback.isPaused();
      },
    }),
    [playback],
  );

  const toggleMuted = () => {
    if (!isAlwaysMuted) changeMutedState({ isMuted: !isGlobalMuted });
  };
  return { player, timeLeft, isMuted, toggleMuted };
};
