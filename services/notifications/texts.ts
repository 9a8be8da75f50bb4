/**
 * Holds the wording of each kind of notice in two languages and derives from it the list of all
 * kinds. Kinds about places come in one variant for each kind of place, which share a text: the
 * ending is added when KINDS is built and cut off again when a wording is looked up. The order of
 * the texts matters too, since the sample notices take their age from the position in KINDS.
 */
type Wording = readonly [vi: string, en: string];

/** By kind; those of places go without the kind of place at their end. "%" is the name of what it is about. */
const TEXTS: Record<string, Wording> = {
  LIKE_POST: ['đã thích bài viết của bạn', 'liked your post'],
  REACT_POST: ['đã bày tỏ cảm xúc về bài viết của bạn', 'reacted to your post'],
  MENTION_POST: ['đã nhắc đến bạn trong một bài viết', 'mentioned you in a post'],
  SHARE_POST: ['đã chia sẻ bài viết của bạn', 'shared your post'],
  COMMENT_POST: ['đã bình luận về bài viết của bạn', 'commented on your post'],
  FOLLOW_USER: ['muốn theo dõi bạn', 'asked to follow you'],
  ACCEPTED_FOLLOW: ['đã chấp nhận yêu cầu theo dõi của bạn', 'accepted your follow request'],
  LIKE_COMMENT: ['đã thích bình luận của bạn', 'liked your comment'],
  REACT_COMMENT: ['đã bày tỏ cảm xúc về bình luận của bạn', 'reacted to your comment'],
  LIKE_REPLY_COMMENT: ['đã thích câu trả lời của bạn', 'liked your reply'],
  REACT_REPLY_COMMENT: ['đã bày tỏ cảm xúc về câu trả lời của bạn', 'reacted to your reply'],
  REPLY_COMMENT: ['đã trả lời bình luận của bạn', 'replied to your comment'],
  MENTION_COMMENT: ['đã nhắc đến bạn trong một bình luận', 'mentioned you in a comment'],
  POST_BLOCKED: ['Bài viết của bạn đã bị khóa', 'Your post has been locked'],
  POST_UNBLOCKED: ['Bài viết của bạn đã được mở lại', 'Your post is back'],
  LOCATION_APPROVE: ['Địa điểm % đã được duyệt', 'Your place % was accepted'],
  LOCATION_REJECT: ['Địa điểm % đã bị từ chối', 'Your place % was rejected'],
  LOCATION_APPROVE_EDIT: ['Thay đổi của % đã được duyệt', 'Your change to % was accepted'],
  LOCATION_REJECT_EDIT: ['Thay đổi của % đã bị từ chối', 'Your change to % was rejected'],
  LOCATION_BLOCKED: ['Địa điểm % đã bị khóa', 'Your place % has been locked'],
  LOCATION_UNBLOCKED: ['Địa điểm % đã được mở lại', 'Your place % is back'],
  LOCATION_UPDATED: ['Địa điểm % vừa được cập nhật', 'Your place % has been updated'],
  GOODS_APPROVE: ['Giá % đã được duyệt', 'Your price of % was accepted'],
  GOODS_REJECT: ['Giá % đã bị từ chối', 'Your price of % was rejected'],
  GOODS_APPROVE_EDIT: ['Thay đổi giá % đã được duyệt', 'Your new price of % was accepted'],
  GOODS_REJECT_EDIT: ['Thay đổi giá % đã bị từ chối', 'Your new price of % was rejected'],
  GOODS_BLOCKED: ['Giá % đã bị khóa', 'Your price of % has been locked'],
  GOODS_UNBLOCKED: ['Giá % đã được mở lại', 'Your price of % is back'],
  GOODS_UPDATED: ['Giá % vừa được cập nhật', 'Your price of % has been updated'],
  FEEDBACK_REPLY: ['Góp ý của bạn đã có phản hồi', 'Your feedback has an answer'],
  VOUCHER_APPROVE: ['Voucher % đã được duyệt', 'Your voucher % was accepted'],
  VOUCHER_BLOCKED: ['Voucher % đã bị khóa', 'Your voucher % has been locked'],
  VOUCHER_UNBLOCKED: ['Voucher % đã được mở lại', 'Your voucher % is back'],
  VOUCHER_UPDATED: ['Voucher % vừa được cập nhật', 'Your voucher % has been updated'],
};

/**
 * The endings appear again in the pattern of wordingOf, and both must change together, or the new
 * kinds find no text. Six of the place texts become 24 kinds here; LOCATION_UPDATED stays single.
 */
const PLACE_KINDS = ['WHERE', 'FOOD', 'DRINK', 'STAY'];

/** Every kind that a list of notices can hold. */
export const KINDS = Object.keys(TEXTS).flatMap((kind) =>
  kind.startsWith('LOCATION_') && kind !== 'LOCATION_UPDATED'
    ? PLACE_KINDS.map((place) => `${kind}_${place}`)
    : kind,
);

/**
 * Only the beginning counts: POST_BLOCKED comes from the administration, while LIKE_POST is the
 * act of a person. The answer picks the switch for pushes and decides whether a sample notice has
 * actors.
 */
export const isOfSystem = (kind: string) => /^(LOCATION|GOODS|FEEDBACK|VOUCHER|POST)_/.test(kind);

export function wordingOf(kind: string, name: string, language?: string) {
  // LOCATION_REJECT_EDIT_FOOD is looked up as LOCATION_REJECT_EDIT. A kind without a text gives an
  // empty wording instead of failing.
  const [vi, en] = TEXTS[kind.replace(/_(WHERE|FOOD|DRINK|STAY)$/, '')] ?? ['', ''];
  // Any language but "en", or none, gets Vietnamese. The name is passed through a function because
  // replace() gives signs such as "$&" a special meaning in a plain string, and a name may contain
  // them.
  return (language === 'en' ? en : vi).replace('%', () => name);
}
