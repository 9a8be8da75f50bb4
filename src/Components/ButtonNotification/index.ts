import { withMemo } from '@/HOOK/wrappers/withMemo';
import { NotificationActions, NotificationSelectors } from '@/State/Notification';
import { ProfileSelectors } from '@/State/Profile';
import { connectV2 } from '@/Utils/connect';

import { ButtonNotification as View } from './ButtonNotification';

/** The bell with the count of new notifications. */
export const ButtonNotification = connectV2(
  { countNew: NotificationSelectors.selectCountNew, token: ProfileSelectors.selectToken },
  { getCountNew: NotificationActions.getCountNewNotificationRequest },
)(withMemo(View));
