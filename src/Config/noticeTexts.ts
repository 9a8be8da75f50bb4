import { lookup } from './lookup';
import { NOTIFICATION_TYPE } from './notifications';
import type { POST_TYPE } from './posts';

/** `many` words a notice about several people; without it `singular` serves. */
type Wording = { singular: string; many?: string };
/** What stands under the post's type goes before the general wording. */
type PostWording = Wording & { post?: Partial<Record<POST_TYPE, Wording>> };
/** `owner` reads the notice of an own post or comment, `other` that of somebody else's. */
export type NoticeTexts = { owner: PostWording; other?: PostWording };

/** Keys such as "notification.post.react" and, for three types of post, "notification.post.review.react". */
const aboutPost = (singular: string, many: string): PostWording => {
  const wording = (type: string) => ({
    singular: `notification.post.${type}${singular}`,
    many: `notification.post.${type}${many}`,
  });
  return {
    ...wording(''),
    post: { MY_MAP: wording('my.map.'), REVIEW: wording('review.'), SHARE_PLAN: wording('share.plan.') },
  };
};

const one = (singular: string): NoticeTexts => ({ owner: { singular } });

const postReaction: NoticeTexts = { owner: aboutPost('react', 'reacts') };
const postMention = aboutPost('mention', 'mention');
const commentReaction = {
  singular: 'notification.post.comment.react',
  many: 'notification.post.comment.reacts',
};
const commentMention = { singular: 'notification.post.comment.tag', many: 'notification.post.comment.tag' };

const ofUsers = {
  [NOTIFICATION_TYPE.USER_REACT_POST]: postReaction,
  [NOTIFICATION_TYPE.USER_LIKE_POST]: postReaction,
  [NOTIFICATION_TYPE.USER_MENTIONED_IN_POST]: { owner: postMention, other: postMention },
  [NOTIFICATION_TYPE.USER_SHARE_POST]: { owner: aboutPost('share', 'shares') },
  [NOTIFICATION_TYPE.USER_COMMENT_POST]: {
    owner: aboutPost('comment', 'comments'),
    other: aboutPost('comment.other', 'comments.other'),
  },
  [NOTIFICATION_TYPE.USER_FOLLOW]: one('notification.follow'),
  [NOTIFICATION_TYPE.USER_ACCEPTED_FOLLOW]: one('notification.accept.follow'),
  [NOTIFICATION_TYPE.USER_LIKE_REPLY_COMMENT]: { owner: commentReaction, other: commentReaction },
  [NOTIFICATION_TYPE.USER_REACT_REPLY_COMMENT]: { owner: commentReaction, other: commentReaction },
  [NOTIFICATION_TYPE.USER_LIKE_COMMENT]: { owner: commentReaction },
  [NOTIFICATION_TYPE.USER_REACT_COMMENT]: { owner: commentReaction },
  [NOTIFICATION_TYPE.USER_REPLY_COMMENT]: {
    owner: { singular: 'notification.post.comment.reply', many: 'notification.post.comment.replies' },
    other: { singular: 'notification.post.comment.reply.sub', many: 'notification.post.comment.replies.sub' },
  },
  [NOTIFICATION_TYPE.USER_MENTIONED_IN_COMMENT]: { owner: commentMention, other: commentMention },
  MESSAGE: one('notification.general'),
};

const ofPlaces = {
  LOCATION_APPROVE_WHERE: one('notification.location.accepted'),
  LOCATION_APPROVE_DRINK: one('notification.location.accepted'),
  LOCATION_APPROVE_FOOD: one('notification.location.accepted'),
  LOCATION_APPROVE_STAY: one('notification.location.accepted'),
  LOCATION_REJECT_WHERE: one('notification.location.rejected'),
  LOCATION_REJECT_DRINK: one('notification.location.rejected'),
  LOCATION_REJECT_FOOD: one('notification.location.rejected'),
  LOCATION_REJECT_STAY: one('notification.location.rejected'),
  LOCATION_APPROVE_EDIT_WHERE: one('notification.location.edit.accepted'),
  LOCATION_APPROVE_EDIT_DRINK: one('notification.location.edit.accepted'),
  LOCATION_APPROVE_EDIT_FOOD: one('notification.location.edit.accepted'),
  LOCATION_APPROVE_EDIT_STAY: one('notification.location.edit.accepted'),
  LOCATION_REJECT_EDIT_WHERE: one('notification.location.edit.rejected'),
  LOCATION_REJECT_EDIT_DRINK: one('notification.location.edit.rejected'),
  LOCATION_REJECT_EDIT_FOOD: one('notification.location.edit.rejected'),
  LOCATION_REJECT_EDIT_STAY: one('notification.location.edit.rejected'),
  LOCATION_BLOCKED_WHERE: one('notification.location.blocked.short'),
  LOCATION_BLOCKED_DRINK: one('notification.location.blocked.short'),
  LOCATION_BLOCKED_FOOD: one('notification.location.blocked.short'),
  LOCATION_BLOCKED_STAY: one('notification.location.blocked.short'),
  LOCATION_UNBLOCKED_WHERE: one('notification.location.unblocked'),
  LOCATION_UNBLOCKED_DRINK: one('notification.location.unblocked'),
  LOCATION_UNBLOCKED_FOOD: one('notification.location.unblocked'),
  LOCATION_UNBLOCKED_STAY: one('notification.location.unblocked'),
  LOCATION_UPDATED: one('notification.location.admin.update'),
};

const ofTheAdministration = {
  POST_BLOCKED: one('notification.admin.blocked.post'),
  POST_UNBLOCKED: one('notification.admin.unblocked.post'),
  GOODS_APPROVE: one('notification.goods.accepted'),
  GOODS_REJECT: one('notification.goods.rejected'),
  GOODS_BLOCKED: one('notification.goods.blocked'),
  GOODS_UNBLOCKED: one('notification.goods.unblocked'),
  GOODS_APPROVE_EDIT: one('notification.goods.accepted.edit'),
  GOODS_REJECT_EDIT: one('notification.goods.rejected.edit'),
  GOODS_UPDATED: one('notification.goods.admin.update'),
  FEEDBACK_REPLY: one('notification.feedback.reply'),
  VOUCHER_APPROVE: one('notification.voucher.accepted'),
  VOUCHER_BLOCKED: one('notification.voucher.blocked'),
  VOUCHER_UNBLOCKED: one('notification.voucher.unblocked'),
  VOUCHER_UPDATED: one('notification.voucher.admin.update'),
};

/** Text keys of each kind of notice, by the value that the server sends. */
export const NOTIFICATION_MESSAGE_TYPE = lookup<NoticeTexts>({
  ...ofUsers,
  ...ofPlaces,
  ...ofTheAdministration,
} satisfies Record<NOTIFICATION_TYPE, NoticeTexts>);
