import type { ValueOf } from './valueOf';

/** What a user may leave unfinished when the app or a screen goes away. */
export const UserActionType = {
  SEND_COMMENT: 'SEND_COMMENT',
  SEND_MESSAGE: 'SEND_MESSAGE',
  PLAYER_PLAY_TIME: 'PLAY_TIME',
  TOGGLE_EXPAND_SYSTEM_NOTICE: 'TOGGLE_EXPAND_SYSTEM_NOTICE',
} as const;
export type UserActionType = ValueOf<typeof UserActionType>;
