/*
 * Joins an action sheet and a delete confirmation into one menu for a chosen place. Opening the
 * menu stores the place first and then shows the sheet; editing leads on to the form, deleting to
 * the confirmation, and only that one sends the request. The caller has to put the result of
 * renderMenu into its tree, or neither modal can appear.
 */
import { useState } from 'react';

import { ACTION_TYPE, useModalActionSheet } from '@/Components/ModalActionSheet';
import { useModalConfirm } from '@/Components/ModalDelete';
import { MODAL_DELETE_TYPE } from '@/Components/ModalDelete/constants';
import { useAppDispatch, useAppSelector } from '@/HOOK/useAppStore';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { push, ROUTE_NAME } from '@/Navigation/service';
import {
  PersonalLocationActions,
  PersonalLocationSelectors,
  type PersonalLocationRecord,
} from '@/State/PersonalLocation';
import { tellFailure } from '@/Utils/tellFailure';

/** Lets the user change or delete one of their places. */
export const usePersonalLocationMenu = () => {
  const dispatch = useAppDispatch();
  const isDeleting = useAppSelector(PersonalLocationSelectors.selectDeletingPersonalLocation);
  // Stays set after the menu has closed, since the confirmation still needs it; the next opening
  // replaces it.
  const [place, setPlace] = useState<PersonalLocationRecord>();
  // The modals answer long after the press that chose the place, so their callbacks read it
  // through this ref and not from the render that created them.
  const data = useDataToRef({ place });

  const { renderModalConfirm, modalConfirmHandlers } = useModalConfirm({
    type: MODAL_DELETE_TYPE.DELETE_PERSONAL_LOCATION,
    isDeleting,
    // Without a chosen place, or with an id of 0, no request is sent.
    onDelete() {
      const personalLocationId = data.current.place?.id;
      if (!personalLocationId) return;
      dispatch(PersonalLocationActions.deleteLocationRequest({ personalLocationId, callback: tellFailure }));
    },
  });
  // Comes after the confirmation hook because choosing to delete calls that hook's handlers.
  const { renderModalActionSheet, modalActionSheetHandlers } = useModalActionSheet({
    onPress(type) {
      const { place: personalLocation } = data.current;
      if (type === ACTION_TYPE.EDIT) push(ROUTE_NAME.CREATE_PERSONAL_LOCATION, { personalLocation });
      else if (type === ACTION_TYPE.DELETE) modalConfirmHandlers.ON_OPEN_MODAL_CONFIRM();
    },
  });
  const { openMenu } = useHandlers({
    openMenu(chosen: PersonalLocationRecord) {
      setPlace(chosen);
      modalActionSheetHandlers.ON_OPEN_MODAL_ACTION_SHEET();
    },
  });
  const renderMenu = () => (
    <>
      {renderModalActionSheet()}
      {renderModalConfirm()}
    </>
  );
  return { openMenu, renderMenu };
};
