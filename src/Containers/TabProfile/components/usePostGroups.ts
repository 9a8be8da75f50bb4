import { useAppDispatch, useAppSelector } from '@/HOOK/useAppStore';
import { usePages } from '@/HOOK/usePages';
import { useSharedRows } from '@/HOOK/useSharedRows';
import { ProfileActions, ProfileSelectors as S } from '@/State/Profile';

const LISTS = {
  postTimeDetail: S.selectPostTimeDetail,
  postTimeSearch: S.selectPostTimeSearch,
  postLocationDetail: S.selectPostLocationDetail,
  postLocationSearch: S.selectPostLocationSearch,
};

/** The rows of a list as long as it shows what the screen asks for. */
const useGroups = (list: keyof typeof LISTS, shown: string, clear?: () => void) =>
  useSharedRows(useAppSelector(LISTS[list]), useAppSelector(S.selectGroupsShown(list)) === shown, clear);

/** The signed-in user's posts of some days, by day. A search keeps its own beside those of an open month. */
export const usePostsByDay = (startTime: string, endTime: string, isSearch = false) => {
  const dispatch = useAppDispatch();
  const { rows, isNeeded } = useGroups(
    isSearch ? 'postTimeSearch' : 'postTimeDetail',
    startTime,
    isSearch ? undefined : () => dispatch(ProfileActions.resetPostTimeDetail()),
  );
  return usePages(
    {
      rows,
      hasMore: false,
      isNeeded,
      ask: ({ callback }) =>
        dispatch(ProfileActions.getPostTimeDetailRequest({ startTime, endTime, isSearch, callback })),
    },
    [startTime, endTime],
  );
};

/** The same for the areas that `q` names, or those of a country. */
export const usePostsByArea = (q: string, isSearch = false) => {
  const dispatch = useAppDispatch();
  const { rows, isNeeded } = useGroups(
    isSearch ? 'postLocationSearch' : 'postLocationDetail',
    q,
    isSearch ? undefined : () => dispatch(ProfileActions.resetPostLocationDetail()),
  );
  return usePages(
    {
      rows,
      hasMore: false,
      isNeeded,
      ask: ({ callback }) => dispatch(ProfileActions.getPostLocationDetailRequest({ q, isSearch, callback })),
    },
    [q],
  );
};
