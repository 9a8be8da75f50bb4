/*
 * Creates, changes and removes comments on posts and the replies to comments. New and changed
 * content goes through readContent, which refuses bad input before anything is stored. After a
 * creation the people concerned are told: the post's author or the writer who was answered, and
 * those mentioned. Changes and removals tell nobody. The ownership check and the removal serve
 * comments on goods too.
 */
import { signedIn } from '../accounts/sessions.ts';
import type { Resolvers, UpdateCommentRequest } from '../generated.ts';
import { needOwnMedia } from '../media/data.ts';
import { tellMentioned } from '../posts/mentions.ts';
import { needPost } from '../posts/visible.ts';
import { Refusal } from '../refusal.ts';
import { tell } from '../users/tell.ts';
import type { Context } from '../world.ts';
import { findComment, type CommentRow } from './data.ts';

/** Refuses a comment without anything in it, a foreign picture and an unknown sticker. */
function readContent(context: Context, input: UpdateCommentRequest, kept?: number) {
  const { content, stickerId, mediaContentId } = input;
  const { world } = context;
  const rawContent = content?.trim() ?? '';
  // Text of nothing but spaces is empty after trimming; a sticker or a picture alone is enough.
  if (!rawContent && stickerId == null && mediaContentId == null) throw new Refusal('BAD_REQUEST');
  if (stickerId != null) world.stickers.need(stickerId);
  // An update passes the picture that the comment already has as kept, and that one is not checked
  // again. A new comment passes none, so its picture is checked.
  if (mediaContentId != null && mediaContentId !== kept)
    needOwnMedia(world, mediaContentId, signedIn(context).id);
  // All three fields come back even when undefined, so an update without a sticker or picture
  // removes the old one. Comments on goods differ: there, what is left out stays.
  return { rawContent, stickerId: stickerId ?? undefined, mediaId: mediaContentId ?? undefined };
}

const add = (
  context: Context,
  input: UpdateCommentRequest,
  where: Pick<CommentRow, 'postId' | 'goodsId' | 'commentId'>,
) =>
  context.world.comments.add({
    ...where,
    userId: signedIn(context).id,
    createdAt: new Date().toISOString(),
    reactions: new Map(),
    ...readContent(context, input),
  });

/**
 * Only the writer passes. A post's author may remove the comments of others but not change them.
 */
export function needOwnComment(context: Context, id: number) {
  const comment = context.world.comments.need(id);
  if (comment.userId !== signedIn(context).id) throw new Refusal('PERMISSION_DENIED');
  return comment;
}

function update(context: Context, id: number, input: UpdateCommentRequest) {
  const comment = needOwnComment(context, id);
  Object.assign(comment, readContent(context, input, comment.mediaId));
  return true;
}

/** For the writer and the post's author; the replies go with their comment. */
export function removeComment(context: Context, id: number) {
  const { comments, posts } = context.world;
  const viewer = signedIn(context);
  const comment = comments.need(id);
  // A comment on goods has no postId and so no post author, which leaves its writer alone.
  if (comment.userId !== viewer.id && posts.get(comment.postId)?.creatorId !== viewer.id)
    throw new Refusal('PERMISSION_DENIED');
  // One level is enough, because createChildComment never hangs a reply under another reply. For a
  // reply the loop finds nothing.
  for (const reply of comments.where(({ commentId }) => commentId === id)) comments.delete(reply.id);
  return comments.delete(id);
}

export const commentWriteResolvers: Resolvers = {
  Mutation: {
    createComment(_, { input }, context) {
      const { id: viewerId } = signedIn(context);
      const post = needPost(context, input.postId);
      const comment = add(context, input, { postId: post.id });
      const subject = { postId: post.id, commentId: comment.id };
      // The notices need the new comment's id, so they come after it is stored.
      tell(context.world, [post.creatorId], 'COMMENT_POST', viewerId, subject);
      tellMentioned(context.world, post, comment.rawContent, 'MENTION_COMMENT', viewerId, subject);
      return comment;
    },
    createChildComment(_, { input }, context) {
      const { id: viewerId } = signedIn(context);
      const answered = findComment(context, input.commentId);
      const { postId, goodsId } = answered;
      // An answer to a reply stands under the same comment.
      const commentId = answered.commentId ?? answered.id;
      // The postId or goodsId is copied from the answered row, so that a reply is found and
      // counted under the same post or goods.
      const reply = add(context, input, { postId, goodsId, commentId });
      const post = context.world.posts.get(postId);
      // Notices open a post, so those about goods stay unsent.
      if (!post) return reply;
      const subject = { postId, commentId, childCommentId: reply.id };
      tell(context.world, [answered.userId], 'REPLY_COMMENT', viewerId, subject);
      tellMentioned(context.world, post, reply.rawContent, 'MENTION_COMMENT', viewerId, subject);
      return reply;
    },
    // Comments and replies share a table and these checks, so the paired mutations do the same
    // work.
    updateComment: (_, { id, input }, context) => update(context, id, input),
    updateChildComment: (_, { id, input }, context) => update(context, id, input),
    deleteComment: (_, { id }, context) => removeComment(context, id),
    deleteChildComment: (_, { id }, context) => removeComment(context, id),
  },
};
