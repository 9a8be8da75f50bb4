import type { Resolvers } from '../generated.ts';
import { placeMembers } from '../places/fields.ts';
import { seedVisits } from './samples.ts';

const resolvers: Resolvers = { MyLocation: placeMembers };

export const visits = { seed: seedVisits, resolvers: [resolvers] };
