import { useLayoutEffect, useReducer, useState } from 'react';

import { KeyExtractor } from '@/Constants/lists';
import { isEqual } from '@/Utils/isEqual';

import type { ListPlace } from './useListPlace';

type Change<Row> = {
  shown: readonly Row[];
  /** What the store held before, and now. */
  former: readonly Row[];
  rows: readonly Row[];
  /** What is missing may still come with the next pages. */
  isPart: boolean;
};

const noRows: readonly never[] = [];

/**
 * The rows for somebody who reads further down: what they see keeps its order and its place. What is new above
 * it waits, what was taken away goes, further rows follow.
 */
export const keepRows = <Row extends object>({ shown, former, rows, isPart }: Change<Row>) => {
  const current = new Map(rows.map((row, index) => [KeyExtractor(row, index), row]));
  const gone = new Set(isPart ? [] : former.map(KeyExtractor).filter((key) => !current.has(key)));
  const keptKeys = shown.map(KeyExtractor).filter((key) => !gone.has(key));
  const old = new Map(shown.map((row, index) => [KeyExtractor(row, index), row]));
  const kept = new Set(keptKeys);
  const keys = [...current.keys()];
  const start = keys.findIndex((key) => kept.has(key));
  const further = keys.slice(Math.max(0, start)).filter((key) => !kept.has(key));
  return [...keptKeys, ...further].map((key) => current.get(key) ?? old.get(key)!);
};

/**
 * Whether a first page has taken the place of the list: all its records are new, even where they say the same.
 * Whatever else changes a list leaves the others as they are.
 */
const checkIsFirstPage = (former: readonly object[], rows: readonly object[]) => {
  const known = new Set(former);
  return rows.length > 0 && !rows.some((row) => known.has(row));
};

/**
 * The rows behind the new end of their list, without the first `start` ones. Undefined where a first page ends with a
 * new row: nobody can tell how far it reaches.
 */
const getRest = <Row extends object>(former: readonly Row[], rows: readonly Row[], start: number) => {
  const keys = rows.map(KeyExtractor);
  const begin = Math.max(start, former.map(KeyExtractor).lastIndexOf(keys.at(-1)!) + 1);
  const known = new Set(keys);
  return begin > 0
    ? former.slice(begin).filter((row, index) => !known.has(KeyExtractor(row, index)))
    : undefined;
};

type Circumstances = {
  /** True only in the render in which the list becomes another one. */
  isOtherList: boolean;
  /** The store holds all that there is. */
  isWhole: boolean;
  /** The user is on another screen. */
  isCovered: boolean;
  hasFailed: boolean;
};

/** Decides what a list shows of the rows that the store holds. */
const makeView = <Row extends object>(start: readonly Row[]) => {
  let held = start;
  /** What the store holds, and behind it what a first page for another screen has cut off, until it is read again. */
  let rows = start;
  let shown = start;
  let isFirstPageAwaited = false;
  /** Rows of the list that was shown before, until those of this one are there. */
  let otherRows: readonly Row[] | undefined;
  let areOthersGone = false;
  let place: ListPlace | undefined;

  const follow = (given: readonly Row[], isWhole: boolean, isCovered: boolean) => {
    const isFree = !!otherRows || !place || place.isAtTop();
    // Some lists are emptied as soon as their first page is asked for.
    if (given.length === 0 && isFirstPageAwaited && !isFree) {
      held = given;
      return;
    }
    const isFirstPage = checkIsFirstPage(held, given);
    const isCut = isFirstPage ? isCovered || !isFree : rows !== held;
    const mayHaveRest = isCut && !isWhole && !otherRows && given.length > 0;
    const rest = mayHaveRest ? getRest(rows, given, isFirstPage ? 0 : held.length) : noRows;
    const now = rest?.length ? [...given, ...rest] : given;
    // A list that is asked for anew may come in another order.
    const isPart = !rest || (isFirstPage && isFirstPageAwaited && !isWhole);
    shown = isFree ? now : keepRows({ shown, former: rows, rows: now, isPart });
    held = given;
    rows = now;
  };

  return {
    take(given: readonly Row[], { isOtherList, isWhole, isCovered, hasFailed }: Circumstances) {
      if (isOtherList) otherRows = rows;
      if (given !== held || (isWhole && rows !== held)) follow(given, isWhole, isCovered);
      const isOutdated = !!otherRows && isEqual(otherRows, rows);
      // After a failure the answers to another question must not stay.
      areOthersGone = isOutdated && (hasFailed || areOthersGone);
      return { shown: areOthersGone ? noRows : shown, isOutdated };
    },
    awaitFirstPage() {
      isFirstPageAwaited = true;
    },
    endFirstPage() {
      isFirstPageAwaited = false;
      otherRows = undefined;
    },
    /** Whether that changes what is shown. */
    showAll() {
      const isChanged = shown !== held;
      shown = held;
      rows = held;
      return isChanged;
    },
    ON_PLACE(listPlace: ListPlace) {
      place = listPlace;
    },
  };
};

type Options<Row> = Circumstances & { rows: readonly Row[]; isLoading: boolean };
export const usePagesRows = <Row extends object>(options: Options<Row>) => {
  const { rows, isLoading, hasFailed } = options;
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  // No React state: where the caller makes its rows anew for each drawing, that would draw for ever.
  const [view] = useState(() => makeView(rows));
  const { shown, isOutdated } = view.take(rows, options);
  useLayoutEffect(() => {
    if (!isLoading && !hasFailed) view.endFirstPage();
  }, [view, isLoading, hasFailed]);

  const [ON_TOP] = useState(() => () => {
    if (view.showAll()) redraw();
  });
  return {
    shown,
    isOutdated,
    ON_TOP,
    ON_PLACE: view.ON_PLACE,
    awaitFirstPage: view.awaitFirstPage,
  };
};
