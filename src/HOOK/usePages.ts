import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useLayoutEffect, useRef, useState } from 'react';

import { checkIsThere, KeyExtractor } from '@/Constants/lists';
import { t } from '@/Locales';
import { isEqual } from '@/Utils/isEqual';
import { beginAttempt, endAttempts } from '@/Utils/retryOffers';
import { checkIsClosed, checkIsUnanswered, tellFailure } from '@/Utils/tellFailure';

import { useAskingUser } from './useAskingUser';
import { useDataToRef } from './useDataToRef';
import { useEmptied } from './useEmptied';
import { useHandlers } from './useHandlers';
import { useMergingState } from './useMergingState';
import { usePagesLine } from './usePagesLine';
import { usePagesRows } from './usePagesRows';

export type PageRequest = {
  /** How many rows stand before this page; with 0 the list is asked for anew. */
  offset: number;
  /** The user has pulled the list. */
  isRefresh: boolean;
  /** To be called in every case, an error first. */
  callback: (error?: unknown) => void;
};

type Options<Row> = {
  /**
   * What the store holds: all that the service has sent, so that the next page begins where this one ended. They are
   * its own records, not copies: by them a row that was taken away is told from one that may still come.
   */
  rows?: readonly Row[] | null;
  /** Leaves others out, without a gap in the pages. Entries of records that are gone are left out anyway. */
  isShown?: (row: Row) => boolean;
  /** Whether the server has more. Where nobody can tell, a page that brings nothing ends the list. */
  hasMore?: boolean;
  ask: (page: PageRequest) => void;
  /** False while there is nothing to ask for, such as an empty search text. */
  isNeeded?: boolean;
  /** Asks for the list anew whenever it changes, such as a count of what was created, and keeps the reader's place. */
  renewedBy?: unknown;
};

const noRows: readonly never[] = [];
const atRest = { isLoading: false, isPulled: false, hasFailed: false, isGone: false };
const showAll = () => true;

/** The same list as before where it holds the same rows, so that nothing is drawn anew for it. */
const makeSelection = <Row extends object>() => {
  let selected: readonly Row[] = noRows;
  return (rows: readonly Row[], isShown: (row: Row) => boolean) => {
    const now = rows.filter((row) => checkIsThere(row) && isShown(row));
    const isSame = now.length === selected.length && now.every((row, index) => row === selected[index]);
    if (!isSame) selected = now.length === rows.length ? rows : now;
    return selected;
  };
};

const getLastKey = (rows: readonly object[]) =>
  rows.length > 0 ? KeyExtractor(rows.at(-1)!, rows.length - 1) : undefined;

/**
 * Asks for a list page by page: anew at first and for another user, further when its end is reached. With a member of
 * `dependsOn` it becomes another list, which begins at its top. Give what it returns to the list as `pages`.
 */
