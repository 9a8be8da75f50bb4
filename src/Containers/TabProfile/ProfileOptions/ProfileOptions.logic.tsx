import { useBlockUser } from '@/Components/ModalConfirmBlock/useBlockUser';
import { useModalConfirm } from '@/Components/ModalDelete';
import { MODAL_DELETE_TYPE } from '@/Components/ModalDelete/constants';
import { useModalReport } from '@/Components/ModalReport/useModalReport';
import { REPORT_TYPE } from '@/Config/reports';
import { useAppSelector } from '@/HOOK/useAppStore';
import { useColors } from '@/HOOK/useColors';
import { useIsOnTop } from '@/HOOK/useIsOnTop';
import { t, type TextKey } from '@/Locales';
import { goBack, navigate, openInProfileTab, push, ROUTE_NAME } from '@/Navigation/service';
import { MessageSelectors } from '@/State/Message';
import { PostSelectors } from '@/State/Post';
import { Colors } from '@/Themes';

import type { Props } from '.';

type Option = { iconName: string; label: TextKey; color?: string; onPress: () => void };

/** A log-out names what has not been sent yet. */
const getLogoutQuestion = (isSendingPost: boolean, hasUnsentMessages: boolean) => {
  if (isSendingPost && hasUnsentMessages) return MODAL_DELETE_TYPE.LOGOUT_WITH_BOTH;
  if (hasUnsentMessages) return MODAL_DELETE_TYPE.LOGOUT_WITH_MESSAGES;
  return isSendingPost ? MODAL_DELETE_TYPE.LOGOUT_WHILE_POSTING : MODAL_DELETE_TYPE.LOGOUT;
};

export const useProfileOptionsLogic = ({ userId, isOwner, logout }: Props) => {
  const { sunglow } = useColors();
  const isOnTop = useIsOnTop();
  const isSendingPost = useAppSelector(PostSelectors.selectIsSendingPost);
  const hasUnsentMessages = useAppSelector(MessageSelectors.selectHasUnsentMessages);
  const { renderBlockUser, ON_BLOCK_PRESS } = useBlockUser(() => {
    if (isOnTop()) goBack();
  });
  const { renderModalConfirm, modalConfirmHandlers } = useModalConfirm({
    type: getLogoutQuestion(isSendingPost, hasUnsentMessages),
    textBtnRight: t('common.logout'),
    onDelete: () => logout(),
  });
  const { renderModalReport, modalReportHandler } = useModalReport({
    reportType: REPORT_TYPE.REPORT_USER,
    targetId: userId,
  });

  const shared: Option[] = [
    {
      iconName: 'person',
      label: 'common.personal.info',
      onPress: () => push(ROUTE_NAME.PROFILE_INFORMATION, { userId }),
    },
    {
      iconName: 'calendar',
      label: 'common.travel.plan',
      onPress: () => push(ROUTE_NAME.LIST_PLAN, { userId }),
    },
  ];
  const own: Option[] = [
    { iconName: 'layer', label: 'common.store', onPress: () => push(ROUTE_NAME.PROFILE_BOOKMARK) },
    { iconName: 'share', label: 'common.feedback', onPress: () => push(ROUTE_NAME.PROFILE_FEEDBACK) },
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
    {
      iconName: 'bansvg',
      label: 'common.block',
      color: Colors.crimson,
      onPress: () => ON_BLOCK_PRESS(userId),
    },
  ];
  const renderDialogs = () => (
    <>
      {renderModalConfirm()}
      {renderModalReport()}
      {renderBlockUser()}
    </>
  );
  return { optionsConfig: [...shared, ...(isOwner ? own : ofOthers)], renderDialogs };
};
