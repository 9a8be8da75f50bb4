/*
 * Fills the main user's list with one notice for each entry of KINDS, and writes the short
 * discussion that some of them refer to. For each kind it first picks the records the notice is
 * about, then derives from these who acted, and invents actors where the data names none.
 * Accounts, places, goods, vouchers, posts and follows are read here, so they have to be seeded
 * before. Times count back from world.start, which keeps their distances the same in each run.
 */
import { PEOPLE } from '../accounts/samples.ts';
import type { EmoticonType } from '../generated.ts';
import { placeIds, type PlaceRow } from '../places/data.ts';
import { pick } from '../chance.ts';
import { REUNION } from '../posts/samples/index.ts';
import type { World } from '../world.ts';
import type { NotificationRow } from './data.ts';
import { isOfSystem, KINDS } from './texts.ts';

const HOUR = 3600_000;
const NEW_COUNT = 7;

const REACTIONS: EmoticonType[] = ['LOVE', 'HAHA', 'LIKE', 'WOW'];
const REASONS = { reason: 'Thông tin chưa đúng với thực tế.', reasonKey: 'POLICY' };

/** The place that a kind such as LOCATION_APPROVE_FOOD is about. */
function placeFor(world: World, kind: string): PlaceRow | undefined {
  const { WHERE, FOOD, DRINK, STAY } = world.places;
  // Keeps the table whose name ends the kind: LOCATION_APPROVE_FOOD gives FOOD.
  // LOCATION_APPROVE_WHERE and LOCATION_UPDATED match none of the three and fall back to WHERE.
  const [table] = [FOOD, DRINK, STAY].filter((_, index) => kind.endsWith(['FOOD', 'DRINK', 'STAY'][index]!));
  return (table ?? WHERE).all()[0];
}

/** What the main user wrote under somebody else's post, and an answer to it. */
function seedDiscussion(world: World) {
  const post = world.posts.find(
    ({ creatorId, accessType }) => creatorId !== PEOPLE.main && accessType === 'PUBLIC',
  );
  const write = (userId: number, rawContent: string, commentId?: number) =>
    world.comments.add({
      postId: post?.id,
      commentId,
      userId,
      rawContent,
      createdAt: new Date(world.start - 200 * HOUR).toISOString(),
      reactions: new Map(),
    }).id;
  // Both later comments name this one as their parent, so the thread is one level deep. The ids
  // returned let the notices point at each of them.
  const comment = write(PEOPLE.main, 'Chỗ này mình vừa đi tuần trước, đẹp lắm!');
  const answer = write(PEOPLE.partner, 'Bạn nhớ đi buổi sáng nhé, vắng hơn nhiều.', comment);
  const thanks = write(PEOPLE.main, 'Cảm ơn bạn, lần sau mình thử 🌅', comment);
  return { postId: post?.id, comment, answer, thanks };
}
type Discussion = ReturnType<typeof seedDiscussion>;

function commentsFor(world: World, kind: string, { postId, comment, answer, thanks }: Discussion) {
  // REPLY_COMMENT points at the partner's answer, since that is what was received;
  // LIKE_REPLY_COMMENT and REACT_REPLY_COMMENT point at the main user's own reply. This test must
  // come before the next, which would catch those two as well.
  if (kind.includes('REPLY'))
    return { postId, commentId: comment, childCommentId: kind === 'REPLY_COMMENT' ? answer : thanks };
  if (/^(LIKE|REACT)/.test(kind)) return { postId, commentId: comment };
  // COMMENT_POST and MENTION_COMMENT get the first comment found under a post of the main user.
  const other = world.comments.find((row) => world.posts.get(row.postId)?.creatorId === PEOPLE.main);
  return { postId: other?.postId, commentId: other?.id };
}

/** The main user's most shared post, or the one that others have mentioned them in. */
function postFor(world: World, kind: string, number: number) {
  const own = world.posts.where(({ creatorId }) => creatorId === PEOPLE.main);
  if (kind === 'SHARE_POST') return world.posts.get(REUNION);
  const mention = `(userId:${PEOPLE.main})`;
  const other =
    kind === 'MENTION_POST' &&
    world.posts.find(
      ({ creatorId, rawContent }) => creatorId !== PEOPLE.main && rawContent.includes(mention),
    );
  // A mention that is not found falls back to an own post as well. The remainder spreads the kinds
  // over the own posts: with 5 of them, number 14 takes index 4. Without own posts the result is
  // undefined.
  return other || own[number % own.length];
}

