/*
 * Joins the list queries and the mutations of contributions into one domain.
 */
import type { Domain } from '../world.ts';
import { contributionListResolvers } from './lists.ts';
import { contributionResolvers } from './write.ts';

export const contributions: Domain = { resolvers: [contributionListResolvers, contributionResolvers] };
