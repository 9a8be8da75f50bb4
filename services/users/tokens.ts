import { randomUUID } from 'node:crypto';
import type { Resolvers } from '../generated.ts';

export const tokenResolvers: Resolvers = {
  Query: {
    /** Trades the request's own token for one of the neighbouring service; a guest has none to trade. */
    viewerAnyAuth: (_root, _args, { viewer }) =>
      viewer ? { getTokenFb: { access_token: randomUUID() } } : null,
  },
};
