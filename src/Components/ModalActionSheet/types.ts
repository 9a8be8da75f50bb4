/*
 * Names the choices that an action sheet can report, and the menu it shows when given none.
 */
import type { ValueOf } from '@/Config/valueOf';
import type { TextKey } from '@/Locales';

export const ACTION_TYPE = {
  EDIT: 'EDIT',
  DELETE: 'DELETE',
  CLOSE: 'CLOSE',
  CREATOR: 'CREATOR',
  SAVE_DRAFT: 'SAVE_DRAFT',
  NO_SAVE_DRAFT: 'NO_SAVE_DRAFT',
  CONTINUE_EDIT: 'CONTINUE_EDIT',
  REVIEW_LOCATION: 'REVIEW_LOCATION',
  DELETE_ONE_SIDE: 'DELETE_ONE_SIDE',
  DELETE_TWO_SIDE: 'DELETE_TWO_SIDE',
  REPORT: 'REPORT',
  SAVE_ALL: 'SAVE_ALL',
  REPLY: 'REPLY',
  FORWARD: 'FORWARD',
} as const;
export type ACTION_TYPE = ValueOf<typeof ACTION_TYPE>;

export type ActionOption = { type: ACTION_TYPE; label: TextKey };

/**
 * Order matters: the last entry becomes the closing one, and the one before it, here Delete at 3 -
 * 2 = 1, is marked as dangerous by default.
 */
export const OPTIONS_DEFAULT: ActionOption[] = [
  { type: ACTION_TYPE.EDIT, label: 'common.edit' },
  { type: ACTION_TYPE.DELETE, label: 'common.delete' },
  { type: ACTION_TYPE.CLOSE, label: 'common.close' },
];
