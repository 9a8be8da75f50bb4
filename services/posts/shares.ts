/*
 * Makes posts that carry something else, be it a plan, a map of visits or another post, and lists
 * the users who shared a post or are tagged in one. Each mutation asks for a signed-in user,
 * checks what is to be shared and leaves the storing to `addPost`. The queries go through
 * `needPost` first, so a post that the viewer may not read gives a refusal, not an empty list.
 */
import { signedIn } from '../accounts/sessions.ts';
import type { Resolvers } from '../generated.ts';
import { page } from '../list.ts';
import { needOwnMedia } from '../media/data.ts';
import { needPlan } from '../plans/data.ts';
import { Refusal } from '../refusal.ts';
import { tell } from '../users/tell.ts';
import { describeVisits } from '../visits/map.ts';
import { canRead, needPost } from './visible.ts';
import { addPost } from './write.ts';

export const shareResolvers: Resolvers = {
  Query: {
    getUserIdShareByPostId(_, { postId, filter }, context) {
      needPost(context, postId);
      const { posts, accounts } = context.world;
      const shares = posts.where((post) => post.sourceId === postId && canRead(context, post));
      // Reversed before the set removes repeats, so each user stands where their latest share
      // does. Shares by 4, 7, 4, 9 in table order give 9, 4, 7.
      const users = new Set(shares.toReversed().map(({ creatorId }) => creatorId));
      return page(
        [...users].map((id) => accounts.need(id)),
        filter ?? {},
      );
    },
    getTaggedUserByPostId(_, { postId, filter }, context) {
      const { taggedUserIds } = needPost(context, postId);
      // An id without an account becomes an empty list, which `flatMap` drops, so one missing user
      // does not fail the whole query.
      return page(
        taggedUserIds.flatMap((id) => context.world.accounts.get(id) ?? []),
        filter ?? {},
      );
    },
  },
  Mutation: {
    sharePlanToPost(_, { postSharePlan: input }, context) {
      const { id } = signedIn(context);
      const plan = needPlan(context, input.planId);
      if (plan.status === 'DRAFT') throw new Refusal('BAD_REQUEST');
      return addPost(context, id, input, { postType: 'SHARE_PLAN', planId: plan.id });
    },
    shareMyMap(_, { data: input }, context) {
      const { id } = signedIn(context);
      needOwnMedia(context.world, input.mediaContentId, id);
      // `showOnMode` comes after the spread, so it overrides whatever the request holds: the map
      // shows on the profile and not in the community.
      return addPost(
        context,
        id,
        { ...input, showOnMode: 'PROFILE' },
        {
          postType: 'MY_MAP',
          mediaIds: [input.mediaContentId],
          metadata: JSON.stringify(describeVisits(context.world, id)),
        },
      );
    },
    sharePost(_, { createPostShareRequest: input }, context) {
      const { id } = signedIn(context);
      const source = needPost(context, input.postId);
      // Shares cannot be shared again, so a share made here points straight at an original and
      // readers need not follow a chain.
      if (source.postType === 'SHARED') throw new Refusal('BAD_REQUEST');
      const share = addPost(context, id, input, { postType: 'SHARED', sourceId: source.id });
      // A private share is not announced, since `canRead` would refuse it to the author of the
      // source unless they made it themselves.
      if (share.accessType !== 'PRIVATE')
        tell(context.world, [source.creatorId], 'SHARE_POST', id, { postId: source.id });
      return share;
    },
  },
};