export const usePages = <Row extends object>(options: Options<Row>, dependsOn: readonly unknown[] = []) => {
  const { ask, hasMore = true, isNeeded = true, isShown = showAll, renewedBy } = options;
  const rows = options.rows ?? noRows;
  const [state, setState] = useMergingState({
    ...atRest,
    isLoading: isNeeded,
    /** The last row when a further page was asked for. If it is still the last one afterwards, that page was empty. */
    askedAfter: undefined as string | undefined,
    /** How many rows the first page has brought, once a further one was asked for. */
    firstPage: Infinity,
    /** How far newer records have moved that page back. */
    moved: 0,
  });
  const { isLoading, isPulled, hasFailed, isGone, askedAfter, firstPage, moved } = state;
  const wasEmpty = askedAfter !== undefined && askedAfter === getLastKey(rows);
  // That page has brought rows. The list may end at the same row again, cut by a first page for another screen.
  if (!isLoading && askedAfter !== undefined && !wasEmpty) setState({ askedAfter: undefined });
  // Where the server counts more, newer records may have filled that page with known ones. Those end where the page
  // lies as far behind the known rows as there are any.
  const isOver = !hasMore || (wasEmpty && (!options.hasMore || moved >= rows.length));

  const [knownFilter, setKnownFilter] = useState(dependsOn);
  const isOtherList = !isEqual(knownFilter, dependsOn);
  if (isOtherList) setKnownFilter(dependsOn);
  const userId = useAskingUser();
  const navigation = useContext(NavigationContext);
  const isWhole = !hasMore || (isOver && !isLoading);
  const isCovered = navigation?.isFocused() === false;
  const view = usePagesRows({ rows, isOtherList, isWhole, isCovered, isLoading, hasFailed });
  const [select] = useState(makeSelection<Row>);
  const shown = select(view.shown, isShown);

  const data = useDataToRef({
    ask,
    isLoading,
    hasFailed,
    isOver,
    wasEmpty,
    firstPage,
    moved,
    rows,
    isOutdated: view.isOutdated,
    shown,
  });
  const shownWhenAsked = useRef(0);
  const newest = useRef<PageRequest>(undefined);

  const handlers = useHandlers({
    ask(offset: number, isRefresh = false) {
      const callback = (error?: unknown) => {
        // Otherwise a newer request has taken over, or the user has left.
        if (newest.current !== page) return;
        setState({ ...atRest, hasFailed: !!error, isGone: checkIsClosed(error) });
        if (!error || offset > 0 || data.current.shown.length === 0 || data.current.isOutdated) return;
        if (navigation?.isFocused() === false) return;
        // The list asks again by itself when a lost line is back; what is gone does not come back.
        if (checkIsUnanswered(error) || checkIsClosed(error)) tellFailure(error);
        else offerRetry(t('policy.error'), handlers.ON_REFRESH);
      };
      const page = { offset, isRefresh, callback };
      newest.current = page;
      shownWhenAsked.current = offset > 0 ? data.current.shown.length : 0;
      if (offset === 0) view.awaitFirstPage();
      const offerRetry = beginAttempt(handlers);
      setState({
        isLoading: true,
        isPulled: isRefresh,
        hasFailed: false,
        isGone: false,
        askedAfter: offset > 0 ? getLastKey(data.current.rows) : undefined,
        firstPage: offset > 0 ? Math.min(offset, data.current.firstPage) : Infinity,
        moved: offset > 0 ? offset - data.current.rows.length : 0,
      });
      data.current.ask(page);
    },
    ON_REFRESH() {
      if (data.current.isLoading && newest.current?.offset === 0) setState({ isPulled: true });
      else handlers.ask(0, true);
    },
    ON_RETRY() {
      const now = data.current;
      if (now.hasFailed) handlers.ask(newest.current?.offset ? now.rows.length + now.moved : 0);
    },
    /** Does nothing while a page is on its way, has failed or was the last: lists call this often. */
    ON_LOAD_MORE() {
      const { rows: held, ...now } = data.current;
      if (now.isLoading || now.hasFailed || now.isOver || held.length === 0) return;
      handlers.ask(held.length + now.moved + (now.wasEmpty ? now.firstPage : 0));
    },
  });

  // The offer to try again would follow the user to other screens.
  useEffect(() => navigation?.addListener('blur', () => endAttempts(handlers)), [navigation, handlers]);
  useLayoutEffect(() => {
    if (isNeeded) handlers.ask(0);
    else setState(atRest);
    return () => {
      newest.current = undefined;
      endAttempts(handlers);
    };
  }, [handlers, setState, knownFilter, isNeeded, userId, renewedBy]);
  useLayoutEffect(() => {
    // A list reports its end only once. When a page has added nothing to what is shown (its rows are known
    // already, or their records are gone), the next one is asked for here.
    const isUnchanged = shown.length <= shownWhenAsked.current;
    if (!isLoading && newest.current && isUnchanged) handlers.ON_LOAD_MORE();
    // oxlint-disable-next-line react/exhaustive-deps -- only when a page has come
  }, [isLoading]);
  useEmptied({ isEmpty: shown.length === 0, isLoading, request: newest }, () => {
    if (rows.length > 0) handlers.ON_LOAD_MORE();
    else if (!isOver && newest.current) handlers.ask(0);
  });
  const isOffline = usePagesLine(hasFailed, handlers.ON_RETRY);

  return {
    rows: shown,
    isLoading,
    /** A further page is on its way. */
    isLoadingMore: isLoading && askedAfter !== undefined,
    isPulled,
    hasFailed,
    /** It has failed because what the list belongs to is no longer there, or closed to the user. */
    isGone,
    isOffline,
    /** The rows are still those of the former filter. */
    isOutdated: view.isOutdated,
    /** All of a list that is longer than a page has been shown. */
    isAtEnd: !isLoading && !hasFailed && isOver && rows.length > firstPage,
    filter: knownFilter,
    ON_PLACE: view.ON_PLACE,
    ON_TOP: view.ON_TOP,
    ON_REFRESH: handlers.ON_REFRESH,
    ON_RETRY: handlers.ON_RETRY,
    ON_LOAD_MORE: handlers.ON_LOAD_MORE,
  };
};

export type Pages<Row extends object> = ReturnType<typeof usePages<Row>>;
