import type { CommentRecord } from './records';

/** The time before which the older ones lie. */
export const getOldestTime = (list: readonly CommentRecord[]) =>
  list.find(({ isUnsent }) => !isUnsent)?.createdAt;

/** The time after which the newer ones lie. Others may have written before what the user has just sent. */
export const getNewestTime = (list: readonly CommentRecord[]) =>
  list.findLast(({ isUnsent, isNew }) => !isUnsent && !isNew)?.createdAt;
