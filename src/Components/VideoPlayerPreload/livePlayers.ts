import { video } from '@/Device/video';
import type { Player, PlayerOptions } from '@/Device/video/types';

/** How many native players there may be: phones decode only a few videos at a time. */
const PLACES = 3;

type Owner = {
  isPlaying: () => boolean;
  /** Another video needs the place: the owner must close its player. */
  giveUp: () => void;
};

const live = new Map<Player, Owner>();

/**
 * All native players of the app share a few places. When none is left, the player that has waited longest
 * goes, one that plays only when all do.
 */
export const openPlayer = (uri: string, options: PlayerOptions, owner: Owner) => {
  if (live.size >= PLACES) {
    const owners = [...live.values()];
    (owners.find(({ isPlaying }) => !isPlaying()) ?? owners[0]).giveUp();
  }
  const player = video.createPlayer(uri, options);
  live.set(player, owner);
  return player;
};

export const closePlayer = (player: Player) => {
  live.delete(player);
  player.release();
};
