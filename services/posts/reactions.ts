import { signedIn } from '../accounts/sessions.ts';
import { findComment } from '../comments/data.ts';
import type { EmoticonType, LikeWhere, Resolvers } from '../generated.ts';
import { page } from '../list.ts';
import { Refusal } from '../refusal.ts';
import { tell } from '../users/tell.ts';
import type { Context } from '../world.ts';
import { REACTION_KINDS, type Reactions } from './data.ts';
import { needPost } from './visible.ts';

type Reactable = { id: number; reactions: Reactions };

/** What posts, comments and replies show of their reactions. */
export const reactionMembers = {
  totalLike: ({ reactions }: Reactable) => reactions.size,
  /** All seven kinds, zeros too: the app only changes the counts that it got. */
  statisticReaction: ({ reactions }: Reactable) =>
    REACTION_KINDS.map((emoticonType) => ({
      emoticonType,
      count: [...reactions.values()].filter((each) => each === emoticonType).length,
    })),
  likes({ id, reactions }: Reactable, _args: object, { viewer }: Context) {
    const emoticonType = viewer && reactions.get(viewer.id);
    return emoticonType ? [{ id, emoticonType }] : [];
  },
};

/** The post, comment or reply that is asked for, and what a notice about it says. */
function find(context: Context, where: LikeWhere) {
  if (where.postId != null) {
    const { id, creatorId, reactions } = needPost(context, where.postId);
    return { reactions, ownerId: creatorId, kind: 'POST', subject: { postId: id } };
  }
  const commentId = where.commentId ?? where.childCommentId;
  if (commentId == null) throw new Refusal('BAD_REQUEST');
  const { id, commentId: parentId, postId, userId, reactions } = findComment(context, commentId);
  return parentId
    ? {
        reactions,
        ownerId: userId,
        kind: 'REPLY_COMMENT',
        subject: { postId, commentId: parentId, childCommentId: id },
      }
    : { reactions, ownerId: userId, kind: 'COMMENT', subject: { postId, commentId: id } };
}

export const reactionResolvers: Resolvers = {
  Query: {
    getReactions(_, { filter }, context) {
      const kind = filter?.where?.emoticonType;
      const { reactions } = find(context, filter?.where ?? {});
      const found = [...reactions].filter(([, each]) => !kind || each === kind);
      const { count, data } = page(found.toReversed(), filter ?? {});
      const show = ([userId, emoticonType]: [number, EmoticonType]) => ({
        emoticonType,
        user: context.world.accounts.get(userId),
      });
      return { count, data: data.map(show) };
    },
  },
  Mutation: {
    reactionSocial(_, { input }, context) {
      const { id } = signedIn(context);
      const { reactions, ownerId, kind, subject } = find(context, input);
      const { emoticonType } = input;
      // Taken out first, so that a changed reaction counts as the newest.
      const isFirst = !reactions.delete(id);
      if (!emoticonType) return true;
      reactions.set(id, emoticonType);
      const deed = emoticonType === 'LIKE' ? 'LIKE' : 'REACT';
      // Notices open a post, so those about comments on goods stay unsent.
      if (isFirst && subject.postId)
        tell(context.world, [ownerId], `${deed}_${kind}`, id, { ...subject, lastEmoticonType: emoticonType });
      return true;
    },
  },
};
