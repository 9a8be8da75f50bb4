import { current, type ActionReducerMapBuilder } from '@reduxjs/toolkit';

import type { EMOTICON_TYPE } from '@/Config/emoticons';
import { STORED_FEED_POSTS } from '@/Config/paging';

import { BookmarkActions } from '../Bookmark/actions';
import { CommentStoreActions } from '../CommentStore/actions';
import { CommunityActions } from '../Community/actions';
import { addConfirmedChange, addEarlyChange, type OwnChange } from '../earlyChanges';
import { HomeActions } from '../Home/actions';
import { PlanActions } from '../Plan/actions';
import { toPlanPreview, type PlanRecord } from '../Plan/formatters';
import { ReactionSocialActions } from '../ReactionSocial/actions';
import type { PostRecord } from './formatters';
import { formatReactions } from './reactions';
import type { PostState } from './state';

type Builder = ActionReducerMapBuilder<PostState>;

/** Counts the viewer's new reaction in place of the former one; without a kind it is taken back. */
const showReaction = (post: PostRecord, next?: EMOTICON_TYPE) => {
  const former = post.likes[0]?.emoticonType;
  post.social.totalLike += Number(!!next) - Number(!!former);
  for (const entry of post.statisticReaction)
    entry.count += Number(entry.emoticonType === next) - Number(entry.emoticonType === former);
  post.social.reactions = formatReactions(post.statisticReaction);
  post.liked = !!next;
  post.likes = next ? [{ emoticonType: next }] : [];
};

const addReactions = (builder: Builder) =>
  addEarlyChange(builder, ReactionSocialActions.reactionSocialRequest, {
    open: (state) => state.earlyReactions,
    values: ({ postId, commentDataExtra, emoticonType }): Record<string, EMOTICON_TYPE | undefined> =>
      postId && !commentDataExtra ? { [postId]: emoticonType } : {},
    find: (state, postId) => state.postJson[Number(postId)],
    read: (post) => post.likes[0]?.emoticonType,
    show: showReaction,
  });

const addCommentCases = (builder: Builder) => {
  const count = (state: PostState, postId: number, by: number) => {
    const post = state.postJson[postId];
    if (post) post.social.totalComment += by;
  };
  builder
    .addCase(CommentStoreActions.createCommentSuccess, (state, { payload }) =>
      count(state, payload.postId, 1),
    )
    .addCase(CommentStoreActions.createChildCommentSuccess, (state, { payload }) =>
      count(state, payload.postId, 1),
    )
    .addCase(CommentStoreActions.deleteCommentSuccess, (state, { payload: { postId, replies = 0 } }) =>
      count(state, postId, -1 - replies),
    );
};

const addBookmarks = (builder: Builder) => {
  const toChange = (isSaved: boolean): OwnChange<PostState, { postId?: number }, PostRecord, boolean> => ({
    open: (state) => state.earlyBookmarks,
    values: ({ postId }) => (postId ? { [postId]: isSaved } : {}),
    find: (state, postId) => state.postJson[Number(postId)],
    read: (post) => post.bookmarked,
    show: (post, bookmarked) => {
      post.bookmarked = bookmarked;
    },
  });
  addEarlyChange(builder, BookmarkActions.createBookmarkRequest, toChange(true));
  addConfirmedChange(builder, BookmarkActions.deleteBookmarkSuccess, toChange(false));
};

const keepTop = (state: PostState, feed: string, isFirst: boolean, posts: { id: number }[]) => {
  const held = isFirst ? [] : (state.feedTops[feed] ?? []);
  if (held.length >= STORED_FEED_POSTS) return;
  state.feedTops[feed] = [...held, ...posts.map(({ id }) => id)].slice(0, STORED_FEED_POSTS);
  // Which posts are stored follows from the tops, and only what has changed is stored anew.
  state.postJson = { ...current(state.postJson) };
};

const addFeedCases = (builder: Builder) => {
  for (const success of [
    CommunityActions.getExperiencePostListSuccess,
    CommunityActions.getSharePlanPostListSuccess,
    CommunityActions.getReviewPostListSuccess,
    CommunityActions.getFollowingPostListSuccess,
  ])
    builder.addCase(success, (state, { type, payload: { firstPage, data } }) =>
      keepTop(state, type, !!firstPage, data),
    );
  for (const success of [HomeActions.getFascinatingExperienceSuccess, HomeActions.getSettingSharePlanSuccess])
    builder.addCase(success, (state, { type, payload: { offset, data } }) =>
      keepTop(state, type, !offset, data),
    );
};

/** Posts carry copies of the plan that they share. */
const showPlan = (state: PostState, planId: number, planData?: PlanRecord) => {
  const plan = planData && toPlanPreview(planData);
  for (const post of Object.values(state.postJson))
    for (const shown of [post, post.sourcePost])
      if (shown?.plan?.id === planId) Object.assign(shown, { plan, planData });
};
const addPlanCases = (builder: Builder) =>
  builder
    .addCase(PlanActions.updatePlanSuccess, (state, { payload: { planId, plan } }) =>
      showPlan(state, planId, plan),
    )
    .addCase(PlanActions.deletePlanSuccess, (state, { payload }) => showPlan(state, payload.planId));

/** What the answers of other domains change in the posts that are held. */
export const addOtherDomainCases = (builder: Builder) => {
  addCommentCases(builder);
  addFeedCases(builder);
  addPlanCases(builder);
  addReactions(builder);
  addBookmarks(builder);
};
