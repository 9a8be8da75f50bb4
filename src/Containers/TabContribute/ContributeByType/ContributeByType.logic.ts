/*
 * Runs the list of one kind of contribution: its pages, and the edit and delete actions on an
 * entry. Opening the menu stores the entry as the selection, from which the action sheet and the
 * confirm dialog take their options and type. Editing leaves for a form at once, while deleting
 * first passes the dialog and then marks the entry by key until the server answers.
 */
import { ACTION_TYPE, useModalActionSheet } from '@/Components/ModalActionSheet';
import { useModalConfirm } from '@/Components/ModalDelete';
import { POST_TYPE } from '@/Config/posts';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { useMergingState } from '@/HOOK/useMergingState';
import { usePages } from '@/HOOK/usePages';
import { push, ROUTE_NAME } from '@/Navigation/service';
import { getPlaceKey } from '@/State/Location';
import { tellFailure } from '@/Utils/tellFailure';

import type { Props } from '.';
import {
  getMenuOptions,
  getModalDeleteType,
  getSelectionKey,
  SELECTED_DATA_TYPE,
  type Selection,
} from './selection';

const { LOCATION, GOODS, POST } = SELECTED_DATA_TYPE;

export const useContributeByTypeLogic = (props: Props) => {
  const { type, contributeList, total, createdCount } = props;
  const data = useDataToRef(props);
  const [{ selection, deleting }, setState] = useMergingState({
    selection: undefined as Selection | undefined,
    /** Keys of those that the server has been asked to delete. */
    deleting: [] as string[],
  });

  // An unknown total counts as more to load. With a total of 45, 20 rows leave more to ask for and
  // 45 rows end the list.
  const pages = usePages(
    {
      rows: contributeList,
      hasMore: total === undefined || contributeList.length < total,
      isNeeded: !!type,
      renewedBy: createdCount,
      ask({ offset, isRefresh, callback }) {
        const last = contributeList.at(-1);
        // Offset 0 asks for the first page. Later pages continue from the createdAt of the last
        // row; not every kind of entry has that field, hence the check, and null is turned into
        // undefined.
        const page = offset
          ? { createdAtLt: last && 'createdAt' in last ? (last.createdAt ?? undefined) : undefined }
          : { firstPage: true, isRefresh };
        props.getContributeByType({ type, offset, ...page, callback });
      },
    },
    [type],
  );

  const handlers = useHandlers({
    // The selection is set before the sheet opens, as the menu options depend on it. The sheet's
    // handlers are declared further down, which works because this runs on a press, after the hook
    // has finished.
    ON_OPEN_MODAL_ACTION_SHEET(selected: Selection) {
      setState({ selection: selected });
      modalActionSheetHandlers.ON_OPEN_MODAL_ACTION_SHEET();
    },
    // Whatever is neither goods nor a place is edited as a review, with an empty object if the
    // post has no location.
    ON_EDIT({ selectedDataType, selectedData }: Selection) {
      if (selectedDataType === GOODS) push(ROUTE_NAME.CONTRIBUTE_CREATE_GOODS, { data: selectedData });
      else if (selectedDataType === LOCATION) push(ROUTE_NAME.CREATE_LOCATION, { location: selectedData });
      else
        push(ROUTE_NAME.CREATE_LOCATION_REVIEW, {
          postIdEdit: selectedData.id,
          data: selectedData.location ?? {},
        });
    },
    ON_DELETE(selected: Selection) {
      const { selectedDataType, selectedData } = selected;
      // Computed before the request, so the callback removes this entry's key even if another
      // entry has been selected since.
      const key = getSelectionKey(selected);
      const { deleteGoods, deleteLocation, deletePost } = data.current;
      // The function form matters because deletions can overlap: with [a] pending, deleting b
      // gives [a, b], and the answer for a leaves [b].
      setState((former) => ({ deleting: [...former.deleting, key] }));
      const callback = (error?: unknown) => {
        // Runs on success and on failure alike, so an entry that could not be deleted becomes
        // usable again.
        setState((former) => ({ deleting: former.deleting.filter((other) => other !== key) }));
        // The request for a post tells of its failure itself.
        if (error && selectedDataType !== POST) tellFailure(error);
      };
      if (selectedDataType === GOODS) deleteGoods({ id: selectedData.id, callback });
      else if (selectedDataType === POST)
        deletePost({ postId: selectedData.id, postType: POST_TYPE.REVIEW, callback });
      else {
        // The name of the request field comes from getPlaceKey along with the id, so the id goes
        // out under the key that fits this place.
        const { keyId, id } = getPlaceKey(selectedData);
        deleteLocation({ [keyId]: id, callback });
      }
    },
  });

  const { renderModalActionSheet, modalActionSheetHandlers } = useModalActionSheet({
    options: getMenuOptions(selection),
    // Choosing delete only opens the confirm dialog; the request starts from onDelete below.
    onPress(action) {
      if (action === ACTION_TYPE.DELETE) modalConfirmHandlers.ON_OPEN_MODAL_CONFIRM();
      else if (selection && action === ACTION_TYPE.EDIT) handlers.ON_EDIT(selection);
    },
  });
  const { renderModalConfirm, modalConfirmHandlers } = useModalConfirm({
    type: getModalDeleteType(selection),
    onDelete: () => selection && handlers.ON_DELETE(selection),
  });
  return {
    pages,
    deleting,
    handlers,
    renderModals: () => [renderModalActionSheet(), renderModalConfirm()],
  };
};
