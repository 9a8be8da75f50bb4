import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';

import { FOLLOW_STATUS } from '@/Config/follow';
import { jsonParse } from '@/Utils/json';

import { BlockActions } from '../Block/actions';
import { FollowActions } from '../Follow/actions';
import { addEarlyFollows } from '../Follow/earlyFollows';
import { MessageActions } from '../Message/actions';
import { PostActions } from '../Post/actions';
import { ReactionSocialActions } from '../ReactionSocial/actions';
import { formatFollowStatus, formatFollowStatusReaction, type ServerUser } from './formatters';
import { addPostCases } from './postCases';
import { mergeUser, type ProfileState } from './state';

type Builder = ActionReducerMapBuilder<ProfileState>;

const addToCount = (
  state: ProfileState,
  userId: number,
  count: 'totalFollower' | 'totalFollowing',
  by: number,
) => mergeUser(state, userId, { [count]: (state.objectUsers[userId]?.[count] ?? 0) + by });

type FollowRequest = { followStatus?: FOLLOW_STATUS } & Partial<
  Record<'following' | 'user', ServerUser | null> & Record<'followingId' | 'userId', number>
>;
/** A follow request names its other user as a record that is missing when they are gone. */
const learnFromRequests = (state: ProfileState, requests: FollowRequest[], side: 'following' | 'user') => {
  for (const request of requests) {
    const user = request[side];
    const id = request[`${side}Id`];
    mergeUser(state, id, {
      avatar: user?.avatar,
      name: user?.name,
      label: jsonParse(user?.label),
      id: user?.id ?? id,
      followStatusOfMe: request.followStatus ?? FOLLOW_STATUS.NONE,
      isBlocked: !user?.name,
    });
  }
};

const addFollowCases = (builder: Builder) => {
  for (const listed of [
    FollowActions.getFollowerListSuccess,
    FollowActions.getFollowerSearchListSuccess,
    FollowActions.getFollowingListSuccess,
    FollowActions.getFollowingSearchListSuccess,
  ])
    builder.addCase(listed, (state, { payload }) => {
      for (const user of payload.data as ServerUser[]) mergeUser(state, user.id, formatFollowStatus(user));
    });
  builder
    .addCase(FollowActions.getFollowingRequestSuccess, (state, { payload }) =>
      learnFromRequests(state, payload.data, 'following'),
    )
    .addCase(FollowActions.getFollowerRequestSuccess, (state, { payload }) =>
      learnFromRequests(state, payload.data, 'user'),
    )
    .addCase(FollowActions.getSuggestUserFollowListSuccess, (state, { payload }) => {
      for (const { avatar, id, name } of payload.data)
        mergeUser(state, id, { avatar, id, name, followStatusOfMe: FOLLOW_STATUS.NONE });
    })
    .addCase(FollowActions.unFollowUser, (state, { payload: { followingId, followStatus } }) => {
      // The screen may know it from an answer of its own.
      if (!state.earlyFollows[followingId]) mergeUser(state, followingId, { followStatusOfMe: followStatus });
    })
    .addCase(FollowActions.acceptFollowUser, (state, { payload }) =>
      addToCount(state, payload.userId, 'totalFollower', 1),
    )
    .addCase(FollowActions.acceptFollowUserFailed, (state, { payload }) =>
      addToCount(state, payload.userId, 'totalFollower', -1),
    )
    .addCase(FollowActions.rejectFollower, (state, { payload }) =>
      addToCount(state, payload.userId, 'totalFollower', -1),
    )
    .addCase(FollowActions.rejectFollowerSuccess, (state, { payload }) => {
      if (payload.wasRequest) addToCount(state, payload.userId, 'totalFollower', 1);
    })
    .addCase(FollowActions.rejectFollowerFailed, (state, { payload }) =>
      addToCount(state, payload.userId, 'totalFollower', 1),
    );
};

/** What the signed-in user follows counts for them once it is accepted. */
const setFollowStatus = (
  state: ProfileState,
  userId: number,
  next?: FOLLOW_STATUS,
  former?: FOLLOW_STATUS,
) => {
  mergeUser(state, userId, { followStatusOfMe: next });
  const by = Number(next === FOLLOW_STATUS.ACCEPTED) - Number(former === FOLLOW_STATUS.ACCEPTED);
  if (by && state.currentUserId) addToCount(state, state.currentUserId, 'totalFollowing', by);
};

const addFollows = (builder: Builder) =>
  addEarlyFollows(builder, {
    find: (state, userId) => ({ state, userId: Number(userId) }),
    read: ({ state, userId }) => state.objectUsers[userId]?.followStatusOfMe,
    show: ({ state, userId }, next, _, former) => setFollowStatus(state, userId, next, former),
  });

/** With a block the service ends what ties the two together. */
const addBlockCases = (builder: Builder) =>
  builder.addCase(BlockActions.blockUserSuccess, (state, { payload: { targetUserId, useUnblockAPI } }) => {
    const id = Number(targetUserId);
    const user = state.objectUsers[id];
    if (useUnblockAPI || !user || !state.currentUserId) return;
    if (user.followStatusOfMe === FOLLOW_STATUS.ACCEPTED)
      addToCount(state, state.currentUserId, 'totalFollowing', -1);
    if (user.followStatusWithMe === FOLLOW_STATUS.ACCEPTED)
      addToCount(state, state.currentUserId, 'totalFollower', -1);
    mergeUser(state, id, { followStatusOfMe: FOLLOW_STATUS.NONE, followStatusWithMe: FOLLOW_STATUS.NONE });
  });

const addReactionCases = (builder: Builder) => {
  const learn = (state: ProfileState, users: (ServerUser | null)[]) => {
    for (const user of users) mergeUser(state, user?.id, formatFollowStatusReaction(user));
  };
  builder
    .addCase(ReactionSocialActions.getSharesSuccess, (state, { payload }) => learn(state, payload.listUser))
    .addCase(ReactionSocialActions.getReactionsSuccess, (state, { payload }) =>
      learn(
        state,
        payload.listUser.map(({ user }: { user: ServerUser | null }) => user),
      ),
    )
    .addCase(PostActions.getTaggedUserPostSuccess, (state, { payload }) =>
      learn(state, payload.listTaggedUser),
    )
    .addCase(MessageActions.getMessageReadersSuccess, (state, { payload }) => {
      for (const { id, followStatus } of payload.data)
        mergeUser(state, id, { followStatusOfMe: followStatus });
    });
};

/** What other domains' answers tell about users and about the signed-in user's posts. */
export const addOtherDomainCases = (builder: Builder) => {
  addFollowCases(builder);
  addBlockCases(builder);
  addReactionCases(builder);
  addPostCases(builder);
  addFollows(builder);
};