/** Who did what the notice tells, the last first; nobody if the sample data does not say. */
function actorsOf(world: World, kind: string, notice: Partial<NotificationRow>): number[] {
  const { postId, commentId, childCommentId } = notice;
  const post = world.posts.get(postId);
  if (kind === 'FOLLOW_USER')
    return world.follows
      .where(({ followingId, followStatus }) => followingId === PEOPLE.main && followStatus === 'REQUESTED')
      .slice(0, 1)
      .map(({ userId }) => userId);
  if (kind === 'MENTION_POST') return post ? [post.creatorId] : [];
  if (kind === 'SHARE_POST')
    return world.posts.where(({ sourceId }) => sourceId === postId).map(({ creatorId }) => creatorId);
  // A Map keeps the order of insertion, so reversing its keys puts the latest reaction first.
  if (kind === 'LIKE_POST' || kind === 'REACT_POST') return [...(post?.reactions.keys() ?? [])].toReversed();
  const comment = world.comments.get(childCommentId ?? commentId);
  return /^(COMMENT_POST|REPLY_COMMENT)$/.test(kind) && comment ? [comment.userId] : [];
}

/** The records that a notice of the kind needs. */
function subjectOf(
  world: World,
  kind: string,
  number: number,
  discussion: Discussion,
): Partial<NotificationRow> {
  // "UNBLOCKED" contains "BLOCKED", so it has to be excluded by itself; good news carries no
  // reasons.
  const reasons = /BLOCKED|REJECT/.test(kind) && !kind.includes('UNBLOCKED') ? REASONS : undefined;
  if (kind.startsWith('LOCATION')) {
    const place = placeFor(world, kind);
    return { reasons, ...(place && placeIds(place)) };
  }
  if (kind.startsWith('GOODS')) return { reasons, goods: world.goods.all()[0] };
  if (kind.startsWith('VOUCHER')) {
    const own = world.vouchers.find(({ creatorId }) => creatorId === PEOPLE.main);
    return { reasons, voucherId: own?.id };
  }
  if (!/POST|COMMENT/.test(kind)) return {};

  const lastEmoticonType = kind.startsWith('REACT') ? pick(REACTIONS, number) : 'LIKE';
  // Must be asked before the post case, because COMMENT_POST contains both words and needs a
  // comment.
  if (kind.includes('COMMENT')) return { ...commentsFor(world, kind, discussion), lastEmoticonType };
  return { reasons, postId: postFor(world, kind, number)?.id, lastEmoticonType };
}

/** The main user has one notice of every kind, the newest unread; one is from somebody who has gone. */
export function seedNotifications(world: World) {
  const discussion = seedDiscussion(world);
  // Runs from the last kind to the first, so that rows are added from oldest to newest. Age 1 is
  // the first kind, one hour old; age 7 is 49 hours old and the last that is still NEW.
  KINDS.toReversed().forEach((notificationType, index) => {
    const age = KINDS.length - index;
    // KINDS has 52 entries, so this meets age 13, MENTION_COMMENT, for which no actor is known and
    // the invented one is used. The division must come out whole, or no notice gets the account
    // without a name.
    const someone = age === KINDS.length / 4 ? PEOPLE.withoutName : 4 + (age % 30);
    // For age 8 this gives three neighbouring ids: 12, 13 and 14.
    const some = Array.from({ length: 1 + (age % 3) }, (_, other) => someone + other);
    const subject = subjectOf(world, notificationType, age, discussion);
    // Somebody who acted twice counts once, and the main user is not told of their own deeds.
    const known = [...new Set(actorsOf(world, notificationType, subject))].filter((id) => id !== PEOPLE.main);
    const participantIds = known.length ? known : some;
    world.notifications.add({
      userId: PEOPLE.main,
      ...(!isOfSystem(notificationType) && { creatorId: participantIds[0], participantIds }),
      ...subject,
      notificationType,
      status: age <= NEW_COUNT ? 'NEW' : 'BEFORE',
      createdAt: new Date(world.start - age * age * HOUR).toISOString(),
    });
  });
}
