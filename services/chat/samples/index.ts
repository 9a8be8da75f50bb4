/*
 * Fills the world with the main user's sample conversations. Pairs and the system conversation are
 * plain drafts built when the module loads, while the groups are functions of the world because
 * their pictures need sample ids from it. seedChat mixes them into one order, and the place in
 * that order sets how long ago each one ended.
 */
import { PEOPLE } from '../../accounts/samples.ts';
import { pick } from '../../chance.ts';
import { sampleId } from '../../media/data.ts';
import type { World } from '../../world.ts';
import { PARTNER_TALK } from './partner.ts';
import { REUNION_CHAT } from './reunion.ts';
import { SYSTEM_TEXTS, TALKS } from './talks.ts';
import { startWriting, type Draft } from './write.ts';

const HOUR = 3600_000;
const { main, partner, official } = PEOPLE;
/**
 * Both ends are included: range(4, 34) gives 31 numbers.
 */
const range = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_, i) => from + i);

const FRIENDS = range(4, 34);
/** One for each state that keeps the main user from writing. */
const CLOSED = [57, PEOPLE.hostile, PEOPLE.deleted];
const STRANGERS = range(73, 89);

/** Where a talk breaks off, each time it is used. */
const LENGTHS = [7, 6, 4, 5];
/**
 * The index chooses the talk, and the number of whole passes through the sixteen talks chooses the
 * length: 0 for indexes 0 to 15, 1 for 16 to 31.
 */
const say = (index: number, speakers: number[]) =>
  pick(TALKS, index)
    .slice(0, pick(LENGTHS, Math.floor(index / TALKS.length)))
    .map((text, turn) => ({ by: pick(speakers, turn), text }));

/**
 * The closed accounts follow the first twelve friends, at indexes 12 to 14, so they are not buried
 * at the end. The other one is the first speaker, as the talks expect, and the first four pairs
 * end with one unread message.
 */
const pairs = [...FRIENDS.slice(0, 12), ...CLOSED, ...FRIENDS.slice(12), ...STRANGERS].map(
  (id, index): Draft => ({
    code: `pair-${main}-${id}`,
    type: 'PAIR',
    memberIds: [main, id],
    lines: say(index, [id, main]),
    unreadCount: index < 4 ? 1 : 0,
  }),
);

const partnerPair: Draft = {
  code: `pair-${main}-${partner}`,
  type: 'PAIR',
  memberIds: [main, partner],
  lines: PARTNER_TALK,
};

/**
 * The texts are stored as JSON with both languages, the form that wordingOf in push.ts parses.
 */
const system: Draft = {
  code: `system-${main}`,
  type: 'SYSTEM',
  memberIds: [main, official],
  lines: SYSTEM_TEXTS.map((texts) => ({
    by: official,
    text: JSON.stringify(texts),
    kind: 'SYSTEM_MESSAGE',
  })),
};

type Group = { members: number[]; name?: string; avatar?: string; isMuted?: boolean };

/** The first member leads. */
const groups = (world: World) =>
  [
    { members: [main, 4, 9], name: 'Cà phê sáng thứ bảy' },
    { members: [5, main, 12] },
    { members: [main, ...range(6, 16)], name: 'Săn mây miền Bắc ☁️', avatar: 'peak-dawn' },
    { members: [partner, main, 7, 73, 74], name: 'Photo walk Da Nang', isMuted: true },
    { members: [main, 17, 18, 19, 20] },
    { members: [8, main, 21], name: 'Gia đình nhỏ', avatar: 'hot-pot' },
  ].map(({ members, name, avatar, isMuted }: Group, index): Draft => ({
    code: `group-${index + 1}`,
    type: 'GROUP',
    memberIds: members,
    adminId: members[0],
    name,
    avatarId: avatar ? sampleId(world, avatar) : undefined,
    mutedIds: isMuted ? [main] : [],
    lines: say(pairs.length + index, members),
  }));

const reunion = (world: World): Draft => ({
  code: 'group-reunion',
  type: 'GROUP',
  memberIds: [main, partner, ...range(4, 28)],
  adminId: partner,
  name: '12A3 ra đảo 🏝️',
  avatarId: sampleId(world, 'beach-dusk'),
  lines: REUNION_CHAT,
  unreadCount: 2,
});

/** Sixty conversations of the main user; five of them hold something unread. */
export function seedChat(world: World) {
  const write = startWriting(world, main);
  // A copy, because splice would otherwise add the groups to the shared list and a second seeding
  // would find them there. The inserts go to places 2, 7, 12 and so on in rising order, so a later
  // one never moves an earlier one. With the partner put in front, the reunion comes fourth. The
  // first conversation ends 3 minutes before the start, the tenth about 25 hours before.
  const others = [...pairs];
  // Spread over the first page.
  [reunion(world), ...groups(world), system].forEach((draft, index) =>
    others.splice(index * 5 + 2, 0, draft),
  );
  // The first ones are of today, the last ones half a year old.
  [partnerPair, ...others].forEach((draft, index) =>
    write(draft, world.start - 0.05 * (index + 1) ** 2.7 * HOUR),
  );
  for (const id of [partner, 5, 8, 11, 73]) world.online.add(id);
}
