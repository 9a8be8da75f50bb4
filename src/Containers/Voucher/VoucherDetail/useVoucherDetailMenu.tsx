import { ACTION_TYPE, useModalActionSheet } from '@/Components/ModalActionSheet';
import { useModalReport } from '@/Components/ModalReport/useModalReport';
import { REPORT_TYPE } from '@/Config/reports';
import { goBack } from '@/Navigation/service';

import type { Props } from '.';
import { useVoucherMenu } from '../components/useVoucherMenu';

const FOR_OTHERS = [
  { type: ACTION_TYPE.REPORT, label: 'common.report' },
  { type: ACTION_TYPE.CLOSE, label: 'common.close' },
] as const;

/** Its creator may change the voucher, others may report it. */
export const useVoucherDetailMenu = ({ voucherId, isOwner }: Props) => {
  const { openVoucherMenu, renderVoucherMenu } = useVoucherMenu(goBack);
  const { renderModalReport, modalReportHandler } = useModalReport({
    reportType: REPORT_TYPE.REPORT_VOUCHER,
    targetId: voucherId,
    title: 'modal.report.voucher.title',
  });
  const { renderModalActionSheet, modalActionSheetHandlers } = useModalActionSheet({
    options: [...FOR_OTHERS],
    onPress: modalReportHandler.ON_OPEN_MODAL,
  });
  const renderMenu = () => (
    <>
      {renderVoucherMenu()}
      {renderModalActionSheet()}
      {renderModalReport()}
    </>
  );
  const openMenu = () =>
    isOwner ? openVoucherMenu(voucherId) : modalActionSheetHandlers.ON_OPEN_MODAL_ACTION_SHEET();
  return { openMenu, renderMenu };
};
