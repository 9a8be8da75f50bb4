import { library } from '@/Device/library';
import { links } from '@/Device/links';
import { notifications } from '@/Device/notifications';
import { t } from '@/Locales';
import { showErrorMessage } from './flashMessage';

let mayWrite = true;

/** True once the user has answered, whatever the answer. */
export const checkPermissionWriteStorage = async () => {
  mayWrite = (await library.requestPermission(true)).granted;
  return true;
};

/** For files that did not get into the library. Who has refused the access can allow it in the settings alone. */
export const tellNotSaved = () => {
  const message = t('common.downloading.failed.files');
  if (mayWrite) return showErrorMessage({ message });
  showErrorMessage({
    message,
    description: t('media.picker.request.permission.title'),
    onPress: () => void links.openSettings(),
  });
};

export const checkMessagingPermission = async () => {
  try {
    await notifications.requestPermission();
  } catch {
    // Without push messages the app works as before.
  }
};
