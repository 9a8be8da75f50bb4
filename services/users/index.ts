import { blockResolvers } from './blocks.ts';
import { followResolvers } from './follows.ts';
import { profileResolvers } from './profile.ts';
import { reportResolvers } from './reports.ts';
import { seedUsers } from './samples.ts';
import { settingResolvers } from './settings.ts';
import { tokenResolvers } from './tokens.ts';
import { userResolvers } from './user.ts';

export const users = {
  seed: seedUsers,
  resolvers: [
    userResolvers,
    profileResolvers,
    followResolvers,
    settingResolvers,
    blockResolvers,
    reportResolvers,
    tokenResolvers,
  ],
};
