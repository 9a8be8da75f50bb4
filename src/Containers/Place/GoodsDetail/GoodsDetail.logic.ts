import { useRef, type ComponentRef } from 'react';
import type { FlatList, LayoutChangeEvent } from 'react-native';

import { ACTION_TYPE, useModalActionSheet } from '@/Components/ModalActionSheet';
import { useModalConfirm } from '@/Components/ModalDelete';
import { MODAL_DELETE_TYPE } from '@/Components/ModalDelete/constants';
import { NOOP } from '@/Constants/press';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { useMergingState } from '@/HOOK/useMergingState';
import { usePages } from '@/HOOK/usePages';
import { useRecord } from '@/HOOK/useRecord';
import { push, ROUTE_NAME } from '@/Navigation/service';
import type { GoodsCommentRecord } from '@/State/Goods';
import { tellFailure } from '@/Utils/tellFailure';

import type { Props } from '.';
import type { YourCommentRef } from './components';

export const useGoodsDetailLogic = (props: Props) => {
  const { id, commentList, total } = props;
  const data = useDataToRef(props);
  const [state, setState] = useMergingState({
    /** The one whose menu was opened last. */
    selectedComment: null as GoodsCommentRecord | null,
    /** The id of the comment that is being changed in the form. */
    updatingId: null as number | null,
    deletingId: null as number | null,
  });
  const listRef = useRef<ComponentRef<typeof FlatList<GoodsCommentRecord>>>(null);
  const yourCommentRef = useRef<YourCommentRef>(null);
  const formTop = useRef(0);

  const load = useRecord(id, (callback) => props.getGoodsById({ id, callback }));
  const pages = usePages(
    {
      rows: commentList,
      hasMore: commentList.filter(({ isUnsent }) => !isUnsent).length < total,
      isNeeded: id > 0,
      ask({ offset, isRefresh, callback }) {
        if (isRefresh) load.ON_RETRY();
        props.getCommentForGoods({ goodsId: id, offset, callback });
      },
    },
    [id],
  );

  const handlers = useHandlers({
    ON_EDIT_GOODS: () => push(ROUTE_NAME.CONTRIBUTE_CREATE_GOODS, { data: data.current.goods }),
    ON_DELETE_GOODS: (callback: (error?: unknown) => void) =>
      data.current.deleteGoods({ id: data.current.id, callback }),
    ON_FORM_LAYOUT: ({ nativeEvent }: LayoutChangeEvent) => void (formTop.current = nativeEvent.layout.y),
    ON_OPEN_MODAL_ACTION_SHEET(selectedComment: GoodsCommentRecord) {
      setState({ selectedComment });
      modalActionSheetHandlers.ON_OPEN_MODAL_ACTION_SHEET();
    },
    ON_PRESS_ACTION_SHEET(type: ACTION_TYPE, comment: GoodsCommentRecord | null) {
      if (!comment) return;
      if (type === ACTION_TYPE.DELETE) modalConfirmHandlers.ON_OPEN_MODAL_CONFIRM();
      if (type !== ACTION_TYPE.EDIT) return;
      setState({ updatingId: comment.id });
      yourCommentRef.current?.setUpdateComment(comment);
      listRef.current?.scrollToOffset({ offset: formTop.current, animated: true });
    },
    ON_END_UPDATING: () => setState({ updatingId: null }),
    ON_DELETE(comment: GoodsCommentRecord | null) {
      if (!comment) return;
      setState({ deletingId: comment.id });
      data.current.deleteComment({
        commentId: comment.id,
        goodsId: data.current.id,
        callback(error) {
          setState({ deletingId: null });
          tellFailure(error);
        },
      });
    },
    /** Sends a comment again that never reached the server. */
    ON_RETRY(comment: GoodsCommentRecord) {
      const { content, minPrice: price, currencyId, media: image } = comment;
      data.current.createComment({
        goodsId: data.current.id,
        previewData: comment,
        content: content ?? '',
        price,
        currencyId,
        image,
      });
    },
  });

  const { selectedComment } = state;
  const { renderModalActionSheet, modalActionSheetHandlers } = useModalActionSheet({
    onPress: (type) => handlers.ON_PRESS_ACTION_SHEET(type, selectedComment),
  });
  const { renderModalConfirm, modalConfirmHandlers } = useModalConfirm({
    type: MODAL_DELETE_TYPE.DELETE_COMMENT_GOODS,
    onDelete: () => handlers.ON_DELETE(selectedComment),
  });
  return {
    state,
    load,
    // A new comment belongs into view at once, though the reader is at the form and not at the top.
    pages: { ...pages, ON_PLACE: NOOP },
    handlers,
    refs: { listRef, yourCommentRef },
    renderModals: () => [renderModalActionSheet(), renderModalConfirm()],
  };
};
