import type { VerifyStatus } from './generated.ts';

type Page = { offset?: number | null; limit?: number | null };

const DEFAULT_LIMIT = 20;

/** A page of a list with the number of all that match. */
export function page<Row>(rows: Row[], { offset, limit }: Page = {}) {
  const start = offset ?? 0;
  return { count: rows.length, data: rows.slice(start, start + (limit ?? DEFAULT_LIMIT)) };
}

/** A page of contributions, whose number is split by whether they were accepted. */
export function reviewedPage<Row extends { verifyStatus: VerifyStatus }>(rows: Row[], filter: Page = {}) {
  const countAccepted = rows.filter(({ verifyStatus }) => verifyStatus === 'ACCEPTED').length;
  return { ...page(rows, filter), countAccepted, countNotAccepted: rows.length - countAccepted };
}

/** "createdAt ASC" puts the oldest first; without an order the newest are first. */
export function byTime<Row extends { id: number; createdAt: string }>(rows: Row[], order?: string[] | null) {
  const direction = order?.some((field) => field.toUpperCase() === 'CREATEDAT ASC') ? 1 : -1;
  return rows.toSorted(
    (a, b) => direction * (Date.parse(a.createdAt) - Date.parse(b.createdAt) || a.id - b.id),
  );
}

/** Letters without case and marks, so that "da nang" finds "Đà Nẵng". */
export const plain = (text: string) =>
  text.normalize('NFD').replace(/\p{M}/gu, '').replace(/đ/gi, 'd').toLowerCase().trim();

/** Whether a search text finds a name; an empty one finds every name. */
export const matches = (name: string | null | undefined, search: string | null | undefined) =>
  plain(name ?? '').includes(plain(search ?? ''));
