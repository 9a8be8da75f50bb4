import { ReportActions } from '@/State/Report';
import { connectV2 } from '@/Utils/connect';

import { ModalReport } from './ModalReport';

/** The form in which a user, a post, a place or a voucher is reported. */
export default connectV2(null, { createReport: ReportActions.createReportRequest })(ModalReport);
