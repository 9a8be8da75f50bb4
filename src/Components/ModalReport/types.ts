import type { REPORT_TYPE } from '@/Config/reports';
import type { TextKey } from '@/Locales';
import type { ReportActions } from '@/State/Report';

import type { ReportedPlace } from './reportKinds';

export type ModalReportViewProps = {
  isVisible: boolean;
  onCloseModal: () => void;
  reportType: REPORT_TYPE;
  targetId: number;
  /** The id fields of a reported place. */
  data?: ReportedPlace;
  /** Keys of the heading and of the line under it. */
  title?: TextKey;
  description?: TextKey;
  createReport: (payload: Parameters<typeof ReportActions.createReportRequest>[0]) => void;
};

export type ModalReportProps = Omit<ModalReportViewProps, 'createReport'>;
