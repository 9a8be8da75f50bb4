import type { VideoPlayerHandle, VideoRef } from '@/Components/VideoPlayerPreload/types';

/** The video players that the rows of a list hold now, by the keys of their items. */
export const makeRowPlayers = (onMount: (key: string, player: VideoPlayerHandle) => void) => {
  const players = new Map<string, VideoPlayerHandle>();
  const refs = new Map<string, VideoRef>();

  const makeRef =
    (key: string): VideoRef =>
    (player) => {
      if (!player) {
        players.delete(key);
        return;
      }
      players.set(key, player);
      onMount(key, player);
      return () => {
        // Another row may have taken over the item already.
        if (players.get(key) === player) players.delete(key);
      };
    };

  return {
    get: (key?: string) => (key === undefined ? undefined : players.get(key)),
    /** Always the same one for an item, so that its row is not drawn again. */
    refOf(key: string) {
      const ref = refs.get(key) ?? makeRef(key);
      refs.set(key, ref);
      return ref;
    },
  };
};
