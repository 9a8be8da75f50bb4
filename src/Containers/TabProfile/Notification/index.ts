import { NotificationActions, NotificationSelectors } from '@/State/Notification';
import { ProfileSelectors } from '@/State/Profile';
import { connectV2, type BoundProps } from '@/Utils/connect';

import { Notification } from './Notification';

const mapStateToProps = {
  notificationList: NotificationSelectors.selectNotificationList,
  total: NotificationSelectors.selectTotalNotification,
  currentUserId: ProfileSelectors.selectCurrentUserId,
};
const mapDispatchToProps = {
  getNotification: NotificationActions.getNotificationRequest,
  readNotification: NotificationActions.setReadNotificationRequest,
  deleteNotificationById: NotificationActions.deleteNotificationByIdRequest,
  readAllNotification: NotificationActions.readAllNotificationRequest,
};

export type Props = BoundProps<typeof mapStateToProps, typeof mapDispatchToProps>;
export default connectV2(mapStateToProps, mapDispatchToProps)(Notification);
