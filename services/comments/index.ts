/*
 * Gathers the sample data and the resolvers for comments into one object. Comments and replies are
 * rows of the same shape, so one set of field functions serves both GraphQL types.
 */
import type { Resolvers } from '../generated.ts';
import { showMediaById } from '../media/data.ts';
import { withoutMarkup } from '../posts/data.ts';
import { reactionMembers } from '../posts/reactions.ts';
import { showSticker } from '../stickers/index.ts';
import type { Context } from '../world.ts';
import type { CommentRow } from './data.ts';
import { goodsCommentResolvers } from './goods.ts';
import { commentListResolvers } from './lists.ts';
import { seedComments } from './samples.ts';
import { commentWriteResolvers } from './write.ts';

/** What comments and replies share. */
const members = {
  ...reactionMembers,
  // A writer whose account is not found becomes null instead of an error.
  user: ({ userId }: CommentRow, _args: object, { world }: Context) => world.accounts.get(userId) ?? null,
  // Only the plain text is given here; the row keeps the markup.
  content: ({ rawContent }: CommentRow) => withoutMarkup(rawContent),
  mediaContent: ({ mediaId }: CommentRow, _args: object, { world }: Context) => showMediaById(world, mediaId),
  sticker: ({ stickerId }: CommentRow, _args: object, { world }: Context) => showSticker(world, stickerId),
};

/**
 * The list resolvers add further fields to CommentsWithRelationsGraphql, so the entries of the
 * array below have to be merged type by type, not replaced.
 */
const resolvers: Resolvers = {
  CommentsWithRelationsGraphql: members,
  ChildCommentWithRelationsGraphql: members,
};

export const comments = {
  seed: seedComments,
  resolvers: [resolvers, commentListResolvers, commentWriteResolvers, goodsCommentResolvers],
};
