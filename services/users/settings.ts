import { signedIn } from '../accounts/sessions.ts';
import type { Resolvers } from '../generated.ts';

export const settingResolvers: Resolvers = {
  Query: {
    getUserSettings: (_root, _args, context) => signedIn(context).settings ?? null,
  },
  Mutation: {
    updateUserSettings(_, { input: { language, currencyCode } }, context) {
      const viewer = signedIn(context);
      viewer.settings = {
        language: language ?? viewer.settings?.language,
        currencyCode: currencyCode ?? viewer.settings?.currencyCode,
      };
      return true;
    },
  },
};
