import { useAppDispatch, useAppSelector } from '@/HOOK/useAppStore';
import { usePages } from '@/HOOK/usePages';
import { ProfileActions, ProfileSelectors as S } from '@/State/Profile';

/** The signed-in user's posts of some days, by day. A search keeps its own beside those of an open month. */
export const usePostsByDay = (startTime: string, endTime: string, isSearch = false) => {
  const dispatch = useAppDispatch();
  const rows = useAppSelector(isSearch ? S.selectPostTimeSearch : S.selectPostTimeDetail);
  return usePages(
    {
      rows,
      hasMore: false,
      ask: ({ callback }) =>
        dispatch(ProfileActions.getPostTimeDetailRequest({ startTime, endTime, isSearch, callback })),
    },
    [startTime, endTime],
  );
};

/** The same for the areas that `q` names, or those of a country. */
export const usePostsByArea = (q: string, isSearch = false) => {
  const dispatch = useAppDispatch();
  const rows = useAppSelector(isSearch ? S.selectPostLocationSearch : S.selectPostLocationDetail);
  return usePages(
    {
      rows,
      hasMore: false,
      ask: ({ callback }) => dispatch(ProfileActions.getPostLocationDetailRequest({ q, isSearch, callback })),
    },
    [q],
  );
};
