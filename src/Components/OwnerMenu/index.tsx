import { useState } from 'react';

import { MenuButton } from '@/Components/MenuButton';
import { ACTION_TYPE, useModalActionSheet } from '@/Components/ModalActionSheet';
import { useModalConfirm } from '@/Components/ModalDelete';
import { useModalReport } from '@/Components/ModalReport/useModalReport';
import { REPORT_TYPE } from '@/Config/reports';
import { useAppSelector } from '@/HOOK/useAppStore';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { goBack, noteScreen, push, ROUTE_NAME } from '@/Navigation/service';
import { getPlaceKey, type PlaceIds } from '@/State/Location';
import { ProfileSelectors } from '@/State/Profile';
import { isEqualWithoutNil } from '@/Utils/comparisons';
import { tellFailure } from '@/Utils/tellFailure';

import { getMenuOptions, MENU_LOOKS, type ContributionKind } from './looks';

type OwnerMenuProps = {
  kind: ContributionKind;
  creatorId?: number | null;
  /** Names a place that is reported. */
  ids?: PlaceIds;
  onEdit: () => void;
  /** Asks the server. After a success the screen is left, unless the user has gone elsewhere. */
  onDelete: (callback: (error?: unknown) => void) => void;
};

/**
 * The menu in the header of a contributed record: its creator edits and deletes it, everybody else sees who made
 * it and may report it.
 */
export const OwnerMenu = withMemo((props: OwnerMenuProps) => {
  const { kind, creatorId, ids, onEdit, onDelete } = props;
  const currentUserId = useAppSelector(ProfileSelectors.selectCurrentUserId);
  const isOwner = isEqualWithoutNil(creatorId, currentUserId);
  const [isDeleting, setIsDeleting] = useState(false);

  const remove = () => {
    const isStillHere = noteScreen();
    setIsDeleting(true);
    onDelete((error) => {
      setIsDeleting(false);
      if (error) tellFailure(error);
      else if (isStillHere()) goBack();
    });
  };
  const { renderModalConfirm, modalConfirmHandlers } = useModalConfirm({
    type: MENU_LOOKS[kind].question,
    onDelete: remove,
  });
  const { renderModalReport, modalReportHandler } = useModalReport({
    reportType: REPORT_TYPE.REPORT_LOCATION,
    targetId: getPlaceKey(ids).id ?? 0,
    data: ids,
    title: 'modal.report.location.title',
    description: 'modal.report.location.description',
  });

  const { CREATOR, EDIT, DELETE, REPORT } = ACTION_TYPE;
  const actions: Partial<Record<ACTION_TYPE, () => void>> = {
    [EDIT]: onEdit,
    [DELETE]: modalConfirmHandlers.ON_OPEN_MODAL_CONFIRM,
    [CREATOR]: () =>
      void (creatorId && push(ROUTE_NAME.OTHER_PROFILE, { userId: creatorId, isGoBack: true })),
    [REPORT]: modalReportHandler.ON_OPEN_MODAL,
  };
  const options = getMenuOptions({ kind, isOwner, hasCreator: !!creatorId });
  const { renderModalActionSheet, modalActionSheetHandlers } = useModalActionSheet({
    options,
    destructiveButtonIndex: options.findIndex(({ type }) => type === DELETE || type === REPORT),
    onPress: (type) => actions[type]?.(),
  });

  // Nothing to choose from.
  if (options.length < 2) return null;
  return (
    <>
      <MenuButton loading={isDeleting} onPress={modalActionSheetHandlers.ON_OPEN_MODAL_ACTION_SHEET} />
      {renderModalActionSheet()}
      {renderModalConfirm()}
      {renderModalReport()}
    </>
  );
});
