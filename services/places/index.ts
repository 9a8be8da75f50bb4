/*
 * Joins the seeding of sample places with the resolvers for their fields, reads, search and home
 * lists.
 */
import { placeResolvers } from './fields.ts';
import { homeResolvers } from './home.ts';
import { placeReadResolvers } from './reads.ts';
import { seedPlaces } from './samples.ts';
import { placeSearchResolvers } from './search.ts';

export const places = {
  seed: seedPlaces,
  resolvers: [placeResolvers, placeReadResolvers, placeSearchResolvers, homeResolvers],
};
