import type { AdministrativeDivisionFilter, Resolvers } from '../generated.ts';
import { matches, page } from '../list.ts';
import { showMediaList } from '../media/data.ts';
import type { World } from '../world.ts';
import { seedRegions } from './data.ts';
import { regionPageResolvers } from './page.ts';

/** The regions that match every part of the filter. */
function search(world: World, { q, code, where }: AdministrativeDivisionFilter) {
  const country = code ? world.regions.find((row) => row.level === 1 && row.code === code) : undefined;
  return world.regions.where(
    ({ name, level, parentId }) =>
      matches(name, q) &&
      (!code || parentId === country?.id) &&
      (!where?.level || String(level) === where.level) &&
      (!where?.parentId || String(parentId) === where.parentId),
  );
}

const resolvers: Resolvers = {
  Query: {
    getCountriesBySetting: (_, { filter }, { world }) =>
      page(search(world, { ...filter, where: { level: '1' } }), filter),
    searchRegional: (_, { filter }, { world }) => page(search(world, filter ?? {}), filter ?? {}),
  },
  AdministrativeDivision: {
    mediaContents: ({ mediaIds }, _, { world }) => showMediaList(world, mediaIds),
  },
};

export const regions = { seed: seedRegions, resolvers: [resolvers, regionPageResolvers] };
