export { NotificationLocationNotAvailable as default } from './NotificationLocationNotAvailable';
