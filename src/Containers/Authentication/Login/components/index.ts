export { Blocked } from './Blocked';
export { LoginForm } from './LoginForm';
export { ModalNoPasswordWithSocialAccount } from './ModalNoPasswordWithSocialAccount';
export { ModalPermanentLock } from './ModalPermanentLock';
export { ReportModal as ModalReport } from './ReportModal';
export { ReportSuccessModal as ModalReportSuccess } from './ReportSuccessModal';
