import { useEffect, useRef } from 'react';

import type { Pages } from '@/HOOK/usePages';

/** Pages without those rows that fail the test. One that brings nothing to show is followed by the next. */
export const useSomePages = <Row extends object>(
  pages: Pages<Row>,
  isShown: (row: Row) => boolean,
): Pages<Row> => {
  const rows = pages.rows.filter(isShown);
  const shownBefore = useRef(0);
  useEffect(() => {
    if (pages.isLoading) shownBefore.current = pages.isLoadingMore ? rows.length : 0;
    else if (rows.length <= shownBefore.current) pages.ON_LOAD_MORE();
    // oxlint-disable-next-line react/exhaustive-deps -- only when a page has come
  }, [pages.isLoading]);
  return { ...pages, rows };
};
