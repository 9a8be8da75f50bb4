import { useLayoutEffect, useReducer, useState } from 'react';

import { KeyExtractor } from '@/Constants/lists';
import { isEqual } from '@/Utils/isEqual';

import type { ListPlace } from './useListPlace';

type Change<Row> = {
  shown: readonly Row[];
  /** What the store held before, and now. */
  former: readonly Row[];
  rows: readonly Row[];
  /** The list has been asked for anew: rows that its first page lacks may still be in the next ones. */
  isFirstPage: boolean;
};

const noRows: readonly never[] = [];

/**
 * The rows for somebody who reads further down: what they see keeps its order and its place. What is new above
 * it waits, what was taken away goes, further rows follow.
 */
export const keepRows = <Row extends object>({ shown, former, rows, isFirstPage }: Change<Row>) => {
  const current = new Map(rows.map((row, index) => [KeyExtractor(row, index), row]));
  const gone = new Set(isFirstPage ? [] : former.map(KeyExtractor).filter((key) => !current.has(key)));
  const keptKeys = shown.map(KeyExtractor).filter((key) => !gone.has(key));
  const old = new Map(shown.map((row, index) => [KeyExtractor(row, index), row]));
  const kept = new Set(keptKeys);
  const keys = [...current.keys()];
  const start = keys.findIndex((key) => kept.has(key));
  const further = keys.slice(Math.max(0, start)).filter((key) => !kept.has(key));
  return [...keptKeys, ...further].map((key) => current.get(key) ?? old.get(key)!);
};

/**
 * The rows of a list that now ends sooner, behind its new end: while this one was covered, another screen has
 * asked for the same list and has read less far. A single missing row was probably deleted.
 */
export const findCutRows = <Row extends object>(former: readonly Row[], rows: readonly Row[]) => {
  const lastKey = rows.length > 0 && KeyExtractor(rows.at(-1)!, rows.length - 1);
  const cut = former.slice(former.findIndex((row, index) => KeyExtractor(row, index) === lastKey) + 1);
  return cut.length > 1 && cut.length < former.length ? cut : noRows;
};

const addCutRows = <Row extends object>(rows: readonly Row[], cut: readonly Row[]) => {
  const keys = new Set(rows.map(KeyExtractor));
  return [...rows, ...cut.filter((row, index) => !keys.has(KeyExtractor(row, index)))];
};

type Circumstances = {
  /** True only in the render in which the list becomes another one. */
  isOtherList: boolean;
  hasFailed: boolean;
  /** The user is on another screen. */
  isCovered: boolean;
};

/** Decides what a list shows of the rows that the store holds. */
const makeView = <Row extends object>(start: readonly Row[]) => {
  let held = start;
  /** What the store held, and behind it what it has lost to another screen. */
  let rows = start;
  let cut: readonly Row[] = noRows;
  let shown = start;
  let isFirstPage = true;
  /** Rows of the list that was shown before, until those of this one are there. */
  let otherRows: readonly Row[] | undefined;
  let areOthersGone = false;
  let place: ListPlace | undefined;

  return {
    take(given: readonly Row[], { isOtherList, hasFailed, isCovered }: Circumstances) {
      if (isOtherList) otherRows = rows;
      if (given !== held) {
        held = given;
        if (isCovered && !isFirstPage && cut.length === 0) cut = findCutRows(rows, given);
        const now = cut.length > 0 ? addCutRows(given, cut) : given;
        const isFree = !!otherRows || !place || place.isAtTop();
        shown = isFree ? now : keepRows({ shown, former: rows, rows: now, isFirstPage });
        rows = now;
      }
      const isOutdated = !!otherRows && isEqual(otherRows, rows);
      // After a failure the answers to another question must not stay.
      areOthersGone = isOutdated && (hasFailed || areOthersGone);
      return { shown: areOthersGone ? noRows : shown, isOutdated };
    },
    expectFirstPage() {
      isFirstPage = true;
      cut = noRows;
    },
    endFirstPage() {
      isFirstPage = false;
      otherRows = undefined;
    },
    /** Whether that changes what is shown. */
    showAll() {
      const isChanged = shown !== rows;
      shown = rows;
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
    expectFirstPage: view.expectFirstPage,
  };
};
