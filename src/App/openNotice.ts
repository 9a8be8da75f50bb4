import type { Notice } from '@/Device/notifications/types';
import { navigation } from '@/Navigation/service';
import { handlePressNotificationItem, NotificationActions, readNoticeRecord } from '@/State/Notification';

import { getCountNew, store } from './store';

const RETRY_AFTER = 200;

/** Opens the screen of a pressed notice; one that started the app waits until there are screens. */
export const openNotice = (notice: Notice) => {
  if (!navigation()) {
    setTimeout(openNotice, RETRY_AFTER, notice);
    return;
  }
  const data = readNoticeRecord(notice);
  // Chat messages never raised the count.
  if (data.message === undefined) store.dispatch(NotificationActions.setCountNew(getCountNew() - 1));
  handlePressNotificationItem({
    data,
    setReadNotification: (id) => store.dispatch(NotificationActions.setReadNotificationRequest(id)),
  });
};
