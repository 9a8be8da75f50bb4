import { TAB_BOOKMARK } from '@/Config/bookmarks';
import { t, type TextKey } from '@/Locales';
import { BookmarkActions } from '@/State/Bookmark';
import { showSuccessMessage } from '@/Utils/flashMessage';
import { tellFailure } from '@/Utils/tellFailure';

import { useAppDispatch } from './useAppStore';
import { useHandlers } from './useHandlers';
import { useOncePerTarget } from './useOncePerTarget';

/** The identifiers of what is saved, with an operation that hears the error or nothing. */
type Target = { callback?: (error?: unknown) => void; [identifier: string]: unknown };

/** Saves a location, a post or a voucher to the user's bookmarks, and tells how that went. */
export const useCreateBookmark = () => {
  const dispatch = useAppDispatch();
  const { isBusy, run } = useOncePerTarget();

  const save =
    (bookmarkType: TAB_BOOKMARK, savedText: TextKey) =>
    ({ callback, ...identifiers }: Target) =>
      run([bookmarkType, identifiers], callback, (end) => {
        const finish = (error?: unknown) => {
          end(error);
          if (error) tellFailure(error);
          else showSuccessMessage({ message: t(savedText) });
        };
        dispatch(BookmarkActions.createBookmarkRequest({ ...identifiers, bookmarkType, callback: finish }));
      });

  const createBookmarkHandlers = useHandlers({
    ON_SAVE_LOCATION_TO_BOOKMARK: save(TAB_BOOKMARK.LOCATION, 'common.saved'),
    ON_SAVE_POST_TO_BOOKMARK: save(TAB_BOOKMARK.POST, 'common.saved.post'),
    ON_SAVE_VOUCHER_TO_BOOKMARK: save(TAB_BOOKMARK.VOUCHER, 'common.saved'),
  });
  return { createBookmarkHandlers, createBookmarkLoading: isBusy };
};
