import { useEffect } from 'react';

import { NOTIFICATION_TYPE } from '@/Config/notifications';
import { lifecycle } from '@/Device/lifecycle';
import { notifications } from '@/Device/notifications';
import type { Notice } from '@/Device/notifications/types';
import { useAppDispatch, useAppSelector } from '@/HOOK/useAppStore';
import {
  createPushLocalNotificationWhenInForeground,
  isForUser,
  NotificationActions,
  shouldShowPushNotification,
  toCount,
} from '@/State/Notification';
import { ProfileActions } from '@/State/Profile';
import { StartupActions, StartupSelectors } from '@/State/Startup';
import { getCurrentUserId } from '@/Utils/currentUser';
import { checkMessagingPermission } from '@/Utils/permissions';
import { toId } from '@/Utils/toId';

import { handleChatNotice } from './chatNotices';
import { openNotice } from './openNotice';
import { getCountNew, store } from './store';

/** Whoever lets the user follow them may be on the screen, still with "Requested"; and the user now follows one more. */
const refreshFollowed = ({ data }: Notice) => {
  const id = toId(data.userId);
  if (data.notificationType !== NOTIFICATION_TYPE.USER_ACCEPTED_FOLLOW) return;
  for (const each of [id, getCurrentUserId()])
    if (each) store.dispatch(ProfileActions.getProfileRequest({ id: each }));
};

/** Listens to push messages for as long as the app's screens live. */
export function useListenFirebase() {
  const dispatch = useAppDispatch();
  const isRestored = useAppSelector(StartupSelectors.selectIsRestored);
  useEffect(() => {
    const count = () => void dispatch(NotificationActions.getCountNewNotificationRequest());
    count();
    return lifecycle.onState((state) => state === 'active' && count());
    // oxlint-disable-next-line react/exhaustive-deps -- who is signed in may only be known then
  }, [dispatch, isRestored]);
  useEffect(() => {
    void checkMessagingPermission();

    const onMessage = (notice: Notice) => {
      if (!isForUser(notice)) return;
      if (shouldShowPushNotification(notice)) createPushLocalNotificationWhenInForeground(notice);
      void handleChatNotice(notice);
      refreshFollowed(notice);
      if (notice.data.message !== undefined) return;
      dispatch(NotificationActions.setCountNew(toCount(notice.data.countNew) ?? getCountNew() + 1));
      // It was counted when the notice was sent: the user may have looked at the list since, and a later one be here.
      dispatch(NotificationActions.getCountNewNotificationRequest());
    };
    const onOpened = (notice: Notice) => {
      // What the open app has shown itself did not open it.
      if (notice.isRemote) dispatch(StartupActions.setShouldShowMeteor(false));
      // After a slow start nobody is known yet: it is opened all the same.
      if (getCurrentUserId() && !isForUser(notice)) return;
      void handleChatNotice(notice, true);
      openNotice(notice);
    };

    const stops = [notifications.onMessage(onMessage), notifications.onOpened(onOpened)];
    void notifications.initial().then((first) => first && onOpened(first));
    return () => stops.forEach((stop) => stop());
  }, [dispatch]);
}
