import { useNavigation } from '@react-navigation/native';
import { useEffect, useImperativeHandle, useState, type Ref } from 'react';
import type { LayoutChangeEvent } from 'react-native';

import { EVENT } from '@/Config/events';
import { UserActionType } from '@/Config/userActions';
import { useBackupUserAction } from '@/HOOK/useBackupUserAction';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { useIsOnTop } from '@/HOOK/useIsOnTop';
import { useMergingState } from '@/HOOK/useMergingState';
import { listenToEvent } from '@/Utils/eventBus';

import { makePlayback, type Shown } from './playback';
import type { BoundVideoPlayerProps, VideoPlayerHandle } from './types';
import { useControls } from './useControls';

const ACTION_BAR_BOTTOM = 16;

const nothingShown: Shown = {
  player: null,
  shouldPlay: false,
  isBuffering: false,
  currentSecond: 0,
  duration: 0,
};

export const useVideoPlayerPreloadLogic = (
  props: BoundVideoPlayerProps,
  reference?: Ref<VideoPlayerHandle>,
) => {
  const { uri, play = false, isAlwaysMuted = false, useGlobalMuted = true } = props;
  const [state, setState] = useMergingState(nothingShown);
  const [isOwnMuted, setOwnMuted] = useState(props.isMuted ?? true);
  const [layout, setLayout] = useState({ width: 0, bottom: ACTION_BAR_BOTTOM });
  const isMute = isAlwaysMuted || (useGlobalMuted ? props.isGlobalMuted : isOwnMuted);

  const navigation = useNavigation();
  const isOnTop = useIsOnTop();
  const controls = useControls(!play);
  const data = useDataToRef({ ...props, isMute, state });
  const [playback] = useState(() => makePlayback({ settings: data, show: setState, controls, isOnTop }));

  const handlers = useHandlers({
    ...playback,
    ON_MUTED() {
      playback.ON_TAP_ACTION();
      if (data.current.isAlwaysMuted) return;
      const isMuted = !data.current.isMute;
      setOwnMuted(isMuted);
      data.current.changeMutedState({ isMuted });
    },
    ON_TOGGLE_PLAY: () => (data.current.state.shouldPlay ? playback.PAUSE_VIDEO() : playback.RESUME_VIDEO()),
    ON_TAP_VIDEO() {
      const { isBuffering, shouldPlay } = data.current.state;
      playback.ON_TAP_ACTION();
      if (isBuffering) {
        setState({ isBuffering: false, shouldPlay: false });
        controls.fadeOutControls();
      } else if (shouldPlay) controls.toggleControls();
      else playback.RESUME_VIDEO();
    },
    ON_LAYOUT_VIDEO({ nativeEvent }: LayoutChangeEvent) {
      const { styleActionBar } = data.current;
      const { width, height } = nativeEvent.layout;
      const bottom = styleActionBar
        ? (styleActionBar.bottom ?? ACTION_BAR_BOTTOM)
        : Math.max(height / 2 - 120, 10);
      setLayout({ width, bottom });
    },
  });

  useImperativeHandle(
    reference,
    () => ({
      play: playback.RESUME_VIDEO,
      pause: playback.PAUSE_VIDEO,
      preload: playback.PRELOAD_VIDEO,
      freeMemory: playback.FREE_MEMORY,
    }),
    [playback],
  );
  useBackupUserAction({
    identify: uri,
    content: playback.getPlayTime,
    actionType: UserActionType.PLAYER_PLAY_TIME,
  });
  useEffect(() => playback.setMuted(isMute), [playback, isMute]);
  useEffect(() => listenToEvent(EVENT.PLAY_VIDEO, playback.HANDLE_EVENT), [playback]);
  useEffect(
    () => navigation.addListener('blur', () => !isOnTop() && playback.PAUSE_VIDEO()),
    [navigation, isOnTop, playback],
  );
  useEffect(() => {
    if (!play) return;
    playback.RESUME_VIDEO();
    return playback.PAUSE_VIDEO;
  }, [play, playback]);
  useEffect(() => playback.FREE_MEMORY, [playback]);

  return { state, handlers, isMute, layout, ...controls };
};
