export { ProfileSendFeedback as default } from './ProfileSendFeedback';
