import { notifications } from '@/Device/notifications';

export const requestUserPermission = () => notifications.requestPermission();

/** Having a token is what makes a device get push messages. */
export const registerAppWithFCM = async () => void (await notifications.getToken());

export const disablePushNotification = () => notifications.turnOff();
