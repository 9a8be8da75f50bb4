import { createReducer } from '@reduxjs/toolkit';

import { NOTIFICATION_STATUS } from '@/Config/notifications';
import { NOTIFICATION_PERSIST_KEY } from '@/Config/storageKeys';
import { getMergedList } from '@/Utils/keyedLists';

import { persistSlice } from '../persistence';
import { ProfileActions } from '../Profile/actions';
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
  notificationList: [] as NotificationListItem[],
  setting: {} as Partial<NotificationSetting>,
  /** What the server has last confirmed: a refused change goes back to it. */
  savedSetting: {} as Partial<NotificationSetting>,
};
type NotificationState = typeof initialState;

const setCount = (state: NotificationState, count: unknown) => {
  state.countNew = toCount(count) ?? state.countNew;
};

const remove = (state: NotificationState, id: number) => {
  state.notificationList = state.notificationList.filter((notice) => notice.id !== id);
};

const reducer = createReducer(initialState, (builder) =>
  builder
    .addCase(A.getNotificationRequest, (state) => {
      state.loadingGetNotificationList = true;
      state.countNew = 0;
    })
    .addCase(A.getNotificationSuccess, (state, { payload: { offset, data, count } }) => {
      state.loadingGetNotificationList = false;
      state.totalNotification = count;
      const page = formatNotificationList(data);
      // New notices push older ones into the next page: those are in the list already.
      state.notificationList = offset ? getMergedList(state.notificationList, page) : page;
    })
    .addCase(A.getNotificationFailure, (state) => {
      state.loadingGetNotificationList = false;
    })

    .addCase(A.getCountNewNotificationRequest, (state) => {
      state.loadingCountNewNotification = true;
    })
    .addCase(A.getCountNewNotificationSuccess, (state, { payload }) => {
      state.loadingCountNewNotification = false;
      setCount(state, payload);
    })
    .addCase(A.getCountNewNotificationFailure, (state) => {
      state.loadingCountNewNotification = false;
    })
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
    .addCase(A.deleteNotificationByIdRequest, (state) => {
      state.loadingDeleteNotificationById = true;
    })
    .addCase(A.deleteNotificationByIdSuccess, (state, { payload }) => {
      state.loadingDeleteNotificationById = false;
      state.totalNotification = Math.max(0, state.totalNotification - 1);
      remove(state, payload.id);
    })
    .addCase(A.deleteNotificationByIdFailure, (state) => {
      state.loadingDeleteNotificationById = false;
    })

    .addCase(A.getNotificationSettingRequest, (state) => {
      state.loadingNotificationSetting = true;
    })
    .addCase(A.getNotificationSettingSuccess, (state, { payload }) => {
      state.loadingNotificationSetting = false;
      state.setting = payload.data;
      state.savedSetting = payload.data;
    })
    .addCase(A.getNotificationSettingFailure, (state) => {
      state.loadingNotificationSetting = false;
    })
    .addCase(A.updateNotificationSettingRequest, (state, { payload }) => {
      state.loadingUpdateNotificationSetting = true;
      Object.assign(state.setting, payload.data);
    })
    .addCase(A.updateNotificationSettingSuccess, (state, { payload }) => {
      state.loadingUpdateNotificationSetting = false;
      Object.assign(state.setting, payload.data);
      Object.assign(state.savedSetting, payload.data);
    })
    .addCase(A.updateNotificationSettingFailure, (state, { payload }) => {
      state.loadingUpdateNotificationSetting = false;
      for (const name of Object.keys(payload.data) as (keyof NotificationSetting)[])
        state.setting[name] = state.savedSetting[name] ?? !payload.data[name];
    })

    .addCase(A.resetStore, () => initialState)
    .addCase(ProfileActions.logout, () => initialState),
);

/** Only the count survives a restart: push messages in the background add to it. */
export const NotificationReducer = persistSlice(NOTIFICATION_PERSIST_KEY, ['countNew'], reducer);

type Store = { notification: NotificationState };

export const NotificationSelectors = {
  selectNotificationList: ({ notification }: Store) => notification.notificationList,
  selectTotalNotification: ({ notification }: Store) => notification.totalNotification,
  selectLoadingGetNotificationList: ({ notification }: Store) => notification.loadingGetNotificationList,
  selectCountNew: ({ notification }: Store) => notification.countNew,
  selectSetting: ({ notification }: Store) => notification.setting,
  selectSettingLoading: ({ notification }: Store) => notification.loadingNotificationSetting,
  selectDeleteNotificationByIdLoading: ({ notification }: Store) =>
    notification.loadingDeleteNotificationById,
};
