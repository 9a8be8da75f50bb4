import type { Domain } from '../world.ts';
import { geocodeResolvers } from './geocode.ts';
import { routeResolvers } from './route.ts';

/** What a map service knows: addresses of points, and ways between them. */
export const geography: Domain = { resolvers: [geocodeResolvers, routeResolvers] };
