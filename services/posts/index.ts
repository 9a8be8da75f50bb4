/*
 * Gathers the posts code into one object of seed, resolvers and routes. Nothing is called here:
 * backgroundRoutes is handed over as a function and adds its route only when it is given an
 * Express app.
 */
import { backgroundResolvers, backgroundRoutes } from './backgrounds.ts';
import { feedResolvers } from './feeds.ts';
import { postResolvers } from './post.ts';
import { profileListResolvers } from './profileLists.ts';
import { reactionResolvers } from './reactions.ts';
import { seedPosts } from './samples/index.ts';
import { searchResolvers } from './search.ts';
import { shareResolvers } from './shares.ts';
import { writeResolvers } from './write.ts';

export const posts = {
  seed: seedPosts,
  resolvers: [
    postResolvers,
    feedResolvers,
    searchResolvers,
    profileListResolvers,
    writeResolvers,
    shareResolvers,
    reactionResolvers,
    backgroundResolvers,
  ],
  routes: backgroundRoutes,
};
