import { needGoods } from '../goods/visible.ts';
import type { PostRow, Reactions } from '../posts/data.ts';
import { canRead } from '../posts/visible.ts';
import { Refusal } from '../refusal.ts';
import { Table } from '../table.ts';
import { isBlockBetween } from '../users/data.ts';
import type { Context } from '../world.ts';

/** A comment on a post or on goods, or a reply to one: they share one table, so that no two have the same id. */
export type CommentRow = {
  id: number;
  postId?: number;
  goodsId?: number;
  /** For a reply: the comment that it answers. */
  commentId?: number;
  userId: number;
  createdAt: string;
  /** With mention markup. */
  rawContent: string;
  mediaId?: number;
  stickerId?: number;
  reactions: Reactions;
  /** JSON text. */
  metadata?: string;
};

/** A comment with the replies that were asked for. */
export type ShownComment = CommentRow & { childComments?: CommentRow[] };

export const commentTables = () => ({ comments: new Table<CommentRow>() });

export const canReadComment = ({ world, viewer }: Context, { userId }: CommentRow) =>
  userId === viewer?.id || !isBlockBetween(world, viewer?.id, userId);

/** How many comments and replies of a post the viewer can find: what somebody blocked wrote goes with its replies. */
export function countComments(context: Context, post: PostRow) {
  const own = context.world.comments.where((row) => row.postId === post.id && canReadComment(context, row));
  const ids = new Set(own.map(({ id }) => id));
  return own.filter(({ commentId }) => !commentId || ids.has(commentId)).length;
}

/** A comment or reply under a post or goods that the viewer may see. */
export function findComment(context: Context, id: number) {
  const comment = context.world.comments.need(id);
  if (comment.goodsId) needGoods(context, comment.goodsId);
  const post = context.world.posts.get(comment.postId);
  if ((post && !canRead(context, post)) || !canReadComment(context, comment))
    throw new Refusal('OBJECT_NOT_FOUND');
  return comment;
}
