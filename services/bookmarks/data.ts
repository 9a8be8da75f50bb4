import type { PlaceIds } from '../places/data.ts';
import { Table } from '../table.ts';

/** Somebody's mark on one place, post or voucher. */
export type BookmarkRow = PlaceIds & {
  id: number;
  userId: number;
  createdAt: string;
  postId?: number | null;
  voucherId?: number | null;
};

export const bookmarkTables = () => ({ bookmarks: new Table<BookmarkRow>() });
