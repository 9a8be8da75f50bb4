import { useEffect, useState } from 'react';

import { useLeaveQuestion } from '@/Components/QuestionModal/useLeaveQuestion';
import { useAppDispatch, useAppSelector } from '@/HOOK/useAppStore';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useDebounced } from '@/HOOK/useDebounced';
import { useHandlers } from '@/HOOK/useHandlers';
import { usePages } from '@/HOOK/usePages';
import { CreatePlanActions as A, CreatePlanSelectors as S } from '@/State/CreatePlan';

import { KINDS } from './kinds';

/** Milliseconds without typing until the search starts by itself, as in the other searches. */
const PAUSE_MS = 500;

/** Asks before the user leaves without "Done" and loses what they have chosen. */
const useChoiceQuestion = () => {
  const days = useAppSelector(S.selectLocationAddedTempJson);
  const plan = useAppSelector(S.selectLocationAddedList);
  const chosen = Object.values(days).flat();
  const known = new Set(plan.flatMap((row) => (row.isMilestone ? [] : row.listId)));
  const isNeeded = chosen.length !== known.size || chosen.some(({ listId }) => !known.has(listId));
  return useLeaveQuestion({ isNeeded });
};

export const useChooseLocationForPlanLogic = () => {
  const dispatch = useAppDispatch();
  const [index, setIndex] = useState(0);
  const [typed, setTyped] = useState('');
  const kind = KINDS[index]!;

  const textSearch = useAppSelector(S.selectTextSearch);
  const isBookmark = useAppSelector(S.selectIsBookmark);
  const selectedDay = useAppSelector(S.selectSelectedDay);
  const ofDay = useAppSelector(S.selectLocationAddedTempBySelectedDay);
  const rows = useAppSelector(S.selectLocationByLocationType(kind.key));
  const total = useAppSelector(S.selectTotalByLocationType(kind.key));
  // Without a search the places that the day has already are shown.
  const isSearch = !!textSearch || isBookmark;
  const pages = usePages(
    {
      rows,
      hasMore: rows.length < total,
      isNeeded: isSearch,
      ask: ({ offset, callback }) =>
        dispatch(A.searchLLocationRequest({ q: textSearch, locationKey: kind.key, offset, callback })),
    },
    [kind.key, textSearch, isBookmark],
  );

  useEffect(() => {
    dispatch(A.assignSelectedLocationToTempLocation());
    return () => void dispatch(A.resetAddLocationInfo());
  }, [dispatch]);

  const { leave, renderLeaveQuestion } = useChoiceQuestion();
  const data = useDataToRef({ typed });
  const search = () => void dispatch(A.setTextSearch(data.current.typed.trim()));
  const searchSoon = useDebounced(search, PAUSE_MS);
  const handlers = useHandlers({
    ON_SUBMIT() {
      dispatch(A.assignTempLocationToSelectedLocation());
      leave();
    },
    ON_CHANGE_TEXT(text: string) {
      setTyped(text);
      if (text) searchSoon();
      else dispatch(A.setTextSearch(''));
    },
    ON_SUBMIT_EDITING: search,
    ON_CHANGE_INDEX(next: number) {
      setIndex(next);
      search();
    },
    ON_PRESS_BOOKMARK: () => void dispatch(A.toggleIsBookmark()),
  });
  const chosen = ofDay.filter(({ locationType }) => locationType === kind.locationType);
  return {
    state: { index, isSearch, isBookmark, selectedDay },
    kind,
    chosen,
    pages,
    renderLeaveQuestion,
    handlers,
  };
};
