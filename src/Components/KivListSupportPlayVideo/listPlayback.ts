import type { ViewToken } from '@shopify/flash-list';

import { EVENT } from '@/Config/events';
import { getNextVideoPostIndex } from '@/State/Post';
import { emitEvent } from '@/Utils/eventBus';

import { makeRowPlayers } from './rowPlayers';

/** Milliseconds without scrolling after which the list rests: browsers do not report the end of a fling. */
const QUIET_SPELL = 150;

export type Settings<Item> = {
  data?: readonly Item[] | null;
  duplicateKey?: string;
  autoPlayVideo?: boolean;
  isSupportPreLoadVideo?: boolean;
  isFocusedOutter?: boolean;
  /** For each item of `data`, in order, the kind of its first medium. */
  listPostWithResourceType: readonly { resourceType?: string | null }[];
};

type Viewable<Item> = { viewableItems: ViewToken<Item>[] };

/** Plays the video of the item in view, frees the one before and loads the next one ahead. */
export const makeListPlayback = <Item extends object>(
  settings: { readonly current: Settings<Item> },
  isOnTop: () => boolean,
) => {
  /** Keys of the item in view and of the next one with a video. */
  let current: string | undefined;
  let next: string | undefined;
  /** All that the user sees well; runs ahead of `current` while the list moves by itself. */
  let viewable: Item[] = [];
  let isDragged = false;
  let isMoving = false;
  let timer: ReturnType<typeof setTimeout> | undefined;

  const keyOf = (item: Item) => String(Reflect.get(item, settings.current.duplicateKey ?? 'id'));
  const isShown = () => settings.current.isFocusedOutter !== false && isOnTop();

  const players = makeRowPlayers((key, player) => {
    // A row may be drawn only after its item came into view.
    if (!isMoving && viewable.some((item) => keyOf(item) === key)) {
      if (key === current) PLAY_VIEWABLE_VIDEO();
      else followView();
    }
    if (key === next) player.preload();
  });

  const PLAY_VIEWABLE_VIDEO = () => {
    // A list that nobody sees must not stop the video of another screen.
    if (!isShown()) return;
    const player = players.get(current);
    if (player && settings.current.autoPlayVideo) player.play();
    else emitEvent(EVENT.PLAY_VIDEO, '');
  };

  const PRELOAD_NEXT_VIDEO = () => {
    const { data, isSupportPreLoadVideo, listPostWithResourceType: posts } = settings.current;
    if (!data || !isSupportPreLoadVideo || current === undefined) return;
    const indexFrom = data.findIndex((item) => keyOf(item) === current);
    const index = getNextVideoPostIndex({ indexFrom, returnDefaultIndex: undefined, posts });
    const item = index === undefined ? undefined : data[index];
    const former = next;
    next = item && keyOf(item);
    if (former !== next && former !== current) players.get(former)?.freeMemory();
    players.get(next)?.preload();
  };

  const HANDLE_CHANGE_VIEWABLE = (item?: Item) => {
    if (!item || keyOf(item) === current) return;
    players.get(current)?.freeMemory();
    current = keyOf(item);
    PLAY_VIEWABLE_VIDEO();
    PRELOAD_NEXT_VIDEO();
  };

  /** A short text above a video does not keep it from playing. */
  const followView = () =>
    HANDLE_CHANGE_VIEWABLE(viewable.find((item) => players.get(keyOf(item))) ?? viewable[0]);
  const rest = () => {
    clearTimeout(timer);
    isMoving = false;
    followView();
  };

  return {
    refOf: (item: Item) => players.refOf(keyOf(item)),
    PRELOAD_NEXT_VIDEO,
    playCurrent() {
      if (isShown()) players.get(current)?.play();
    },
    stopTimer: () => clearTimeout(timer),

    ON_VIEWABLE_ITEMS_CHANGED({ viewableItems }: Viewable<Item>) {
      viewable = viewableItems.flatMap(({ item }) => item ?? []);
      if (!isMoving) followView();
    },
    /** Told of every item of which anything shows: no video plays on out of sight. */
    ON_VISIBLE_ITEMS_CHANGED({ viewableItems }: Viewable<Item>) {
      if (viewableItems.some(({ item }) => item && keyOf(item) === current)) return;
      players.get(current)?.freeMemory();
      current = undefined;
    },
    ON_DRAG(isHeld: boolean) {
      isDragged = isHeld;
      if (isHeld) rest();
    },
    ON_SCROLL() {
      if (isDragged) return;
      isMoving = true;
      clearTimeout(timer);
      timer = setTimeout(rest, QUIET_SPELL);
    },
    ON_MOMENTUM_SCROLL_END: rest,
  };
};
