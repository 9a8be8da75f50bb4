import { library } from '@/Device/library';
import { notifications } from '@/Device/notifications';

/** True once the user has answered, whatever the answer. */
export const checkPermissionWriteStorage = async () => {
  await library.requestPermission(true);
  return true;
};

export const checkMessagingPermission = async () => {
  try {
    await notifications.requestPermission();
  } catch {
    // Without push messages the app works as before.
  }
};
