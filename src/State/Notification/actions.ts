/*
 * Declares the actions by which the parts of the app speak about notices, each typed by its
 * payload. Server calls come in threes of request, success and failure, and several requests take
 * a `callback`. `setCountNew`, `deleteNotification` and `resetStore` stand alone, without a
 * request or a failure.
 */
import { createAction } from '@reduxjs/toolkit';

import type { ServerNotification } from '@/Services/documents';

import type { Callback } from '../routine';
import type { NotificationSetting } from './records';

/**
 * An `offset` of 0 makes the page replace the list, a later one adds to it. `count` is the total,
 * not the length of `data`.
 */
type Page = { offset: number; data: ServerNotification[]; count: number };
type OfNotice = { id: number };
/**
 * Holds just the switches that change. This failure is the only one with a payload, which names
 * the switches that were refused.
 */
type Switches = { data: Partial<NotificationSetting> };

/**
 * Puts the prefix before the name, so `setCountNew` gets the type `Notification/setCountNew`.
 * Without a type argument the creator is called with no payload.
 */
const on = <Payload = void>(name: string) => createAction<Payload>(`Notification/${name}`);

export const NotificationActions = {
  getNotificationRequest: on<({ offset?: number } & Callback) | undefined>('getNotificationRequest'),
  getNotificationSuccess: on<Page>('getNotificationSuccess'),
  getNotificationFailure: on('getNotificationFailure'),

  getCountNewNotificationRequest: on('getCountNewNotificationRequest'),
  getCountNewNotificationSuccess: on<number>('getCountNewNotificationSuccess'),
  getCountNewNotificationFailure: on('getCountNewNotificationFailure'),
  setCountNew: on<number>('setCountNew'),

  setReadNotificationRequest: on<number>('setReadNotificationRequest'),
  setReadNotificationSuccess: on<number>('setReadNotificationSuccess'),
  setReadNotificationFailure: on('setReadNotificationFailure'),
  readAllNotificationRequest: on<Callback>('readAllNotificationRequest'),
  readAllNotificationSuccess: on('readAllNotificationSuccess'),
  readAllNotificationFailure: on('readAllNotificationFailure'),

  /** Takes a notice off the list, and only there. */
  deleteNotification: on<number>('deleteNotification'),
  deleteNotificationByIdRequest: on<OfNotice & Callback>('deleteNotificationByIdRequest'),
  deleteNotificationByIdSuccess: on<OfNotice>('deleteNotificationByIdSuccess'),
  deleteNotificationByIdFailure: on('deleteNotificationByIdFailure'),

  getNotificationSettingRequest: on<Callback>('getNotificationSettingRequest'),
  getNotificationSettingSuccess: on<{ data: NotificationSetting }>('getNotificationSettingSuccess'),
  getNotificationSettingFailure: on('getNotificationSettingFailure'),
  updateNotificationSettingRequest: on<Switches & Callback>('updateNotificationSettingRequest'),
  updateNotificationSettingSuccess: on<Switches>('updateNotificationSettingSuccess'),
  updateNotificationSettingFailure: on<Switches>('updateNotificationSettingFailure'),

  resetStore: on('resetStore'),
};
