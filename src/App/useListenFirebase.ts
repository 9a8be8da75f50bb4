import { useEffect } from 'react';

import { notifications } from '@/Device/notifications';
import type { Notice } from '@/Device/notifications/types';
import { useAppDispatch } from '@/HOOK/useAppStore';
import {
  createPushLocalNotificationWhenInForeground,
  NotificationActions,
  shouldShowPushNotification,
  toCount,
} from '@/State/Notification';
import { StartupActions } from '@/State/Startup';
import { checkMessagingPermission } from '@/Utils/permissions';

import { handleChatNotice } from './chatNotices';
import { openNotice } from './openNotice';
import { getCountNew } from './store';

/** Listens to push messages for as long as the app's screens live. */
export function useListenFirebase() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    dispatch(NotificationActions.getCountNewNotificationRequest());
    void checkMessagingPermission();

    const onMessage = (notice: Notice) => {
      if (shouldShowPushNotification(notice)) createPushLocalNotificationWhenInForeground(notice);
      void handleChatNotice(notice);
      if (notice.data.message === undefined)
        dispatch(NotificationActions.setCountNew(toCount(notice.data.countNew) ?? getCountNew() + 1));
    };
    const onOpened = (notice: Notice) => {
      // What the open app has shown itself did not open it.
      if (notice.isRemote) dispatch(StartupActions.setShouldShowMeteor(false));
      void handleChatNotice(notice, true);
      openNotice(notice);
    };

    const stops = [notifications.onMessage(onMessage), notifications.onOpened(onOpened)];
    void notifications.initial().then((first) => first && onOpened(first));
    return () => stops.forEach((stop) => stop());
  }, [dispatch]);
}
