import { makeReports } from './reports';
import type { Player, PlayerStatus, Video } from './types';

const REPORT_MS = 100;
const elements = new WeakMap<Player, HTMLVideoElement>();

/** Puts the picture of a player into a box, and takes it out again with the function it gives. */
export function showIn(box: HTMLElement, player: Player, fit: string) {
  const element = elements.get(player);
  if (!element) return undefined;
  element.style.cssText = `width:100%;height:100%;object-fit:${fit}`;
  box.append(element);
  return () => {
    // Another view may show the player by now.
    if (element.parentNode === box) element.remove();
  };
}

const read = (element: HTMLVideoElement): PlayerStatus => {
  const isStarted = !element.paused && !element.ended;
  const hasData = element.readyState >= HTMLMediaElement.HAVE_FUTURE_DATA;
  return {
    isLoaded: element.readyState >= HTMLMediaElement.HAVE_CURRENT_DATA,
    isPlaying: isStarted && hasData,
    isBuffering: isStarted && !hasData,
    positionMs: element.currentTime * 1000,
    durationMs: (element.duration || 0) * 1000,
    didJustFinish: false,
    error: element.error ? element.error.message || 'The video cannot be played' : undefined,
  };
};

export const createPlayer: Video['createPlayer'] = (
  uri,
  { muted = false, loop = false, positionMs = 0 } = {},
) => {
  const element = document.createElement('video');
  Object.assign(element, { muted, loop, playsInline: true, preload: 'auto', src: uri });
  element.currentTime = positionMs / 1000;

  const { report, silence, ...reports } = makeReports(() => read(element));
  for (const event of ['loadeddata', 'playing', 'waiting', 'pause', 'seeked', 'error']) {
    element.addEventListener(event, () => report());
  }
  element.addEventListener('ended', () => report(true));
  const timer = setInterval(() => {
    if (!element.paused) report();
  }, REPORT_MS);

  const player: Player = {
    ...reports,
    status: () => read(element),
    // Browsers refuse sound before the first touch of the page; the report tells that nothing plays.
    play: () => void element.play().catch(() => report()),
    pause: () => element.pause(),
    seek(to) {
      element.currentTime = to / 1000;
    },
    setMuted(isMuted) {
      element.muted = isMuted;
    },
    release() {
      silence();
      clearInterval(timer);
      elements.delete(player);
      element.pause();
      element.removeAttribute('src');
      element.load();
    },
  };
  elements.set(player, element);
  return player;
};
