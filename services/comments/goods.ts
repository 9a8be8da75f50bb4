/*
 * Lets signed-in users add, change and delete comments under goods, with a price and currency if
 * they like. Creating and updating share readComment, which lays the input over what is known; a
 * new comment is simply an update over nothing. Price and currency are kept together as JSON text
 * in the row's metadata, and deletion is the same as for comments on posts.
 */
import { signedIn } from '../accounts/sessions.ts';
import type { Resolvers, UpdateCommentForGoodsRequest } from '../generated.ts';
import { needGoods } from '../goods/visible.ts';
import { needOwnMedia } from '../media/data.ts';
import { Refusal } from '../refusal.ts';
import type { Context } from '../world.ts';
import type { CommentRow } from './data.ts';
import { needOwnComment, removeComment } from './write.ts';

type Told = { price?: number; currencyId?: number };

/** What was left out stays as it is known, null takes it away. */
const choose = <Value>(sent: Value | null | undefined, known: Value | undefined) =>
  sent === undefined ? known : (sent ?? undefined);

/** Refuses a comment without anything in it, and a foreign picture. */
function readComment(context: Context, input: UpdateCommentForGoodsRequest, known?: CommentRow) {
  const told = JSON.parse(known?.metadata ?? '{}') as Told;
  // With a known price of 50000, input without a price keeps it, while null gives undefined, and
  // JSON.stringify then leaves the key out.
  const price = choose(input.price, told.price);
  const currencyId = choose(input.currencyId, told.currencyId);
  const rawContent = choose(input.content, known?.rawContent)?.trim() ?? '';
  const mediaId = choose(input.mediaContentId, known?.mediaId);
  // A picture or a price alone is enough, a currency alone is not. A price of 0 counts as content;
  // a negative one is refused.
  if ((!rawContent && mediaId === undefined && price === undefined) || (price ?? 0) < 0)
    throw new Refusal('BAD_REQUEST');
  // A picture that the comment already has is not checked again.
  if (mediaId !== undefined && mediaId !== known?.mediaId)
    needOwnMedia(context.world, mediaId, signedIn(context).id);
  return { rawContent, mediaId, metadata: JSON.stringify({ price, currencyId }) };
}

export const goodsCommentResolvers: Resolvers = {
  Mutation: {
    createCommentForGoods(_, { input: { goodsId, ...input } }, context) {
      const { id } = signedIn(context);
      // The checks run while the row is being built, so a refusal stores nothing.
      return context.world.comments.add({
        goodsId: needGoods(context, goodsId).id,
        userId: id,
        createdAt: new Date().toISOString(),
        reactions: new Map(),
        ...readComment(context, input),
      });
    },
    updateCommentForGoods(_, { id, input }, context) {
      const comment = needOwnComment(context, id);
      // Fields that come back undefined overwrite the old ones, which is how null removes a
      // picture. A refusal is thrown before the comment is touched.
      Object.assign(comment, readComment(context, input, comment));
      return true;
    },
    deleteCommentForGoods: (_, { id }, context) => removeComment(context, id),
  },
};
