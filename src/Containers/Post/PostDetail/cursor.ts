import type { CommentRecord } from '@/State/CommentStore';

/** The time before which the older ones lie. */
export const getOldestTime = (list: readonly CommentRecord[]) =>
  list.find(({ isUnsent }) => !isUnsent)?.createdAt;

/**
 * The time after which the newer ones lie. What the user has written meanwhile stands at the end although
 * others before it are not loaded yet: only what came in a page counts.
 */
export const getNewestTime = (list: readonly CommentRecord[], ownIds: readonly number[]) =>
  list.findLast(({ id, isUnsent }) => !isUnsent && !ownIds.includes(id))?.createdAt;
