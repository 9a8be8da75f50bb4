import { notifications } from '@/Device/notifications';

export const disablePushNotification = () => notifications.turnOff();
