import { useState } from 'react';

import { useModalConfirm } from '@/Components/ModalDelete';
import { MODAL_DELETE_TYPE } from '@/Components/ModalDelete/constants';
import { useAppDispatch } from '@/HOOK/useAppStore';
import { BookmarkActions } from '@/State/Bookmark';
import { tellFailure } from '@/Utils/tellFailure';

type Deleted = Parameters<typeof BookmarkActions.deleteBookmarkRequest>[0];

/** Asks before something is no longer saved. */
export const useDeleteBookmark = () => {
  const dispatch = useAppDispatch();
  const [chosen, setChosen] = useState<Deleted>();
  const { renderModalConfirm, modalConfirmHandlers } = useModalConfirm({
    type: MODAL_DELETE_TYPE.DELETE_BOOKMARK,
    onDelete() {
      if (chosen) dispatch(BookmarkActions.deleteBookmarkRequest({ ...chosen, callback: tellFailure }));
    },
  });
  const deleteBookmark = (bookmark: Deleted) => {
    setChosen(bookmark);
    modalConfirmHandlers.ON_OPEN_MODAL_CONFIRM();
  };
  return { deleteBookmark, renderModalConfirm };
};
