import { library } from '@/Device/library';
import { notifications } from '@/Device/notifications';
import { position } from '@/Device/position';

/** How much of the photo library the user lets the app see. */
export const MEDIA_PERMISSION_RESULTS = {
  ALL_MEDIA: 'all',
  LIMITED: 'limited',
  NONE: 'none',
} as const;

/** True once the user has answered, whatever the answer. */
export const checkPermissionReadStorage = async () => {
  await library.requestPermission();
  return true;
};

/** True once the user has answered, whatever the answer. */
export const checkPermissionWriteStorage = async () => {
  await library.requestPermission(true);
  return true;
};

/** The camera's code is large, and few starts need it. */
export const requestPermissionCamera = async () => {
  const { camera } = await import('@/Device/camera');
  return camera.requestPermission();
};

/** Whether the app can read at least a part of the photo library. */
export const checkMediaPermission = async () =>
  (await library.requestPermission()).accessLevel !== MEDIA_PERMISSION_RESULTS.NONE;

export const checkMessagingPermission = async () => {
  try {
    await notifications.requestPermission();
  } catch {
    // Without push messages the app works as before.
  }
};

/** One question after another; the first failure ends them. */
export const requestAllPermissions = async () => {
  try {
    await position.requestPermission();
    await requestPermissionCamera();
    await notifications.requestPermission();
    await library.requestPermission();
  } catch {
    // Each screen asks again for what it needs.
  }
};
