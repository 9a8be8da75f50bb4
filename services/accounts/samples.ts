import { DAY } from '../days.ts';
import { sampleId } from '../media/data.ts';
import type { World } from '../world.ts';
import type { AccountRow } from './data.ts';
import { makePerson } from './names.ts';
import { hashPassword } from './password.ts';

/** The first 150 have ties to each other; the others only fill long lists. */
const ACCOUNT_COUNT = 1550;

export const SAMPLE_EMAIL = 'linh@tavuro.test';
export const SAMPLE_PASSWORD = 'tavuro123';
const password = hashPassword(SAMPLE_PASSWORD);

/** The accounts that sample data and tests speak of; everybody else is made up by number. */
export const PEOPLE = {
  main: 1,
  partner: 2,
  /** Has nothing: no followers, no posts, no settings. */
  newcomer: 3,
  withoutAvatar: 98,
  withoutEmail: 99,
  withoutName: 100,
  longName: 101,
  bracketName: 102,
  withoutSettings: 103,
  unverified: 104,
  blocked: 105,
  locked: 106,
  deleted: 107,
  leaving: 108,
  google: 109,
  apple: 110,
  /** Has blocked the main user. */
  hostile: 111,
  official: 112,
  early: 113,
  alsoEarly: 114,
} as const;

const interests = [
  'Mê biển, mê núi, mê cả bún chả 🍜',
  'Đi đâu cũng được, miễn là có cà phê sữa đá ☕',
  'Săn mây Tà Xùa, ngắm hoàng hôn Phú Quốc',
  'Xe máy, lều trại và một cung đường đẹp',
  'Ăn trước, chụp ảnh sau',
  'Slow travel across Vietnam 🌿',
];

const daysAgo = (world: World, days: number) => new Date(world.start - days * DAY).toISOString();

const special = (world: World): Record<number, Partial<AccountRow>> => ({
  [PEOPLE.main]: {
    name: 'Trần Khánh Linh',
    email: SAMPLE_EMAIL,
    gender: 'FEMALE',
    birthday: '1996-04-18',
    address: 'Hải Châu, Đà Nẵng',
    profession: 'Nhiếp ảnh gia',
    phone: '0905 123 456',
    introduction: 'Sinh ra ở Đà Nẵng, lớn lên cùng biển. Mình ghi lại những nơi mình đi qua.',
    bio: 'Đi để kể lại 🌊⛰️',
    publicField: { address: true, profession: true, introduction: true },
    label: { first1000: true },
    avatarId: sampleId(world, 'person-3'),
    coverId: sampleId(world, 'beach-dusk'),
  },
  [PEOPLE.partner]: {
    name: 'Nguyễn Đức Minh',
    email: 'minh@tavuro.test',
    profession: 'Hướng dẫn viên',
    phone: '0912 345 678',
    bio: undefined,
    publicField: { email: true, address: true, profession: false, phone: false },
  },
  [PEOPLE.newcomer]: {
    name: 'Lê Hà An',
    email: 'an@tavuro.test',
    bio: undefined,
    avatarId: undefined,
    coverId: undefined,
    settings: undefined,
  },
  [PEOPLE.withoutAvatar]: { avatarId: undefined },
  [PEOPLE.withoutEmail]: { email: undefined, password: undefined, provider: 'apple', appleUser: 'hidden' },
  [PEOPLE.withoutName]: { name: undefined },
  [PEOPLE.longName]: { name: 'Công Tằng Tôn Nữ Hoàng Thị Kim Ngân' },
  [PEOPLE.bracketName]: { name: 'Bếp nhà [Út] (Hội An)' },
  [PEOPLE.withoutSettings]: { settings: undefined },
  [PEOPLE.unverified]: { email: 'unverified@tavuro.test', isVerified: false },
  [PEOPLE.blocked]: {
    email: 'blocked@tavuro.test',
    lock: {
      kind: 'blocked',
      message: 'Nhiều người dùng báo cáo ảnh không phải của bạn.',
      reasons: 'POLICY,FAKE',
      since: daysAgo(world, 3),
    },
  },
  [PEOPLE.locked]: {
    email: 'locked@tavuro.test',
    lock: {
      kind: 'permanentlyLocked',
      message: 'Vi phạm nhiều lần.',
      reasons: 'SCAM',
      since: daysAgo(world, 30),
    },
  },
  [PEOPLE.deleted]: {
    email: 'deleted@tavuro.test',
    name: undefined,
    lock: { kind: 'deleted', message: '', reasons: '', since: daysAgo(world, 60) },
  },
  [PEOPLE.leaving]: { email: 'leaving@tavuro.test', deletionAskedAt: world.start - DAY / 4 },
  [PEOPLE.google]: { email: 'google@tavuro.test', password: undefined, provider: 'google' },
  [PEOPLE.apple]: {
    email: 'apple@tavuro.test',
    password: undefined,
    provider: 'apple',
    appleUser: 'apple-user',
  },
  [PEOPLE.hostile]: { name: 'Võ Hoài Phong' },
  [PEOPLE.official]: {
    name: 'Tavuro',
    email: 'hello@tavuro.test',
    bio: 'Tài khoản chính thức của Tavuro',
    avatarId: sampleId(world, 'logo'),
  },
  [PEOPLE.early]: { label: { first1000: true } },
  [PEOPLE.alsoEarly]: { label: { first1000: true } },
});

export function seedAccounts(world: World) {
  const specials = special(world);
  for (let id = 1; id <= ACCOUNT_COUNT; id += 1) {
    const { name, gender, face } = makePerson(id);
    world.accounts.add({
      id,
      name,
      gender,
      email: `user${id}@tavuro.test`,
      password,
      createdAt: daysAgo(world, (ACCOUNT_COUNT + 50 - id) / 4),
      isVerified: true,
      settings: { currencyCode: 'VND' },
      bio: interests[id % interests.length],
      publicField: {},
      avatarId: sampleId(world, face),
      ...specials[id],
    });
  }
}
