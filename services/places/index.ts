import { placeResolvers } from './fields.ts';
import { seedPlaces } from './samples.ts';

export const places = { seed: seedPlaces, resolvers: [placeResolvers] };
