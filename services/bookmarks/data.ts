import type { PlaceLink } from '../places/data.ts';
import { Table } from '../table.ts';

/** Somebody's mark on one place, post or voucher. */
export type BookmarkRow = PlaceLink & {
  id: number;
  userId: number;
  createdAt: string;
  postId?: number | null;
  voucherId?: number | null;
};

export const bookmarkTables = () => ({ bookmarks: new Table<BookmarkRow>() });
