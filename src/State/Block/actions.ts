import { createAction } from '@reduxjs/toolkit';

import type { getBlockedUserQuery, ItemOf, ResultOf } from '@/Services/documents';

import type { Callback } from '../routine';

type Answer = ResultOf<typeof getBlockedUserQuery.query>;
export type BlockedUser = ItemOf<Answer['findUserBlockByUserId']['data']>;

/** A block, or with `useUnblockAPI` its end. */
type BlockChange = { targetUserId: number | string; useUnblockAPI?: boolean } & Callback;
/** `isHidden`: the service hides the profile. It does not tell which of the two has blocked the other. */
type BlockKnown = BlockChange & { isHidden?: boolean };

const on = <Payload = void>(name: string) => createAction<Payload>(`Block/${name}`);

export const BlockActions = {
  getBlockedUsersRequest: on<{ q?: string; isRefresh?: boolean } & Callback>('getBlockedUsersRequest'),
  getBlockedUsersSuccess: on<{ isRefresh?: boolean; data: BlockedUser[]; count: number }>(
    'getBlockedUsersSuccess',
  ),
  getBlockedUsersFailure: on('getBlockedUsersFailure'),

  blockUserRequest: on<BlockChange>('blockUserRequest'),
  /** Also put when a profile turns out to be hidden from the user. */
  blockUserSuccess: on<BlockKnown>('blockUserSuccess'),
  blockUserFailure: on<Pick<BlockChange, 'targetUserId'>>('blockUserFailure'),
};
