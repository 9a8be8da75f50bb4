import { PEOPLE } from '../../accounts/samples.ts';
import { pick } from '../../chance.ts';
import { placeByName, placeIds } from '../../places/data.ts';
import { TRIPS as PLANNED } from '../../plans/samples.ts';
import { WRITERS } from '../../users/samples.ts';
import type { World } from '../../world.ts';
import { centralStories } from './centralStories.ts';
import { startWriting, type Draft } from './draft.ts';
import { writeMoreReviews } from './moreReviews.ts';
import { otherStories } from './otherStories.ts';
import { busyReviews } from './busyReviews.ts';
import { otherReviews, type Review } from './reviews.ts';
import { writeSpecialPosts } from './special.ts';
import type { Story } from './story.ts';
import { TRIPS } from './trips.ts';

const MINUTE = 60_000;

/** The newest post of the main user: links lead to it, and it has the most to show. */
export const REUNION = 42;
/** Its review has more reactions than a card can write out. */
const LOVED_PLACE = 'Phố cổ Hội An';

/** Joins lists so that each is spread evenly over the whole. */
function blend<Item>(...lists: Item[][]) {
  const placed = lists.flatMap((list) =>
    list.map((item, index) => ({ item, at: (index + 0.5) / list.length })),
  );
  return placed.toSorted((one, other) => one.at - other.at).map(({ item }) => item);
}

/**
 * A moment within a calendar month, `part` of the way through it or through what has passed of it. A month that
 * has just begun has no room for a trip: then the trips begin with the last one.
 */
function momentIn(world: World, trip: number, part: number) {
  const now = new Date(world.start);
  const monthsAgo = now.getUTCDate() > 7 ? trip : trip + 1;
  const monthStart = (back: number) => Date.UTC(now.getUTCFullYear(), now.getUTCMonth() - back);
  const from = monthStart(monthsAgo);
  const to = Math.min(monthStart(monthsAgo - 1), world.start);
  return new Date(from + (to - from) * part).toISOString();
}

type Unsent = Omit<Draft, 'createdAt'>;

const tell = ({ tagged, ...story }: Story, index: number): Unsent => ({
  ...story,
  creatorId: pick(WRITERS, index * 3 + 1),
  taggedUserIds: tagged,
});

const judge = ({ wasThere: _, ...review }: Review, index: number): Unsent => ({
  ...review,
  creatorId: pick(WRITERS, index),
  postType: 'REVIEW',
  reactionCount: review.place === LOVED_PLACE ? 1500 : undefined,
});

export function seedPosts(world: World) {
  const write = startWriting(world);

  const own = TRIPS.flatMap(({ province, stories }, trip) =>
    stories.map((story, index) => ({
      story,
      province,
      at: momentIn(world, trip, 1 - (index + 0.5) / stories.length),
    })),
  );
  own.toReversed().forEach(({ story: { tagged, ...story }, province, at }, index) =>
    write({
      ...story,
      id: index + 1,
      creatorId: PEOPLE.main,
      createdAt: at,
      at: province,
      accessType: index % 13 ? 'PUBLIC' : 'FOLLOW',
      taggedUserIds: tagged,
    }),
  );

  const plans = PLANNED.map(({ told, name }): Unsent => {
    const plan = world.plans.find(({ planName }) => planName === name);
    return { text: told, creatorId: plan!.userId, postType: 'SHARE_PLAN', planId: plan!.id };
  });
  const reviews = [...busyReviews, ...otherReviews];
  const stories = [...centralStories, ...otherStories].map(tell);
  const judged = reviews.map(judge);
  const [ofBusy, ofOthers] = [judged.slice(0, busyReviews.length), judged.slice(busyReviews.length)];
  blend(stories, plans, ofBusy, ofOthers).forEach((draft, index) => {
    // The newest is a few minutes old; the further back, the wider apart.
    const createdAt = new Date(world.start - (7 + 30 * index ** 1.5) * MINUTE).toISOString();
    write({ ...draft, createdAt });
  });
  reviews.forEach(({ wasThere, place }, index) => {
    if (!wasThere) return;
    const createdAt = new Date(world.start - (index + 50) * 24 * 60 * MINUTE).toISOString();
    world.visits.add({ userId: pick(WRITERS, index), createdAt, ...placeIds(placeByName(world, place)) });
  });
  writeSpecialPosts(world, write, REUNION);
  writeMoreReviews(world, write);
}
