/*
 * Tests the playback logic without views or a native player. Each video made here has its own
 * playback, wired to the real event bus and the real list of live players, so videos affect each
 * other as they do in the app. A fake player notes the calls it gets, and a test drives it by
 * reporting statuses. What the playback would show is gathered in a plain object.
 */
import { EVENT } from '@/Config/events';
import { video } from '@/Device/video';
import type { Player, PlayerStatus } from '@/Device/video/types';
import { emitEvent, listenToEvent } from '@/Utils/eventBus';

import { makePlayback, type Shown } from './playback';

jest.mock('@/Device/video', () => ({ video: { createPlayer: jest.fn() } }));

const playing = { isLoaded: true, isPlaying: true, isBuffering: false, didJustFinish: false };

type Fake = { options: object; calls: string[]; report: (status: Partial<PlayerStatus>) => void };
/**
 * Keyed by address: a player opened again replaces the former entry, so a test must ask for the
 * native player anew after that.
 */
const players: Record<string, Fake> = {};

jest.mocked(video.createPlayer).mockImplementation((uri, options) => {
  let listener: (status: PlayerStatus) => void = () => undefined;
  const calls: string[] = [];
  players[uri] = {
    options: options ?? {},
    calls,
    // Reports a playing video of one minute at its start, save for what the test changes.
    report: (status) => listener({ ...playing, positionMs: 0, durationMs: 60_000, ...status }),
  };
  const note =
    (name: string) =>
    (...given: unknown[]) =>
      void calls.push([name, ...given].join(' '));
  return {
    play: note('play'),
    pause: note('pause'),
    seek: note('seek'),
    release: note('release'),
    onStatus: (heard: typeof listener) => {
      listener = heard;
    },
  } as unknown as Player;
});

/**
 * Stands in for the store. The settings read it through a getter, so a video that is loaded again
 * sees the position saved when it was freed.
 */
const savedTimes: Record<string, number> = {};
const stops: (() => void)[] = [];

function makeVideo(name: string, screen = { isOnTop: true }) {
  const uri = `https://a.b/${name}`;
  const shown: Partial<Shown> = {};
  const playback = makePlayback({
    settings: {
      get current() {
        return {
          uri,
          isMute: true,
          isGlobalMuted: true,
          backupPlayTime: savedTimes[name] ?? 0,
          changeMutedState: () => undefined,
          saveLastPlayTime: ({ backupTime }: { backupTime: number }) => {
            savedTimes[name] = backupTime;
          },
        };
      },
    },
    show: (change) => Object.assign(shown, change),
    controls: { showControls: () => undefined, fadeOutControls: () => undefined },
    isOnTop: () => screen.isOnTop,
  });
  // Players and listeners outlive a test, since both lists belong to modules. Without this cleanup
  // they would take places and answer events in the next one.
  stops.push(listenToEvent(EVENT.PLAY_VIDEO, playback.HANDLE_EVENT), playback.FREE_MEMORY);
  return { ...playback, shown, native: () => players[uri] };
}

afterEach(() => {
  stops.splice(0).forEach((stop) => stop());
  for (const name of Object.keys(savedTimes)) delete savedTimes[name];
});

// The preloaded video is not wanted, so the event leaves it alone. The second one is wanted from
// its first press, before any status arrives, and is therefore freed too.
test('a video that starts frees the one that plays or still loads, and no other', () => {
  const [first, second, preloaded] = ['first', 'second', 'preloaded'].map((name) => makeVideo(name));
  preloaded.PRELOAD_VIDEO();
  first.RESUME_VIDEO();
  first.native().report({ positionMs: 7000 });
  second.RESUME_VIDEO();
  expect(first.native().calls).toEqual(['play', 'release']);
  expect(first.shown).toMatchObject({ player: null, shouldPlay: false });

  // The second one never got to play.
  first.RESUME_VIDEO();
  expect(second.native().calls).toEqual(['play', 'release']);
  // Freeing saved 7000, and the new player opens there.
  expect(first.native().options).toMatchObject({ positionMs: 7000 });
  expect(preloaded.native().calls).toEqual([]);
});

// Both events carry the same payload; only whether the screen is on top decides.
test('another screen stops the video, the opening of its own one does not', () => {
  const screen = { isOnTop: true };
  const opened = makeVideo('opened', screen);
  opened.RESUME_VIDEO();
  emitEvent(EVENT.PLAY_VIDEO, 'fromNavigationChange');
  expect(opened.shown.shouldPlay).toBe(true);
  screen.isOnTop = false;
  emitEvent(EVENT.PLAY_VIDEO, 'fromNavigationChange');
  expect(opened.shown).toMatchObject({ player: null, shouldPlay: false });
});

// At 59,500 of 60,000 only 500 milliseconds are left, below the limit of 1000, so the position
// counts as 0: by a seek while the player lives, by the start position once it was freed.
test('a video that was seen to its end begins anew, also after it was freed', () => {
  const clip = makeVideo('clip');
  clip.RESUME_VIDEO();
  clip.native().report({ positionMs: 59_500 });
  clip.native().report({ positionMs: 60_000, isPlaying: false, didJustFinish: true });
  expect(clip.shown.shouldPlay).toBe(false);
  clip.RESUME_VIDEO();
  expect(clip.native().calls).toEqual(['play', 'seek 0', 'play']);

  clip.native().report({ positionMs: 59_500 });
  clip.FREE_MEMORY();
  clip.RESUME_VIDEO();
  expect(clip.native().options).toMatchObject({ positionMs: 0 });
});

// The first three fill the places. Opening "d" then skips "a", which is wanted, and takes "b", the
// oldest that rests.
test('the app holds three players: the one that waited longest goes, not the one that plays', () => {
  const [playingOne, ...waiting] = ['a', 'b', 'c', 'd'].map((name) => makeVideo(name));
  playingOne.RESUME_VIDEO();
  waiting.forEach(({ PRELOAD_VIDEO }) => PRELOAD_VIDEO());
  const released = [playingOne, ...waiting].map(({ native }) => native().calls.includes('release'));
  expect(released).toEqual([false, true, false, false]);
});

// The error closes the player, so the next press has to open another under the same address.
test('a video that cannot be played rests, and the next press tries again', () => {
  const broken = makeVideo('broken');
  broken.RESUME_VIDEO();
  const first = broken.native();
  first.report({ isPlaying: false, error: 'gone' });
  expect(broken.shown).toMatchObject({ player: null, shouldPlay: false, isBuffering: false });
  broken.RESUME_VIDEO();
  expect(broken.native()).not.toBe(first);
});

// The check comes before loading, so no player is even created.
test('nothing starts on a covered screen', () => {
  const covered = makeVideo('covered', { isOnTop: false });
  covered.RESUME_VIDEO();
  expect(covered.native()).toBeUndefined();
});
