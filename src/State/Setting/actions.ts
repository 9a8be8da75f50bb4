/*
 * Makes the actions for two sorts of settings. The colour scheme and the swipe guide change with a
 * single dispatch, while language and currency are the server's and go through a request that ends
 * in success or failure.
 */
import { createAction } from '@reduxjs/toolkit';

import type { LANGUAGE } from '@/Config/language';

import type { Callback } from '../routine';

/** The settings that the server keeps; a change carries only what changes. */
export type UserSettings = { language?: LANGUAGE; currencyCode?: string };

/** Null follows the system. */
export type ColorScheme = 'light' | 'dark' | null;

/**
 * The prefix keeps these types apart from those of other domains, as in
 * `Setting/updateColorScheme`.
 */
const on = <Payload = void>(name: string) => createAction<Payload>(`Setting/${name}`);

/**
 * The user settings may come back null or undefined, so whoever handles that success must allow
 * for it.
 */
export const SettingActions = {
  updateColorScheme: on<{ colorSchemeName: ColorScheme }>('updateColorScheme'),
  updateLocationDetailSwipeGuideVisible: on<{ isVisible: boolean }>('updateLocationDetailSwipeGuideVisible'),

  getUserSettingRequest: on('getUserSettingRequest'),
  getUserSettingSuccess: on<UserSettings | null | undefined>('getUserSettingSuccess'),
  getUserSettingFailure: on('getUserSettingFailure'),

  updateUserSettingRequest: on<UserSettings & Callback>('updateUserSettingRequest'),
  updateUserSettingSuccess: on<UserSettings>('updateUserSettingSuccess'),
  updateUserSettingFailure: on('updateUserSettingFailure'),
  resetUpdateUserSettingLoading: on('resetUpdateUserSettingLoading'),
};
