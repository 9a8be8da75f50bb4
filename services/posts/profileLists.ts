/*
 * Answers three lists of profile posts: a filtered, paged one for a given account, and for the
 * signed-in account one grouped by month or day and one by country or province. All three start
 * from profilePosts. byTime sorts the posts before groupBy runs, and groupBy keeps the order it
 * meets, so the requested order decides both the order of the groups and which post leads each.
 */
import { signedIn } from '../accounts/sessions.ts';
import type { Resolvers } from '../generated.ts';
import { byTime, matches, page, plain } from '../list.ts';
import type { World } from '../world.ts';
import type { PostRow } from './data.ts';
import { isWithin } from './feeds.ts';
import { profilePosts } from './visible.ts';

/** Groups in the order in which their first posts come. */
function groupBy(posts: PostRow[], label: (post: PostRow) => string) {
  const groups = new Map<string, PostRow[]>();
  for (const post of posts) {
    const key = label(post);
    groups.set(key, [...(groups.get(key) ?? []), post]);
  }
  return [...groups];
}

/**
 * Works on the ISO text and converts no time zone: YYYY-MM-DD becomes DD-MM-YYYY.
 */
const dayOf = ({ createdAt }: PostRow) => createdAt.slice(0, 10).split('-').toReversed().join('-');
/**
 * Drops the day and its dash, which leaves MM-YYYY.
 */
const monthOf = (post: PostRow) => dayOf(post).slice(3);

function placeOf(world: World, { regionId }: PostRow) {
  const province = world.regions.get(regionId);
  const country = world.regions.get(province?.parentId);
  // Both levels must be found. getPostLocation drops posts that give undefined here, and its later
  // `!` marks rely on that.
  return province && country ? { province: province.name, country: country.name } : undefined;
}

export const profileListResolvers: Resolvers = {
  Query: {
    getPostAll(_, { filter, targetUserId }, context) {
      const found = profilePosts(context, targetUserId).filter((post) => isWithin(post, filter.where ?? {}));
      return page(byTime(found, filter.order), filter);
    },

    getPostTime(_, { filter }, context) {
      const posts = byTime(profilePosts(context, signedIn(context).id), filter?.order);
      if (filter?.timeType !== 'DAY') {
        const months = groupBy(posts, monthOf);
        const shown = page(months, { offset: filter?.offsetOfMonth, limit: filter?.limitOfMonth });
        // A month carries just its first post, while a day further down carries all of its posts.
        const data = shown.data.map(([timeValue, [valueMonth]]) => ({ timeValue, valueMonth }));
        return { count: shown.count, data };
      }
      // A missing bound becomes infinite, so one comparison also serves open ranges.
      const from = filter.startTime ? Date.parse(filter.startTime) : -Infinity;
      const to = filter.endTime ? Date.parse(filter.endTime) : Infinity;
      const within = posts.filter(({ createdAt }) => {
        const time = Date.parse(createdAt);
        return time >= from && time <= to;
      });
      const data = groupBy(within, dayOf).map(([timeValue, valueDay]) => ({ timeValue, valueDay }));
      return { count: data.length, data };
    },

    getPostLocation(_, { filter }, context) {
      const { world } = context;
      const posts = byTime(profilePosts(context, signedIn(context).id), filter?.order);
      const placed = posts.filter((post) => placeOf(world, post));
      if (filter?.locationType !== 'AREA_LEVEL_1') {
        const countries = groupBy(placed, (post) => placeOf(world, post)!.country);
        const data = countries.map(([key, [valueCountry]]) => ({ key, valueCountry }));
        return { count: data.length, data };
      }
      const found = placed.filter((post) => {
        const { country, province } = placeOf(world, post)!;
        // A query that equals the country keeps all of its provinces; otherwise the province
        // itself has to match.
        return plain(country) === plain(filter.q ?? '') || matches(province, filter.q);
      });
      const provinces = groupBy(found, (post) => placeOf(world, post)!.province);
      const data = provinces.map(([key, valueAreaLevel1]) => ({ key, valueAreaLevel1 }));
      return { count: data.length, data };
    },
  },
};
