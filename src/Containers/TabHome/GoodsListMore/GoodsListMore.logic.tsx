import { useRef } from 'react';

import { SHORT_PAUSE, useSearchText } from '@/Components/KivInputSearch/useSearchText';
import { ACTION_TYPE, useModalActionSheet } from '@/Components/ModalActionSheet';
import { useModalConfirm } from '@/Components/ModalDelete';
import { MODAL_DELETE_TYPE } from '@/Components/ModalDelete/constants';
import { useAppDispatch, useAppSelector } from '@/HOOK/useAppStore';
import { useHandlers } from '@/HOOK/useHandlers';
import { usePages } from '@/HOOK/usePages';
import { push, ROUTE_NAME } from '@/Navigation/service';
import { GoodsActions, GoodsSelectors, type GoodsDetailRecord } from '@/State/Goods';
import { tellFailure } from '@/Utils/tellFailure';

export const useGoodsListMoreLogic = (adId: number) => {
  const dispatch = useAppDispatch();
  const [q, ON_CHANGE_TEXT, field] = useSearchText(SHORT_PAUSE);
  const chosen = useRef<GoodsDetailRecord>(undefined);

  const rows = useAppSelector(GoodsSelectors.selectGoodsList(adId));
  const total = useAppSelector(GoodsSelectors.selectGoodsTotal(adId));
  const pages = usePages(
    {
      rows,
      hasMore: rows.length < total,
      ask: ({ offset, isRefresh, callback }) =>
        dispatch(GoodsActions.getRegionGoodsListRequest({ adId, q, offset, isRefresh, callback })),
    },
    [adId, q],
  );

  const { renderModalConfirm, modalConfirmHandlers } = useModalConfirm({
    type: MODAL_DELETE_TYPE.DELETE_GOODS,
    onDelete() {
      const id = chosen.current?.id;
      if (id) dispatch(GoodsActions.deleteGoodsRequest({ id, callback: tellFailure }));
    },
  });
  const { renderModalActionSheet, modalActionSheetHandlers } = useModalActionSheet({
    destructiveButtonIndex: 1,
    onPress(action) {
      if (action === ACTION_TYPE.EDIT) push(ROUTE_NAME.CONTRIBUTE_CREATE_GOODS, { data: chosen.current });
      if (action === ACTION_TYPE.DELETE) modalConfirmHandlers.ON_OPEN_MODAL_CONFIRM();
    },
  });
  const handlers = useHandlers({
    ON_CHANGE_TEXT,
    ON_OPTION(goods: GoodsDetailRecord) {
      chosen.current = goods;
      modalActionSheetHandlers.ON_OPEN_MODAL_ACTION_SHEET();
    },
  });
  const renderModals = () => (
    <>
      {renderModalActionSheet()}
      {renderModalConfirm()}
    </>
  );
  return { pages, field, handlers, renderModals };
};
