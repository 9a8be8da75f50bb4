import { ModalConfirmBlock } from '@/Components/ModalConfirmBlock';
import { useModalConfirm } from '@/Components/ModalDelete';
import { MODAL_DELETE_TYPE } from '@/Components/ModalDelete/constants';
import { useModalReport } from '@/Components/ModalReport/useModalReport';
import { useOpening } from '@/Components/modalKit/useOpening';
import { REPORT_TYPE } from '@/Config/reports';
import { useColors } from '@/HOOK/useColors';
import { useIsOnTop } from '@/HOOK/useIsOnTop';
import { t, type TextKey } from '@/Locales';
import { goBack, navigate, openInProfileTab, push, ROUTE_NAME } from '@/Navigation/service';
import { Colors } from '@/Themes';
import { tellFailure } from '@/Utils/tellFailure';

import type { Props } from '.';

type Option = { iconName: string; label: TextKey; color?: string; onPress: () => void };

export const useProfileOptionsLogic = ({ userId, isOwner, logout, blockUser }: Props) => {
  const { sunglow } = useColors();
  const isOnTop = useIsOnTop();
  const block = useOpening();
  const { renderModalConfirm, modalConfirmHandlers } = useModalConfirm({
    type: MODAL_DELETE_TYPE.LOGOUT,
    textBtnRight: t('common.logout'),
    onDelete: () => logout(),
  });
  const { renderModalReport, modalReportHandler } = useModalReport({
    reportType: REPORT_TYPE.REPORT_USER,
    targetId: userId,
  });
  const ON_BLOCK = () => {
    block.close();
    if (isOnTop()) goBack();
    blockUser({ targetUserId: userId, callback: tellFailure });
  };

  const shared: Option[] = [
    {
      iconName: 'person',
      label: 'common.personal.info',
      onPress: () => navigate(ROUTE_NAME.PROFILE_INFORMATION, { userId }),
    },
    {
      iconName: 'calendar',
      label: 'common.travel.plan',
      onPress: () => push(ROUTE_NAME.LIST_PLAN, { userId }),
    },
  ];
  const own: Option[] = [
    { iconName: 'layer', label: 'common.store', onPress: () => navigate(ROUTE_NAME.PROFILE_BOOKMARK) },
    { iconName: 'share', label: 'common.feedback', onPress: () => navigate(ROUTE_NAME.PROFILE_FEEDBACK) },
    { iconName: 'info', label: 'common.term', onPress: () => navigate(ROUTE_NAME.POLICY) },
    {
      iconName: 'setting',
      label: 'common.setting',
      onPress: () => openInProfileTab(ROUTE_NAME.PROFILE_SETTING),
    },
    {
      iconName: 'logout',
      label: 'common.logout',
      color: Colors.crimson,
      onPress: modalConfirmHandlers.ON_OPEN_MODAL_CONFIRM,
    },
  ];
  const ofOthers: Option[] = [
    {
      iconName: 'warning',
      label: 'common.report',
      color: sunglow,
      onPress: modalReportHandler.ON_OPEN_MODAL,
    },
    { iconName: 'bansvg', label: 'common.block', color: Colors.crimson, onPress: block.open },
  ];
  const renderDialogs = () => (
    <>
      {renderModalConfirm()}
      {renderModalReport()}
      {block.isNeeded && (
        <ModalConfirmBlock isVisible={block.isVisible} onCloseModal={block.close} onBlock={ON_BLOCK} />
      )}
    </>
  );
  return { optionsConfig: [...shared, ...(isOwner ? own : ofOthers)], renderDialogs };
};
