import type { ActionReducerMapBuilder, PayloadActionCreator } from '@reduxjs/toolkit';

import { FOLLOW_STATUS } from '@/Config/follow';

import { addEarlyChange, type EarlyChange, type EarlyChanges } from '../earlyChanges';
import { FollowActions, type FollowPair } from './actions';

export type EarlyFollows = EarlyChanges<FOLLOW_STATUS | undefined>;
type Shown<State, Target> = Omit<
  EarlyChange<State, FollowPair, Target, FOLLOW_STATUS | undefined>,
  'open' | 'values' | 'confirm'
>;

/** For every slice that tells how the signed-in user stands to others. Keys are the ids of those. */
export const addEarlyFollows = <State extends { earlyFollows: EarlyFollows }, Target extends object>(
  builder: Pick<ActionReducerMapBuilder<State>, 'addMatcher'>,
  shown: Shown<State, Target>,
) => {
  const add = <Pair extends FollowPair>(request: PayloadActionCreator<Pair>, status: FOLLOW_STATUS) =>
    addEarlyChange(builder, request, {
      ...shown,
      open: (state) => state.earlyFollows,
      values: ({ followingId }) => ({ [followingId]: status }),
      // When an unfollow has failed, the user still follows the other one: following again is no new request.
      confirm: (value, held) =>
        value === FOLLOW_STATUS.REQUESTED && held === FOLLOW_STATUS.ACCEPTED ? held : value,
    });
  add(FollowActions.followUser, FOLLOW_STATUS.REQUESTED);
  add(FollowActions.unFollowUser, FOLLOW_STATUS.NONE);
};
