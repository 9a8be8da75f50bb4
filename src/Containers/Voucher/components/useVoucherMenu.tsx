import { useState } from 'react';

import { ACTION_TYPE, OPTIONS_DEFAULT, useModalActionSheet } from '@/Components/ModalActionSheet';
import { useModalConfirm } from '@/Components/ModalDelete';
import { MODAL_DELETE_TYPE } from '@/Components/ModalDelete/constants';
import { useAppDispatch } from '@/HOOK/useAppStore';
import { noteScreen, push, ROUTE_NAME } from '@/Navigation/service';
import { VoucherActions } from '@/State/Voucher';
import { tellFailure } from '@/Utils/tellFailure';

/** Lets the creator of a voucher change or delete it; `onDeleted` is called while they still look at the same screen. */
export const useVoucherMenu = (onDeleted?: () => void) => {
  const dispatch = useAppDispatch();
  const [voucherId, setVoucherId] = useState<number>();
  const { renderModalConfirm, modalConfirmHandlers } = useModalConfirm({
    type: MODAL_DELETE_TYPE.DELETE_VOUCHER,
    onDelete() {
      if (!voucherId) return;
      const isStillHere = noteScreen();
      const callback = (error?: unknown) => {
        if (error) tellFailure(error);
        else if (isStillHere()) onDeleted?.();
      };
      dispatch(VoucherActions.deleteVoucherRequest({ voucherId, callback }));
    },
  });
  const { renderModalActionSheet, modalActionSheetHandlers } = useModalActionSheet({
    options: OPTIONS_DEFAULT,
    onPress(type) {
      if (type === ACTION_TYPE.EDIT) push(ROUTE_NAME.CREATE_VOUCHER, { voucherId });
      if (type === ACTION_TYPE.DELETE) modalConfirmHandlers.ON_OPEN_MODAL_CONFIRM();
    },
  });
  const openVoucherMenu = (id: number) => {
    setVoucherId(id);
    modalActionSheetHandlers.ON_OPEN_MODAL_ACTION_SHEET();
  };
  const renderVoucherMenu = () => (
    <>
      {renderModalActionSheet()}
      {renderModalConfirm()}
    </>
  );
  return { openVoucherMenu, renderVoucherMenu };
};
