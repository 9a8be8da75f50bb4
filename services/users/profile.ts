import { lockOf } from '../accounts/accounts.ts';
import type { AccountRow } from '../accounts/data.ts';
import { signedIn } from '../accounts/sessions.ts';
import type { Resolvers, UpdateProfileRequest } from '../generated.ts';
import { needOwnMedia, showMediaById } from '../media/data.ts';
import { profilePosts } from '../posts/visible.ts';
import { Refusal } from '../refusal.ts';
import type { Context } from '../world.ts';
import { isBlockBetween } from './data.ts';
import { countFollowers, countFollowings, showFollow, showLabel, showName, showUsername } from './user.ts';

type Personal = 'email' | 'address' | 'gender' | 'birthday' | 'profession' | 'phone' | 'introduction';

/** A personal field: its owner always reads it, others when the owner shows it. */
const personal =
  <Field extends Personal>(field: Field) =>
  (account: AccountRow, _args: object, { viewer }: Context) =>
    (viewer?.id === account.id || account.publicField[field] ? account[field] : null) ?? null;

/** "18/04/1996" or "18-04-1996" to "1996-04-18"; refuses days that no calendar has. */
function readBirthday(text: string) {
  const [, day, month, year] = /^(\d{2})[/-](\d{2})[/-](\d{4})$/.exec(text) ?? [];
  const birthday = `${year}-${month}-${day}`;
  if (new Date(birthday).getUTCDate() !== Number(day)) throw new Refusal('BAD_REQUEST');
  return birthday;
}

function changeProfile(account: AccountRow, input: UpdateProfileRequest) {
  const { name, birthday, publicField, ...rest } = input;
  if (name != null && !name.trim()) throw new Refusal('INVALID_NAME');
  const given = Object.fromEntries(Object.entries(rest).filter(([, value]) => value !== undefined));
  Object.assign(account, given);
  if (name) account.name = name.trim();
  if (birthday != null) account.birthday = birthday ? readBirthday(birthday) : undefined;
  if (publicField) account.publicField = JSON.parse(publicField);
}

export const profileResolvers: Resolvers = {
  Query: {
    getProfile(_, { id }, { world, viewer }) {
      const account = world.accounts.need(id);
      if (isBlockBetween(world, viewer?.id, id)) throw new Refusal('PERMISSION_DENIED');
      return account;
    },
  },
  Mutation: {
    updateProfile(_, { input }, context) {
      const viewer = signedIn(context);
      for (const id of [input.avatarId, input.coverId]) if (id) needOwnMedia(context.world, id, viewer.id);
      changeProfile(viewer, input);
      return true;
    },
  },
  Profile: {
    name: showName,
    username: showUsername,
    email: personal('email'),
    address: personal('address'),
    gender: personal('gender'),
    birthday: personal('birthday'),
    profession: personal('profession'),
    phone: personal('phone'),
    introduction: personal('introduction'),
    publicField: ({ publicField }) => JSON.stringify(publicField),
    label: showLabel,
    avatar: ({ avatarId }, _, { world }) => showMediaById(world, avatarId),
    cover: ({ coverId }, _, { world }) => showMediaById(world, coverId),
    totalFollower: ({ id }, _, { world }) => countFollowers(world, id),
    totalFollowing: ({ id }, _, { world }) => countFollowings(world, id),
    totalPost: ({ id }, _, context) => profilePosts(context, id).length,
    blockedAt: (account) => lockOf(account)?.since ?? null,
    followers: ({ id }, _, { world, viewer }) => (viewer ? showFollow(world, id, viewer.id) : []),
    followings: ({ id }, _, { world, viewer }) => showFollow(world, viewer?.id, id),
    isSetPassword: ({ password }) => !!password,
  },
};
