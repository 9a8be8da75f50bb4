import { getCurrentUserId } from '@/Utils/currentUser';
import { withoutDirectionMarks } from '@/Utils/directionMarks';
import { checkIsUnanswered, checkIsUnsure } from '@/Utils/tellFailure';

import type { Steps } from './routine';

type Written = { id: number };

type Attempt<Answer, Found> = {
  /** What is tried: equal for each attempt at the same thing, and for no other. */
  subject: unknown;
  /** The newest that the app holds: what the attempt writes comes after it. */
  newestId: number;
  /** The newest ones, as the service has them now, the newest first. */
  read: () => Steps<Found[]>;
  /** Whether the user has written it, with the same content. */
  isSame: (found: Found) => boolean;
  write: () => Steps<Answer>;
};

/** Gives the newest id of what the service has sent. */
export const getNewestId = (lists: Record<number, { id: number; isUnsent?: boolean }[]>) =>
  Object.values(lists)
    .flat()
    .reduce((newest, { id, isUnsent }) => (isUnsent ? newest : Math.max(newest, id)), 0);

/** The service keeps texts without the blanks around them, and reads come without marks of direction. */
export const isSameText = (kept: string | null | undefined, sent: string | null | undefined) =>
  (kept ?? '').trim() === withoutDirectionMarks(sent ?? '').trim();

function* readIfServed<Found>(read: () => Steps<Found[]>): Steps<Found[]> {
  try {
    return yield* read();
  } catch (error) {
    // With the line still broken nothing is sent either.
    if (checkIsUnanswered(error)) throw error;
    return [];
  }
}

/**
 * Writes new records of one kind. When an answer is lost with the line, the service may have the record all the same,
 * and it cannot tell that the next attempt means the same one. So that one looks first whether it is there, and takes
 * it as its answer.
 */
export const makeWriter = <Answer extends Written, Found extends Answer = Answer>() => {
  /** By attempt without an answer: the newest id from before it. */
  const unsure = new Map<string, number>();
  /** Each record answers one attempt: who writes the same twice means two. */
  const taken = new Set<number>();

  return function* ({ subject, newestId, read, isSame, write }: Attempt<Answer, Found>): Steps<Answer> {
    const key = JSON.stringify([getCurrentUserId(), subject]);
    const before = unsure.get(key);
    try {
      // The first that fits: a later one may be what another attempt looks for.
      const found =
        before !== undefined &&
        (yield* readIfServed(read)).findLast((one) => one.id > before && !taken.has(one.id) && isSame(one));
      const answer = found || (yield* write());
      unsure.delete(key);
      taken.add(answer.id);
      return answer;
    } catch (error) {
      if (checkIsUnsure(error)) unsure.set(key, before ?? newestId);
      throw error;
    }
  };
};
