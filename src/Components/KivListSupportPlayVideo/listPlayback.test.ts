/*
 * Checks which orders the playback gives to the players of a list, and in what sequence.
 * `makeList` mounts fake players that write each order into a shared log, along with the event
 * that stops all videos. Tests report what is in view, move the clock where scrolling matters, and
 * compare the log, which is emptied by each reading.
 */
import type { ViewToken } from '@shopify/flash-list';

import { EVENT } from '@/Config/events';
import { RESOURCE_TYPE } from '@/Config/posts';
import { listenToEvent } from '@/Utils/eventBus';

import { makeListPlayback } from './listPlayback';

type Item = { id: number };

const VIDEO = { resourceType: RESOURCE_TYPE.VIDEO };
const IMAGE = { resourceType: RESOURCE_TYPE.IMAGE };

/** A list of a video, a picture and three videos that writes down what its players are told. */
function makeList(settings: { isOnTop?: boolean } = {}) {
  // The index serves as the id: item 1 is the picture, the others are videos.
  const kinds = [VIDEO, IMAGE, VIDEO, VIDEO, VIDEO];
  const data = kinds.map((_, id) => ({ id }));
  const told: string[] = [];
  const playback = makeListPlayback<Item>(
    { current: { data, autoPlayVideo: true, isSupportPreLoadVideo: true, listPostWithResourceType: kinds } },
    () => settings.isOnTop ?? true,
  );
  // Hands over a player as a drawn row would through its ref, and returns the function that lets
  // go of it.
  const mount = (id: number) => {
    const note = (name: string) => () => void told.push(`${name} ${id}`);
    return playback.refOf({ id })({
      play: note('play'),
      pause: note('pause'),
      preload: note('preload'),
      freeMemory: note('free'),
    });
  };
  const stop = listenToEvent(EVENT.PLAY_VIDEO, () => told.push('stop all'));
  const tokens = (ids: number[]) => ({
    viewableItems: ids.map((id) => ({ item: { id } }) as ViewToken<Item>),
  });
  return {
    mount,
    settings,
    // `see` reports the items that are well in view and may start a video; `glimpse` reports those
    // of which anything shows, and can only free one.
    see: (...ids: number[]) => playback.ON_VIEWABLE_ITEMS_CHANGED(tokens(ids)),
    glimpse: (...ids: number[]) => playback.ON_VISIBLE_ITEMS_CHANGED(tokens(ids)),
    playback,
    takeTold: () => told.splice(0),
    end: stop,
  };
}

let list: ReturnType<typeof makeList>;
beforeEach(() => {
  jest.useFakeTimers();
  list = makeList();
});
afterEach(() => {
  list.end();
  jest.useRealTimers();
});

test('the video in view plays, the next is loaded, the former is freed', () => {
  [0, 2].forEach(list.mount);
  list.see(0, 1);
  expect(list.takeTold()).toEqual(['play 0', 'preload 2']);
  // Item 1 has no player, so the stop event goes out instead; item 2 stays the next video and is
  // loaded again.
  list.see(1);
  expect(list.takeTold()).toEqual(['free 0', 'stop all', 'preload 2']);
  // The picture above it is still in view.
  list.see(1, 2);
  expect(list.takeTold()).toEqual(['play 2']);
  // Rows that are drawn late: the next one with a video, and one far below.
  [3, 4].forEach(list.mount);
  expect(list.takeTold()).toEqual(['preload 3']);
});

test('while the list moves by itself nothing changes; where it rests decides', () => {
  [0, 2, 3].forEach(list.mount);
  list.see(0);
  list.takeTold();
  list.playback.ON_SCROLL();
  list.see(2);
  list.see(3);
  jest.advanceTimersByTime(100);
  list.playback.ON_SCROLL();
  jest.advanceTimersByTime(100);
  expect(list.takeTold()).toEqual([]);
  // The second scroll at 100 ms restarted the wait of 150 ms, so the list rests at 250 ms. Item 3
  // then plays, and item 2, loaded ahead but passed over, is freed.
  jest.advanceTimersByTime(100);
  expect(list.takeTold()).toEqual(['free 0', 'play 3', 'free 2']);

  // A later fling that ends on the same item changes nothing.
  list.playback.ON_SCROLL();
  jest.runAllTimers();
  expect(list.takeTold()).toEqual([]);
});

test('a video out of sight is freed even when no other item fills the view, and plays when it is back', () => {
  list.mount(0);
  list.see(0);
  // An empty view keeps the current item, so nothing is told yet.
  list.see();
  list.glimpse(0, 1);
  expect(list.takeTold()).toEqual(['play 0']);
  list.glimpse(1);
  expect(list.takeTold()).toEqual(['free 0']);
  list.glimpse(0, 1);
  list.see(0);
  expect(list.takeTold()).toEqual(['play 0']);
});

test('a row that is used for another item no longer answers for the first', () => {
  const unmount = list.mount(0);
  const replaced = list.mount(2);
  list.mount(2);
  // The row that held it before lets go last.
  replaced?.();
  unmount?.();
  list.see(0);
  expect(list.takeTold()).toEqual(['stop all', 'preload 2']);
});

test('a row that is drawn after its item came into view plays', () => {
  list.see(1, 2);
  expect(list.takeTold()).toEqual(['stop all']);
  // Without any player the first item in view, the picture, became current; this player makes the
  // list choose again.
  list.mount(2);
  expect(list.takeTold()).toEqual(['play 2']);
  list.mount(2);
  expect(list.takeTold()).toEqual(['play 2']);
});

test('a covered list neither plays nor stops the video of the screen above it', () => {
  list.settings.isOnTop = false;
  list.mount(0);
  list.see(0);
  // Leaving item 0 frees its player even while covered, but the stop event is held back.
  list.see(1);
  expect(list.takeTold()).toEqual(['free 0']);
  list.see(0);
  list.settings.isOnTop = true;
  list.playback.playCurrent();
  expect(list.takeTold()).toEqual(['play 0']);
});
