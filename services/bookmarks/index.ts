/*
 * Lists, adds and deletes the signed-in user's marks on places, posts and vouchers. A row holds
 * only the id of its target, which is looked up again for each viewer, so a mark can outlive what
 * it points to and a post or voucher field then answers null. The list is filtered by owner, type,
 * voucher kind and text, then sorted and paged.
 */
import { signedIn } from '../accounts/sessions.ts';
import type { BookmarkRequest, BookmarkType, Resolvers, VoucherKind } from '../generated.ts';
import { byTime, matches, page } from '../list.ts';
import { targetOf } from '../places/data.ts';
import { placeMembers } from '../places/fields.ts';
import { needPlace, visiblePlace } from '../places/visible.ts';
import { visiblePlan } from '../plans/data.ts';
import { withoutMarkup } from '../posts/data.ts';
import { canRead, needPost } from '../posts/visible.ts';
import { Refusal } from '../refusal.ts';
import { needVoucher, visibleVoucher } from '../vouchers/visible.ts';
import type { Context } from '../world.ts';
import type { BookmarkRow } from './data.ts';
import { seedBookmarks } from './samples.ts';

/**
 * A post that is gone and one that the viewer cannot read both give undefined, so callers treat
 * them alike.
 */
function readablePost(context: Context, { postId }: BookmarkRow) {
  const post = context.world.posts.get(postId);
  return post && canRead(context, post) ? post : undefined;
}

/** "LOCATION_FOOD" takes places to eat, "POST_REVIEW" reviews; without a type all marks are taken. */
function isOf(context: Context, row: BookmarkRow, type: BookmarkType | null | undefined) {
  if (!type) return true;
  // Only the first underscore divides: "POST_SHARE_PLAN" gives "POST" and "SHARE_PLAN". Without an
  // underscore, indexOf gives -1 and the kind is the whole text.
  const [group, kind] = [type.split('_')[0], type.slice(type.indexOf('_') + 1)];
  if (group === 'VOUCHER') return row.voucherId != null;
  // "ALL" needs only the id, so marks on unreadable posts stay in. A certain kind has to be
  // compared with the post itself, which drops them.
  if (group === 'POST')
    return row.postId != null && (kind === 'ALL' || readablePost(context, row)?.postType === kind);
  const target = targetOf(row);
  return !!target && (kind === 'ALL' || target.kind === kind);
}

/**
 * The first visible target gives the name; a post is named by its text and its plan together. When
 * nothing is visible the fallbacks leave blank text, so the search goes on without failing.
 */
function nameOf(context: Context, row: BookmarkRow) {
  const post = readablePost(context, row);
  return (
    visiblePlace(context, row)?.name ??
    visibleVoucher(context, row.voucherId)?.name ??
    `${withoutMarkup(post?.rawContent ?? '')} ${visiblePlan(context, post?.planId)?.planName ?? ''}`
  );
}

/** Refuses a mark on nothing, on two things, or on something that is not there. */
function checkTarget(context: Context, input: BookmarkRequest) {
  // Counts the fields that are given: { postId: 5, voucherId: null } makes 1 and passes, { postId:
  // 5, voucherId: 7 } makes 2 and is refused, as is an empty input with 0.
  if (Object.values(input).filter((id) => id != null).length !== 1) throw new Refusal('BAD_REQUEST');
  const place = targetOf(input);
  if (place) needPlace(context, place.kind, place.id);
  else if (input.postId != null) needPost(context, input.postId);
  else if (input.voucherId != null) needVoucher(context, input.voucherId);
}

/**
 * Compares only the fields that are given. It relies on checkTarget having run, since an input of
 * nothing but nulls would match the user's first mark of any kind.
 */
const isSame = (row: BookmarkRow, input: BookmarkRequest) =>
  Object.entries(input).every(([field, id]) => id == null || row[field as keyof BookmarkRow] === id);

const resolvers: Resolvers = {
  Query: {
    getBookmarks(_, { filter }, context) {
      const { id } = signedIn(context);
      const { q, where, typeOfVoucher, order } = filter ?? {};
      const isWanted = ({ voucherId }: BookmarkRow, wanted: VoucherKind[]) =>
        visibleVoucher(context, voucherId)?.kinds.some((kind) => wanted.includes(kind));
      const found = context.world.bookmarks.where(
        (row) =>
          row.userId === id &&
          isOf(context, row, where?.bookmarkType) &&
          (!typeOfVoucher?.length || !!isWanted(row, typeOfVoucher)) &&
          matches(nameOf(context, row), q),
      );
      return page(byTime(found, order), filter ?? {});
    },
  },
  Mutation: {
    createBookmark(_, { input }, context) {
      const { bookmarks } = context.world;
      const { id: userId } = signedIn(context);
      checkTarget(context, input);
      // Saving the same thing twice gives back the first row with its old time, so a user has one
      // mark for each target.
      const known = bookmarks.find((row) => row.userId === userId && isSame(row, input));
      return known ?? bookmarks.add({ ...input, userId, createdAt: new Date().toISOString() });
    },
    deleteBookmark(_, { id }, context) {
      const { bookmarks } = context.world;
      const viewer = signedIn(context);
      if (bookmarks.need(id).userId !== viewer.id) throw new Refusal('PERMISSION_DENIED');
      return bookmarks.delete(id);
    },
  },
  Bookmark: {
    ...placeMembers,
    post: (row, _, context) => readablePost(context, row) ?? null,
    voucher: ({ voucherId }, _, context) => visibleVoucher(context, voucherId) ?? null,
  },
};

export const bookmarks = { seed: seedBookmarks, resolvers: [resolvers] };
