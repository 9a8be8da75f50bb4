/*
 * Holds the people who reacted to one subject, in a list for each kind, and the people who shared
 * one post. A request names the subject and clears what belonged to another; a success is then
 * filed only if it still fits. The share lists leave that work to the shared paging helper, and
 * follow changes made elsewhere are shown in them through `addEarlyFollows`.
 */
import { createReducer } from '@reduxjs/toolkit';

import { addEarlyFollows, type EarlyFollows } from '../Follow/earlyFollows';
import { addPage, pagedList } from '../pagedList';
import { ReactionSocialActions as A, type ReactionFilter } from './actions';
import {
  formatUserReaction,
  formatUserShare,
  ObjectReactions,
  type ReactionKey,
  type ReactionUserRecord,
} from './formatters';

const initialState = {
  listUserReactions: {} as Partial<Record<ReactionKey, ReactionUserRecord[]>>,
  /** What these lists are about. */
  reactionSubject: '',
  listUserShares: [] as ReactionUserRecord[],
  countListUserShares: 0,
  sharedPostId: null as number | null,
  earlyFollows: {} as EarlyFollows,
};
type Slice = typeof initialState;
type Store = { reactionSocial: Slice };

/**
 * Names the fields of this slice that the helper reads and writes; the post's id serves as the
 * filter that tells one share list from another.
 */
const shares = pagedList<Slice, ReactionUserRecord>({
  list: 'listUserShares',
  total: 'countListUserShares',
  filter: 'sharedPostId',
});
/** The post, comment or reply that was reacted to. */
type Subject = Pick<ReactionFilter['where'], 'postId' | 'commentId' | 'childCommentId'>;
/**
 * Absent ids leave their place empty, so the kinds of target can't be confused: post 4 gives `4,,`
 * and comment 4 gives `,4,`. The emoticon is left out, as the lists of all kinds share one
 * subject.
 */
const getKey = ({ postId, commentId, childCommentId }: Subject) => [postId, commentId, childCommentId].join();

export const ReactionSocialReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(A.getReactionsRequest, (state, { payload: { filter } }) => {
      const subject = getKey(filter.where);
      // Another kind or a further page of the same subject keeps the lists already loaded, so
      // switching between kinds loses nothing.
      if (state.reactionSubject === subject) return;
      state.reactionSubject = subject;
      state.listUserReactions = {};
    })
    .addCase(A.getReactionsSuccess, (state, { payload: { filter, listUser } }) => {
      // A page may arrive after another subject was opened; filed here, it would show the wrong
      // people.
      if (state.reactionSubject !== getKey(filter.where)) return;
      // A request without a kind asks for everybody and goes under ALL.
      const key = filter.where.emoticonType ?? ObjectReactions.ALL;
      const page = formatUserReaction(listUser);
      // Offset 0 marks a first page; later ones are added to what is there.
      state.listUserReactions[key] = addPage(state.listUserReactions[key], page, filter.offset === 0);
    })
    .addCase(A.clearDataReaction, (state) => {
      state.listUserReactions = {};
      state.reactionSubject = '';
    })

    .addCase(A.getSharesRequest, (state, { payload: { postId } }) =>
      shares.request(state, { filter: postId }),
    )
    .addCase(A.getSharesSuccess, (state, { payload: { postId, listUser, count, offset } }) =>
      shares.success(state, {
        isFirst: offset === 0,
        filter: postId,
        data: formatUserShare(listUser),
        total: count,
      }),
    )
    .addCase(A.clearDataSharesStatistic, (state) => {
      state.listUserShares = [];
      state.countListUserShares = 0;
      state.sharedPostId = null;
    });
  addEarlyFollows(builder, {
    // The id is made a number first, since `===` would never match text with a numeric id.
    find: (state, userId) => state.listUserShares.find(({ id }) => id === Number(userId)),
    read: (user) => user.followStatus,
    show: (user, status) => {
      user.followStatus = status;
    },
  });
});

export const ReactionSocialSelectors = {
  selectListUserReactions:
    () =>
    ({ reactionSocial }: Store) =>
      reactionSocial.listUserReactions,
  // Lets a screen check that the lists are about its own subject before it shows them.
  selectHoldsReactionsOf:
    (subject: Subject) =>
    ({ reactionSocial }: Store) =>
      reactionSocial.reactionSubject === getKey(subject),
  selectSharedPostId: ({ reactionSocial }: Store) => reactionSocial.sharedPostId,
  selectListUserShares: ({ reactionSocial }: Store) => reactionSocial.listUserShares,
  selectCountListUserShares: ({ reactionSocial }: Store) => reactionSocial.countListUserShares,
};
