import { library } from '@/Device/library';
import { links } from '@/Device/links';
import { notifications } from '@/Device/notifications';
import { t } from '@/Locales';
import { showErrorMessage } from './flashMessage';

/** How much of the photo library the user lets the app see. */
export const MEDIA_PERMISSION_RESULTS = {
  ALL_MEDIA: 'all',
  LIMITED: 'limited',
  NONE: 'none',
} as const;

let mayWrite = true;

/** True once the user has answered, whatever the answer. */
export const checkPermissionReadStorage = async () => {
  await library.requestPermission();
  return true;
};

/** True once the user has answered, whatever the answer. */
export const checkPermissionWriteStorage = async () => {
  mayWrite = (await library.requestPermission(true)).granted;
  return true;
};

/** Tells that a file could not be saved. A refused access can only be allowed in the phone's settings. */
export const tellNotSaved = () => {
  const message = t('common.downloading.failed.files');
  if (mayWrite) return showErrorMessage({ message });
  showErrorMessage({
    message,
    description: t('media.picker.request.permission.title'),
    onPress: () => void links.openSettings(),
  });
};

// The code of the camera and of positions is loaded when it is asked for: few starts need it.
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
    const { position } = await import('@/Device/position');
    await position.requestPermission();
    await requestPermissionCamera();
    await notifications.requestPermission();
    await library.requestPermission();
  } catch {
    // Each screen asks again for what it needs.
  }
};
