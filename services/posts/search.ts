/*
 * Answers the community searches for users, posts and places. Each one filters rows in memory,
 * puts them in a fixed order and only then cuts out the page asked for. The post and place
 * searches both start from `communityPosts`, so they find nothing outside that feed.
 */
import type { Resolvers } from '../generated.ts';
import { byTime, matches, page } from '../list.ts';
import { findPlace } from '../places/data.ts';
import { addressOf } from '../places/fields.ts';
import { isAvailable, isBlockBetween } from '../users/data.ts';
import { withoutMarkup } from './data.ts';
import { communityPosts } from './feeds.ts';

export const searchResolvers: Resolvers = {
  Query: {
    /** Those with the most followers first. */
    searchUsersCommunity(_, { search }, { world, viewer }) {
      // Counted once up front, so that sorting need not go through the follows for each
      // comparison. Accounts without accepted followers are missing here and read as 0.
      const followers = new Map<number, number>();
      for (const { followingId, followStatus } of world.follows.all())
        if (followStatus === 'ACCEPTED') followers.set(followingId, (followers.get(followingId) ?? 0) + 1);
      const found = world.accounts.where(
        ({ id, name }) =>
          matches(name, search.q) && isAvailable(world, id) && !isBlockBetween(world, viewer?.id, id),
      );
      // Equal counts fall back to the lower id, which keeps the order the same from one page to
      // the next.
      const sorted = found.toSorted(
        (a, b) => (followers.get(b.id) ?? 0) - (followers.get(a.id) ?? 0) || a.id - b.id,
      );
      return page(sorted, search);
    },
    searchPostsCommunity(_, { search }, context) {
      const found = communityPosts(context).filter(({ rawContent }) =>
        matches(withoutMarkup(rawContent), search.q),
      );
      return page(byTime(found), search);
    },
    searchLocationsCommunity(_, { search }, context) {
      // The result is posts, not places, so a place with three posts can appear three times. Name
      // and address are matched as one string, and posts without a place drop out.
      const found = communityPosts(context).filter((post) => {
        const place = findPlace(context.world, post);
        return place && matches(`${place.name}, ${addressOf(place.location)}`, search.q);
      });
      return page(byTime(found), search);
    },
  },
};
