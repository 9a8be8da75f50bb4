/*
 * Keeps a list of chosen people in local state, without duplicates by id as long as the starting
 * list has none.
 */
import { useState } from 'react';

import { useHandlers } from '@/HOOK/useHandlers';

export type ChosenUser = { id: number; name?: string | null; avatarUrl?: string | null };

/** People chosen from a list, the last one first. */
export const useChosenUsers = (first: readonly ChosenUser[] = []) => {
  // The starting list counts on the first render; later changes to it are ignored.
  const [selectedUsers, setSelected] = useState(first);
  const handlers = useHandlers({
    ON_TOGGLE_SELECT_USER: (user: ChosenUser) =>
      setSelected((former) => {
        // A shorter list means that the user was in it. From ids [2, 1], toggling 3 gives [3, 2,
        // 1], and toggling 2 then gives [3, 1].
        const others = former.filter(({ id }) => id !== user.id);
        return others.length < former.length ? others : [user, ...former];
      }),
    ON_REMOVE_USER: (userId: number) => setSelected((former) => former.filter(({ id }) => id !== userId)),
  });
  return { selectedUsers, ...handlers };
};
