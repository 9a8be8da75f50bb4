import { TAB_BOOKMARK } from '@/Config/bookmarks';
import { t, type TextKey } from '@/Locales';
import { BookmarkActions } from '@/State/Bookmark';
import { showSuccessMessage } from '@/Utils/flashMessage';

import { useAppDispatch } from './useAppStore';
import { useDataToRef } from './useDataToRef';
import { useHandlers } from './useHandlers';
import { useMergingState } from './useMergingState';

/** The identifiers of what is saved, with an operation that hears the error or nothing. */
type Target = { callback?: (error?: unknown) => void; [identifier: string]: unknown };

/** Saves a location, a post or a voucher to the user's bookmarks. */
export const useCreateBookmark = () => {
  const [{ loading }, setState] = useMergingState({ loading: false });
  const data = useDataToRef({ dispatch: useAppDispatch(), loading });

  const save =
    (bookmarkType: TAB_BOOKMARK, savedText: TextKey) =>
    ({ callback, ...identifiers }: Target) => {
      if (data.current.loading) return;
      setState({ loading: true });
      const finish = (error?: unknown) => {
        setState({ loading: false });
        callback?.(error);
        if (!error) showSuccessMessage({ message: t(savedText) });
      };
      data.current.dispatch(
        BookmarkActions.createBookmarkRequest({ ...identifiers, bookmarkType, callback: finish }),
      );
    };

  const createBookmarkHandlers = useHandlers({
    ON_SAVE_LOCATION_TO_BOOKMARK: save(TAB_BOOKMARK.LOCATION, 'common.saved'),
    ON_SAVE_POST_TO_BOOKMARK: save(TAB_BOOKMARK.POST, 'common.saved.post'),
    ON_SAVE_VOUCHER_TO_BOOKMARK: save(TAB_BOOKMARK.VOUCHER, 'common.saved'),
  });
  return { createBookmarkHandlers, createBookmarkLoading: loading };
};
