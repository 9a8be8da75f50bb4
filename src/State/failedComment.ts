import { COMMENT_STATUS } from '@/Config/community';
import { checkIsGone } from '@/Utils/tellFailure';

/** How a comment stands that the server has not taken: sent again, one on a deleted post would fail for ever. */
export type FailedStatus = typeof COMMENT_STATUS.FAILURE | typeof COMMENT_STATUS.GONE;

export const toFailedStatus = (error: unknown): FailedStatus =>
  checkIsGone(error) ? COMMENT_STATUS.GONE : COMMENT_STATUS.FAILURE;

type Comment = { id: number; isUnsent?: boolean; status: COMMENT_STATUS };
type Lists<Entry> = Record<number, Entry[]>;

/** More than anybody leaves behind: the newest stay. */
const MAX_STORED = 20;

/**
 * Stores of lists of comments only what has not been sent: after a restart it can be sent again. A picked photo may be
 * gone by then, which its upload tells.
 */
export const keepUnsent = <Entry extends Comment>(lists: Lists<Entry>): Lists<Entry> => {
  const isWaiting = ({ isUnsent, status }: Entry) => isUnsent && status !== COMMENT_STATUS.GONE;
  const waiting = Object.values(lists).flat().filter(isWaiting);
  const newest = new Set(waiting.sort((one, other) => other.id - one.id).slice(0, MAX_STORED));
  const stored = Object.entries(lists).map(([key, list]): [string, Entry[]] => [
    key,
    list
      .filter((comment) => newest.has(comment))
      // The app ends while it is on its way.
      .map((comment) => ({ ...comment, status: COMMENT_STATUS.FAILURE })),
  ]);
  return Object.fromEntries(stored.filter(([, list]) => list.length > 0));
};
