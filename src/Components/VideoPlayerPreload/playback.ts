import { EVENT } from '@/Config/events';
import type { Player, PlayerStatus } from '@/Device/video/types';
import { clamp } from '@/Utils/clamp';
import { emitEvent } from '@/Utils/eventBus';
import { getFinalSource } from '@/Utils/mediaSource';

import { closePlayer, openPlayer } from './livePlayers';
import type { BoundVideoPlayerProps } from './types';
import type { Controls } from './useControls';

/** With less than this left, in milliseconds, a video counts as seen and begins anew. */
const NEAR_END = 1000;
const STEP = 10000;
const FADE_OUT = 1000;

export type Shown = {
  player: Player | null;
  /** The video plays or is about to. */
  shouldPlay: boolean;
  isBuffering: boolean;
  /** In milliseconds, as `duration`. */
  currentSecond: number;
  duration: number;
};

type Settings = BoundVideoPlayerProps & { isMute: boolean };

type View = {
  settings: { readonly current: Settings };
  show: (change: Partial<Shown>) => void;
  controls: Pick<Controls, 'showControls' | 'fadeOutControls'>;
  /** Whether the screen of the video is the one that the user sees. */
  isOnTop: () => boolean;
};

/** Loads, plays and frees the video of one view; while it plays, all others of the app are quiet. */
export const makePlayback = ({ settings, show, controls, isOnTop }: View) => {
  const playerKey = `${settings.current.uri}${Math.random()}`;
  let player: Player | null = null;
  /** Whether the video is to play, also while it still loads. */
  let isWanted = false;
  let isPlaying = false;
  let position = 0;
  let duration = 0;
  /** Where the video stood when the user last touched the controls. */
  let actionPosition = 0;

  const isNearEnd = () => duration > 0 && duration - position < NEAR_END;
  const getPlayTime = () => (isNearEnd() ? 0 : position);
  /** Only a view with times is drawn again while it plays. */
  const showTimes = () => {
    if (settings.current.showProgress !== false) show({ currentSecond: position, duration });
  };

  const rest = () => {
    isWanted = false;
    show({ shouldPlay: false, isBuffering: false });
    controls.showControls();
  };
  const close = () => {
    if (player) closePlayer(player);
    player = null;
    isPlaying = false;
    show({ player });
    rest();
  };

  const BACKUP_CURRENT_TIME = () => {
    const { uri, backupPlayTime, saveLastPlayTime } = settings.current;
    const backupTime = getPlayTime();
    if (player && backupTime !== backupPlayTime) saveLastPlayTime({ videoUrl: uri, backupTime });
  };
  const FREE_MEMORY = () => {
    if (!player) return;
    BACKUP_CURRENT_TIME();
    close();
  };

  const follow = (status: PlayerStatus) => {
    const { timeHideAction = 2000 } = settings.current;
    const wasTouchedNow = position === actionPosition;
    position = status.positionMs;
    show({ shouldPlay: true, isBuffering: status.isBuffering });
    showTimes();
    const isTouchLongAgo = !wasTouchedNow && Math.abs(position - actionPosition) >= timeHideAction;
    if (isTouchLongAgo || status.isBuffering) controls.fadeOutControls(FADE_OUT);
  };
  const ON_PLAYBACK_STATUS_UPDATE = (status: PlayerStatus) => {
    if (status.error !== undefined) {
      close();
      return;
    }
    const wasPlaying = isPlaying;
    isPlaying = status.isPlaying;
    duration = status.durationMs;
    if (isWanted && status.isPlaying) follow(status);
    else if (isWanted && status.isBuffering) show({ shouldPlay: true, isBuffering: true });
    // The system stopped it. A video that is about to start looks the same, but did not play before.
    else if (wasPlaying) show({ shouldPlay: false, isBuffering: false });
    if (status.didJustFinish) rest();
  };

  const load = (positionMs: number) => {
    const { uri, isMute, repeat } = settings.current;
    const source = getFinalSource(uri);
    if (typeof source === 'number' || !source.uri) return;
    position = positionMs;
    player = openPlayer(
      source.uri,
      { positionMs, muted: isMute, loop: repeat },
      { isPlaying: () => isWanted, giveUp: FREE_MEMORY },
    );
    player.onStatus(ON_PLAYBACK_STATUS_UPDATE);
    show({ player });
  };
  const PRELOAD_VIDEO = () => {
    if (player || settings.current.disablePreloadVideo) return;
    load(settings.current.backupPlayTime);
    controls.showControls();
  };

  /** Without a position the video goes on where it stands. */
  const playFrom = (target?: number) => {
    if (!isOnTop()) return;
    if (!settings.current.ignoreEvent) emitEvent(EVENT.PLAY_VIDEO, playerKey);
    if (!player) load(target ?? settings.current.backupPlayTime);
    else if (target !== undefined) {
      position = target;
      player.seek(target);
    }
    if (!player) return;
    isWanted = true;
    show({ shouldPlay: true, isBuffering: !isPlaying });
    showTimes();
    player.play();
  };
  const RESUME_VIDEO = () => {
    if (isWanted && isPlaying) return;
    playFrom(player && isNearEnd() ? 0 : undefined);
  };
  const PAUSE_VIDEO = () => {
    if (!isWanted) return;
    player?.pause();
    actionPosition = position;
    rest();
  };

  const stepBy = (distance: number) => {
    const target = clamp(position + distance, 0, Math.max(duration, position));
    playFrom(target);
    actionPosition = target;
  };

  return {
    BACKUP_CURRENT_TIME,
    FREE_MEMORY,
    PRELOAD_VIDEO,
    RESUME_VIDEO,
    PAUSE_VIDEO,
    HANDLE_EVENT(payload?: unknown) {
      // The change of route that opened the video's own screen is told after the video began.
      const isOwnRoute = payload === 'fromNavigationChange' && isOnTop();
      if (payload === playerKey || isOwnRoute || settings.current.ignoreEvent) return;
      if (isWanted) FREE_MEMORY();
    },
    ON_SEEK_FINISH(target: number) {
      playFrom(target);
      actionPosition = target;
    },
    ON_NEXT_TIME: () => stepBy(STEP),
    ON_BACK_TIME: () => stepBy(-STEP),
    /** Keeps the controls for another while. */
    ON_TAP_ACTION() {
      actionPosition = position;
    },
    setMuted: (isMute: boolean) => player?.setMuted(isMute),
    /** Nothing while no video is loaded: another view may know better where it stands. */
    getPlayTime: () => (player ? getPlayTime() : undefined),
  };
};
