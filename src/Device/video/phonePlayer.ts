import { createVideoPlayer, type BufferOptions, type VideoPlayer } from 'expo-video';
import { Platform } from 'react-native';
import { makeReports } from './reports';
import type { Player, PlayerStatus, Video } from './types';

/** In seconds. A feed holds many players that wait, and Android would load 50 seconds for each into memory. */
const WAITING: BufferOptions = { preferredForwardBufferDuration: 2 };
/** On iOS 0 leaves the choice to the system. */
const PLAYING: BufferOptions = { preferredForwardBufferDuration: Platform.OS === 'ios' ? 0 : 20 };

const natives = new WeakMap<Player, VideoPlayer>();

/** What the native view and the thumbnails need; nothing once the player is released. */
export const nativeOf = (player: Player) => natives.get(player);

export const createPlayer: Video['createPlayer'] = (
  uri,
  { muted = false, loop = false, positionMs = 0 } = {},
) => {
  const native = createVideoPlayer(uri);
  native.muted = muted;
  native.loop = loop;
  native.timeUpdateEventInterval = 0.1;
  native.bufferOptions = WAITING;
  // By default iOS stops the user's music for every video, a muted one too.
  native.audioMixingMode = 'auto';

  let error: string | undefined;
  let isLoaded = false;
  let isReleased = false;
  let startsAt = positionMs;
  let last: PlayerStatus | undefined;

  const read = (): PlayerStatus => {
    // A released player throws at every question.
    if (isReleased && last) return last;
    last = {
      isLoaded,
      isPlaying: native.playing,
      isBuffering: native.status === 'loading',
      positionMs: isLoaded ? native.currentTime * 1000 : startsAt,
      durationMs: native.duration * 1000,
      didJustFinish: false,
      error,
    };
    return last;
  };
  const { report, silence, ...reports } = makeReports(read);

  native.addListener('statusChange', (event) => {
    error = event.status === 'error' ? (event.error?.message ?? 'The video cannot be played') : undefined;
    if (event.status === 'error') isLoaded = false;
    if (event.status === 'readyToPlay' && !isLoaded) {
      isLoaded = true;
      // A video that is not loaded yet forgets where it was sent.
      if (startsAt > 0) native.currentTime = startsAt / 1000;
    }
    report();
  });
  native.addListener('playingChange', () => report());
  native.addListener('timeUpdate', () => report());
  native.addListener('playToEnd', () => report(!native.loop));

  const whileAlive =
    <Given extends unknown[]>(act: (...given: Given) => void) =>
    (...given: Given) => {
      if (!isReleased) act(...given);
    };
  const player: Player = {
    ...reports,
    status: read,
    play: whileAlive(() => {
      native.bufferOptions = PLAYING;
      native.play();
    }),
    pause: whileAlive(() => native.pause()),
    seek: whileAlive((to: number) => {
      if (isLoaded) native.currentTime = to / 1000;
      else startsAt = to;
    }),
    setMuted: whileAlive((isMuted: boolean) => {
      native.muted = isMuted;
    }),
    release: whileAlive(() => {
      last = { ...read(), isLoaded: false, isPlaying: false, isBuffering: false };
      isReleased = true;
      silence();
      natives.delete(player);
      native.release();
    }),
  };
  natives.set(player, native);
  return player;
};
