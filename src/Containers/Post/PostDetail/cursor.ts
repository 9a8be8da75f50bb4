import type { CommentRecord } from '@/State/CommentStore';

/**
 * The time from which a list goes on. What the user has written meanwhile stands at its end although others
 * before it are not loaded yet: only what came in a page counts.
 */
export const getCursor = (list: CommentRecord[], ownIds: number[], end: 'oldest' | 'newest') =>
  list.filter(({ id, isUnsent }) => !isUnsent && !ownIds.includes(id)).at(end === 'oldest' ? 0 : -1)
    ?.createdAt;
