export { NotificationGoodsNotAvailable as default } from './NotificationGoodsNotAvailable';
