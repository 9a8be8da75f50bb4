import { useMemo } from 'react';

import { usePages } from '@/HOOK/usePages';
import type { PostGroupEntry } from '@/State/Profile';

import type { Props } from '.';
import { toTileRows, type TileRow } from '../components/PostTiles';

export const TAB = { ALL: 0, TIME: 1, LOCATION: 2 } as const;

/** A row of the screen's one list: the tabs, three posts, or a month or country. */
export type PostRow = { id: 'tabs' } | TileRow | { id: string; group: PostGroupEntry };

const toGroupRows = (groups: readonly PostGroupEntry[]) =>
  groups.map((group) => ({ id: `group:${group.title}`, group }));

/**
 * The posts of the chosen tab as rows of the screen's own list, which then draws only what is near. `opened`
 * tells which tabs have been looked at: the others ask for nothing.
 */
export const usePostRows = (props: Props, tab: number, opened: readonly boolean[]) => {
  const { userId, isOwner, postAll, countPostAll, postTime, countPostTime, postLocation } = props;
  const all = usePages(
    {
      rows: postAll,
      hasMore: postAll.length < countPostAll,
      isNeeded: userId > 0,
      ask: ({ offset, callback }) => props.getPostAll({ userId, offset, callback }),
    },
    [userId],
  );
  const months = usePages({
    rows: postTime,
    hasMore: postTime.length < countPostTime,
    isNeeded: isOwner && opened[TAB.TIME],
    ask: ({ offset, callback }) => props.getPostTime({ offset, callback }),
  });
  const countries = usePages({
    rows: postLocation,
    hasMore: false,
    isNeeded: isOwner && opened[TAB.LOCATION],
    ask: ({ callback }) => props.getPostLocation({ callback }),
  });

  const groups = tab === TAB.TIME ? months : countries;
  const pages = tab === TAB.ALL ? all : groups;
  const rows = useMemo((): PostRow[] => {
    const posts = tab === TAB.ALL ? toTileRows(all.rows) : toGroupRows(groups.rows);
    return isOwner ? [{ id: 'tabs' }, ...posts] : posts;
  }, [tab, isOwner, all.rows, groups.rows]);
  return { pages, rows };
};
