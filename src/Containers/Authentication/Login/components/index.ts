export { Blocked } from './Blocked';
export { LoginForm } from './LoginForm';
export { ModalNoPasswordWithSocialAccount } from './ModalNoPasswordWithSocialAccount';
export { ModalPermanentLock } from './ModalPermanentLock';
export { ReportModal } from './ReportModal';
export { ReportSuccessModal } from './ReportSuccessModal';
