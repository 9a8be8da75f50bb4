import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';

import { TAB_BOOKMARK } from '@/Config/bookmarks';
import type { EMOTICON_TYPE } from '@/Config/emoticons';
import { STORED_FEED_POSTS } from '@/Config/paging';
import { ACCESS_TYPE } from '@/Config/posts';

import { BookmarkActions } from '../Bookmark/actions';
import { CommentStoreActions } from '../CommentStore/actions';
import { CommunityActions } from '../Community/actions';
import { ProfileActions } from '../Profile/actions';
import { ReactionSocialActions } from '../ReactionSocial/actions';
import { acceptReaction, noteReaction, refuseReaction } from '../ReactionSocial/openReactions';
import type { PostRecord } from './formatters';
import { formatReactions } from './reactions';
import { initialState, type PostState } from './state';

type Builder = ActionReducerMapBuilder<PostState>;

/** Counts the viewer's new reaction in place of the former one; without a kind it is taken back. */
const showReaction = (post: PostRecord, next?: EMOTICON_TYPE) => {
  const former = post.likes[0]?.emoticonType;
  post.social.totalLike += Number(!!next) - Number(!!former);
  for (const entry of post.statisticReaction)
    entry.count += Number(entry.emoticonType === next) - Number(entry.emoticonType === former);
  post.social.reactions = formatReactions(post.statisticReaction);
  post.emoticonReacted = next;
  post.liked = !!next;
  post.likes = next ? [{ emoticonType: next }] : [];
};

const addReactionCases = (builder: Builder) =>
  builder
    .addCase(ReactionSocialActions.reactionSocialRequest, (state, { payload }) => {
      const post = !payload.commentDataExtra && payload.postId && state.postJson[payload.postId];
      if (!post) return;
      noteReaction(state.openReactions, post.id, post.likes[0]?.emoticonType);
      showReaction(post, payload.value === -1 ? undefined : payload.emoticonType);
    })
    .addCase(ReactionSocialActions.reactionSocialSuccess, (state, { payload }) => {
      if (payload.commentDataExtra || !payload.postId) return;
      acceptReaction(state.openReactions, payload.postId, payload.emoticonType);
    })
    .addCase(ReactionSocialActions.reactionSocialFailure, (state, { payload }) => {
      if (payload.commentDataExtra || !payload.postId) return;
      const held = refuseReaction(state.openReactions, payload.postId);
      const post = state.postJson[payload.postId];
      if (held && post) showReaction(post, held.emoticonType);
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
    .addCase(CommentStoreActions.deleteCommentSuccess, (state, { payload }) =>
      count(state, payload.postId, -1),
    );
};

const addBookmarkCases = (builder: Builder) => {
  const mark = (state: PostState, postId: number | undefined, bookmarked: boolean) => {
    const post = postId && state.postJson[postId];
    if (post) post.bookmarked = bookmarked;
  };
  builder
    .addCase(BookmarkActions.createBookmarkSuccess, (state, { payload }) => {
      if (payload.bookmarkType === TAB_BOOKMARK.POST) mark(state, payload.postId, true);
    })
    .addCase(BookmarkActions.deleteBookmarkSuccess, (state, { payload }) =>
      mark(state, payload.postId, false),
    );
};

const addFeedCases = (builder: Builder) => {
  for (const success of [
    CommunityActions.getExperiencePostListSuccess,
    CommunityActions.getSharePlanPostListSuccess,
    CommunityActions.getReviewPostListSuccess,
    CommunityActions.getFollowingPostListSuccess,
  ])
    builder.addCase(success, ({ feedTops }, { type, payload: { firstPage, data } }) => {
      const held = firstPage ? [] : (feedTops[type] ?? []);
      if (held.length < STORED_FEED_POSTS)
        feedTops[type] = [...held, ...data.map(({ id }) => id)].slice(0, STORED_FEED_POSTS);
    });
};

const noMarks = { liked: false, likes: [], bookmarked: false };
const withoutPersonalMarks = ({ emoticonReacted, sourcePost, ...post }: PostRecord): PostRecord => ({
  ...post,
  ...noMarks,
  sourcePost: sourcePost?.accessType === ACCESS_TYPE.PUBLIC ? { ...sourcePost, ...noMarks } : undefined,
});

/** Public posts stay for the next one, without what was true only for the user who left. */
const leave = ({ postJson, stored }: PostState): PostState => ({
  ...initialState,
  stored,
  postJson: Object.fromEntries(
    Object.entries(postJson)
      .filter(([, { accessType }]) => accessType === ACCESS_TYPE.PUBLIC)
      .map(([id, post]) => [id, withoutPersonalMarks(post)]),
  ),
});

/** What the answers of other domains change in the posts that are held. */
export const addOtherDomainCases = (builder: Builder) => {
  addReactionCases(builder);
  addCommentCases(builder);
  addBookmarkCases(builder);
  addFeedCases(builder);
  builder.addCase(ProfileActions.logout, leave);
};
