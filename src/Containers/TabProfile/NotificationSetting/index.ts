import { NotificationActions, NotificationSelectors } from '@/State/Notification';
import { connectV2, type BoundProps } from '@/Utils/connect';

import { NotificationSetting } from './NotificationSetting';

const mapStateToProps = {
  notificationSetting: NotificationSelectors.selectSetting,
  settingLoading: NotificationSelectors.selectSettingLoading,
};
const mapDispatchToProps = {
  getNotificationSetting: NotificationActions.getNotificationSettingRequest,
  updateNotificationSetting: NotificationActions.updateNotificationSettingRequest,
};

export type Props = BoundProps<typeof mapStateToProps, typeof mapDispatchToProps>;
export default connectV2(mapStateToProps, mapDispatchToProps)(NotificationSetting);
