import { useEffect } from 'react';

import { FOLLOW_STATUS } from '@/Config/follow';
import { NOTIFICATION_TYPE } from '@/Config/notifications';
import { lifecycle } from '@/Device/lifecycle';
import { notifications } from '@/Device/notifications';
import type { Notice } from '@/Device/notifications/types';
import { useAppDispatch, useAppSelector } from '@/HOOK/useAppStore';
import { FollowActions } from '@/State/Follow';
import {
  createPushLocalNotificationWhenInForeground,
  isForUser,
  NotificationActions,
  shouldShowPushNotification,
  toCount,
} from '@/State/Notification';
import { ProfileActions, ProfileSelectors } from '@/State/Profile';
import { StartupActions, StartupSelectors } from '@/State/Startup';
import { getCurrentUserId } from '@/Utils/currentUser';
import { checkMessagingPermission } from '@/Utils/permissions';
import { toId } from '@/Utils/toId';

import { handleChatNotice } from './chatNotices';
import { openNotice } from './openNotice';
import { getCountNew, store } from './store';

/** Whoever lets the user follow them may be on the screen, still with "Requested"; and the user now follows one more. */
const refreshFollowed = ({ data }: Notice) => {
  const followingId = toId(data.userId);
  const userId = getCurrentUserId();
  if (data.notificationType !== NOTIFICATION_TYPE.USER_ACCEPTED_FOLLOW || !followingId || !userId) return;
  const selectStatus = ProfileSelectors.selectFollowStatusOfMeWithOtherUser(followingId);
  const callback = () => {
    // Notices come late: the user may have withdrawn the request since.
    if (selectStatus(store.getState()) === FOLLOW_STATUS.ACCEPTED)
      store.dispatch(FollowActions.requestAccepted({ followingId, userId }));
  };
  store.dispatch(ProfileActions.getProfileRequest({ id: followingId, callback }));
  store.dispatch(ProfileActions.getProfileRequest({ id: userId }));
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
