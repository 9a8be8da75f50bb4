/*
 * Runs `useSelection` without a screen and checks which taps are kept, which messages appear and
 * when the selection is ready. Reading sizes and showing messages are both mocked, so a test sets
 * the megabytes of a video itself and reads the messages from the recorded calls.
 */
import { act, renderHook } from '@testing-library/react-native';

import { VIDEO_MAX_TIME } from '@/Config/postLimits';
import { setLocale } from '@/Locales';
import type { LibraryMedia } from '@/State/MediaPicker';
import { showErrorMessage } from '@/Utils/flashMessage';

import type { MediaPickerParams } from '.';
import { getFileSizeBy } from './getFileSizeBy';
import { useSelection } from './useSelection';

jest.mock('./getFileSizeBy', () => ({ getFileSizeBy: jest.fn() }));
jest.mock('@/Utils/flashMessage', () => ({ showErrorMessage: jest.fn() }));

/**
 * There is no `duration` here: `Math.floor(undefined)` is NaN, which is never greater than a
 * limit, so these items pass the check of the length.
 */
const photo = (id: string) => ({ id, mediaType: 'photo', resourceType: 'IMAGE' }) as LibraryMedia;
const video = (id: string) => ({ id, mediaType: 'video', resourceType: 'VIDEO' }) as LibraryMedia;

const start = (params: MediaPickerParams) => {
  const onChosen = jest.fn();
  // `result` is kept whole and read at each call; taking `current` out here would freeze the first
  // render's values.
  const { result } = renderHook(() => useSelection(params, onChosen));
  return {
    onChosen,
    /** In one go: quick fingers do not wait for the screen. */
    tap: (...medias: LibraryMedia[]) =>
      act(async () => medias.forEach((media) => result.current.toggle(media))),
    ids: () => result.current.selected.map(({ id }) => id),
    isReady: () => result.current.isReady,
  };
};
const messages = () => jest.mocked(showErrorMessage).mock.calls.map(([{ message }]) => message);

// Clearing forgets the calls but keeps return values set with `mockResolvedValue`. The locale is
// fixed because the tests compare English texts.
beforeEach(() => {
  jest.clearAllMocks();
  setLocale('en');
});

// 'old' counts towards the limit, so 'a' and 'b' fill it to 3 and 'c' would be the fourth. Photos
// are checked before the total, hence the message about photos. Taking 'old' back makes room, and
// 'c' joins at the end.
test('quick taps all count; what is over a limit stays out, and anything can be taken back', async () => {
  const { tap, ids } = start({ imageLimit: 3, mediaLimit: 3, initializeMediaSelected: [photo('old')] });
  await tap(photo('a'), photo('b'), photo('c'));
  expect(ids()).toEqual(['old', 'a', 'b']);
  expect(messages()).toEqual(['Maximum 3 photos']);
  await tap(photo('old'), photo('c'));
  expect(ids()).toEqual(['a', 'b', 'c']);
});

test('a video is ready once its size is known; an unreadable or too large one is told of', async () => {
  const { tap, ids, isReady } = start({});
  // Holds the promise's `resolve`, so the test decides when the measuring ends and can look at the
  // state before it.
  let end = (_size: number) => {};
  jest.mocked(getFileSizeBy).mockReturnValueOnce(new Promise((resolve) => (end = resolve)));
  await tap(video('slow'));
  expect(isReady()).toBe(false);
  await act(async () => end(20));
  expect(isReady()).toBe(true);

  // The answers are used up in the order of the taps: 0 for 'broken', which is removed, and 1500
  // for 'long', which stays chosen but blocks `isReady` until it is tapped away.
  jest.mocked(getFileSizeBy).mockResolvedValueOnce(0).mockResolvedValueOnce(1500);
  await tap(video('broken'), video('long'));
  expect(ids()).toEqual(['slow', 'long']);
  expect(messages()).toEqual(['This video cannot be opened', 'The file size can not exceed 1 GB']);
  expect(isReady()).toBe(false);
  await tap(video('long'));
  expect(isReady()).toBe(true);
});

// The length is rounded down before it is compared: 600.9 counts as 600 and passes, 601 does not.
// Without `videoMaxTime` even 5000 seconds are accepted.
test('a video may last as long as its form allows, in whole seconds', async () => {
  jest.mocked(getFileSizeBy).mockResolvedValue(20);
  const lasting = (duration: number) => ({ ...video(`${duration}`), duration });
  const { tap, ids } = start({ videoMaxTime: VIDEO_MAX_TIME });
  await tap(lasting(600), lasting(600.9), lasting(601));
  expect(ids()).toEqual(['600', '600.9']);
  expect(messages()).toEqual(['Videos cannot be longer than 10 minutes']);
  const free = start({});
  await free.tap(lasting(5000));
  expect(free.ids()).toEqual(['5000']);
});

// The former choice is only the starting state, so `onChosen` stays silent until a tap. With
// `mediaLimit` 1 the old item is dropped before the limit is checked, and so the new one fits.
test('a picker for one opens with the former choice, and another tap replaces it', async () => {
  const { tap, ids, onChosen } = start({ mediaLimit: 1, initializeMediaSelected: [photo('old')] });
  expect(onChosen).not.toHaveBeenCalled();
  await tap(photo('new'));
  expect(ids()).toEqual(['new']);
  expect(onChosen).toHaveBeenCalledWith([photo('new')]);
});
