import { createReducer } from '@reduxjs/toolkit';

import { NOTIFICATION_STATUS } from '@/Config/notifications';
import { NOTIFICATION_PERSIST_KEY } from '@/Config/storageKeys';

import { addEarlyChange, type EarlyChanges } from '../earlyChanges';
import { addLoadingFlags } from '../loadingFlags';
import { pagedList } from '../pagedList';
import { persistSlice } from '../persistence';
import { NotificationActions as A } from './actions';
import { toCount } from './count';
import { formatNotificationList } from './formatters';
import type { NotificationListItem, NotificationSetting } from './records';

const initialState = {
  loadingGetNotificationList: false,
  loadingCountNewNotification: false,
  loadingNotificationSetting: false,
  loadingUpdateNotificationSetting: false,
  loadingDeleteNotificationById: false,
  totalNotification: 0,
  countNew: 0,
  /** The number before the list was last opened, should that fail. */
  countBefore: 0,
  notificationList: [] as NotificationListItem[],
  setting: {} as Partial<NotificationSetting>,
  earlySetting: {} as EarlyChanges<boolean>,
};
type NotificationState = typeof initialState;

const list = pagedList<NotificationState, NotificationListItem>({
  list: 'notificationList',
  loading: 'loadingGetNotificationList',
  total: 'totalNotification',
});

const setCount = (state: NotificationState, count: unknown) => {
  state.countNew = toCount(count) ?? state.countNew;
};

const remove = (state: NotificationState, id: number) => {
  state.notificationList = state.notificationList.filter((notice) => notice.id !== id);
};

const reducer = createReducer(initialState, (builder) => {
  builder
    .addCase(A.getNotificationRequest, (state, { payload }) => {
      list.request(state);
      // Further pages are older: what is new since the first one stays so.
      if (payload?.offset) return;
      state.countBefore ||= state.countNew;
      state.countNew = 0;
    })
    .addCase(A.getNotificationSuccess, (state, { payload: { offset, data, count } }) => {
      list.success(state, { isFirst: !offset, data: formatNotificationList(data), total: count });
      state.countBefore = 0;
    })
    .addCase(A.getNotificationFailure, (state) => {
      list.failure(state);
      state.countNew ||= state.countBefore;
      state.countBefore = 0;
    })

    .addCase(A.getCountNewNotificationSuccess, (state, { payload }) => setCount(state, payload))
    .addCase(A.setCountNew, (state, { payload }) => setCount(state, payload))

    .addCase(A.setReadNotificationSuccess, (state, { payload }) => {
      const notice = state.notificationList.find(({ id }) => id === payload);
      if (notice) Object.assign(notice, { read: true, status: NOTIFICATION_STATUS.BEFORE });
    })
    .addCase(A.readAllNotificationRequest, (state) => {
      for (const notice of state.notificationList) notice.read = true;
    })
    .addCase(A.readAllNotificationSuccess, (state) => {
      for (const notice of state.notificationList)
        if (notice.read) notice.status = NOTIFICATION_STATUS.BEFORE;
    })
    .addCase(A.readAllNotificationFailure, (state) => {
      for (const notice of state.notificationList) notice.read = notice.status === NOTIFICATION_STATUS.BEFORE;
    })

    .addCase(A.deleteNotification, (state, { payload }) => remove(state, payload))
    .addCase(A.deleteNotificationByIdSuccess, (state, { payload }) => {
      state.totalNotification = Math.max(0, state.totalNotification - 1);
      remove(state, payload.id);
    })

    .addCase(A.getNotificationSettingSuccess, (state, { payload }) => {
      state.setting = payload.data;
    })
    .addCase(A.resetStore, () => initialState);
  addEarlyChange(builder, A.updateNotificationSettingRequest, {
    open: (state) => state.earlySetting,
    values: ({ data }): Record<string, boolean> => data,
    find: (state) => state.setting as Record<string, boolean>,
    read: (setting, name) => setting[name],
    show: (setting, value, name) => {
      setting[name] = value;
    },
  });
  addLoadingFlags(builder, {
    loadingCountNewNotification: A.getCountNewNotificationRequest,
    loadingDeleteNotificationById: A.deleteNotificationByIdRequest,
    loadingNotificationSetting: A.getNotificationSettingRequest,
    loadingUpdateNotificationSetting: A.updateNotificationSettingRequest,
  });
});

/** Only the count survives a restart: push messages in the background add to it. */
export const NotificationReducer = persistSlice(NOTIFICATION_PERSIST_KEY, ['countNew'], reducer);

type Store = { notification: NotificationState };

export const NotificationSelectors = {
  selectNotificationList: ({ notification }: Store) => notification.notificationList,
  selectTotalNotification: ({ notification }: Store) => notification.totalNotification,
  selectCountNew: ({ notification }: Store) => notification.countNew,
  selectIsCounting: ({ notification }: Store) => notification.loadingCountNewNotification,
  selectSetting: ({ notification }: Store) => notification.setting,
  selectSettingLoading: ({ notification }: Store) => notification.loadingNotificationSetting,
  selectDeleteNotificationByIdLoading: ({ notification }: Store) =>
    notification.loadingDeleteNotificationById,
};
