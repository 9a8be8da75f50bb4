/*
 * Answers the queries for comments under a post or goods and for the replies to one comment, a
 * page at a time. Both gather the rows that the viewer may read, order them by time and let cut
 * take the page and count what lies around it. A comment asked for by idLte also carries its own
 * window of replies in childComments, and the field resolver prefers that window to a fresh
 * lookup.
 */
import type { Resolvers } from '../generated.ts';
import { needGoods } from '../goods/visible.ts';
import { byTime } from '../list.ts';
import { needPost } from '../posts/visible.ts';
import { Refusal } from '../refusal.ts';
import type { Context } from '../world.ts';
import { canReadComment, findComment, type CommentRow } from './data.ts';

const PAGE_LENGTH = 5;
/** How many replies come with their comment. */
const EMBEDDED = 2;

type Bounds = { createdAtLt?: string | null; createdAtGt?: string | null };
type Filter = { offset?: number | null; limit?: number | null; order?: string[] | null };

/** A page within the bounds, from one row on, and how many rows lie on either side of it. */
function cut(rows: CommentRow[], { offset, limit }: Filter, bounds: Bounds, fromId?: number | null) {
  const { createdAtLt, createdAtGt } = bounds;
  // A comment that is gone is no reason to show none.
  const start = Math.max(
    0,
    rows.findIndex(({ id }) => id === fromId),
  );
  // The bounds apply from the starting row on, and the offset counts only rows that are left after
  // them.
  const rest = rows
    .slice(start)
    .filter(
      ({ createdAt }) =>
        (!createdAtLt || Date.parse(createdAt) < Date.parse(createdAtLt)) &&
        (!createdAtGt || Date.parse(createdAt) > Date.parse(createdAtGt)),
    )
    .slice(offset ?? 0);
  // A limit of 0 gives an empty page; only a missing one falls back to the usual length.
  const data = rest.slice(0, limit ?? PAGE_LENGTH);
  // Whatever did not reach rest counts as previous, rows outside the bounds included. Of 12 rows,
  // starting at index 4 with an offset of 1, rest has 7: the page takes 5, previous is 5 and next
  // is 2.
  return { data, previous: rows.length - rest.length, next: rest.length - data.length };
}

/**
 * Lists and totals both come from here, so a total never includes replies that the viewer cannot
 * read.
 */
const repliesTo = (context: Context, id: number, order?: string[] | null) =>
  byTime(
    context.world.comments.where((row) => row.commentId === id && canReadComment(context, row)),
    order,
  );

export const commentListResolvers: Resolvers = {
  Query: {
    getComments(_, { filter }, context) {
      const where = filter?.where ?? {};
      const { postId, goodsId, idLte, idGte, childCommentIdLte } = where;
      // If both ids are sent, the post wins and the goods are ignored.
      if (postId != null) needPost(context, postId);
      else if (goodsId != null) needGoods(context, goodsId);
      else throw new Refusal('BAD_REQUEST');
      // Replies carry the postId or goodsId of their comment too, so they have to be left out by
      // their commentId.
      const rows = context.world.comments.where(
        (row) =>
          !row.commentId &&
          (postId == null ? row.goodsId === goodsId : row.postId === postId) &&
          canReadComment(context, row),
      );
      // The named row itself opens the page. Both ids work the same way here; which side of the
      // row follows depends on the order.
      const shown = cut(byTime(rows, filter?.order), filter ?? {}, where, idLte ?? idGte);
      // Replies are looked up only for idLte, so without it both child counts are 0.
      const replies = idLte == null ? [] : repliesTo(context, idLte);
      const around = cut(replies, { limit: EMBEDDED }, {}, childCommentIdLte);
      return {
        count: rows.length,
        commentPrevCount: shown.previous,
        commentNextCount: shown.next,
        childCommentPrevCount: around.previous,
        childCommentNextCount: around.next,
        data: shown.data.map((row) => (row.id === idLte ? { ...row, childComments: around.data } : row)),
      };
    },
    getChildComments(_, { filter }, context) {
      if (!filter?.where) throw new Refusal('BAD_REQUEST');
      const { id } = findComment(context, filter.where.commentId);
      const rows = repliesTo(context, id, filter.order);
      const { data, previous, next } = cut(rows, filter, filter.where);
      return { count: rows.length, childCommentPrevCount: previous, childCommentNextCount: next, data };
    },
  },
  CommentsWithRelationsGraphql: {
    // Counts all readable replies, however many are embedded.
    totalReply: ({ id }, _, context) => repliesTo(context, id).length,
    childComments: ({ id, childComments }, _, context) =>
      childComments ?? repliesTo(context, id).slice(0, EMBEDDED),
  },
};
