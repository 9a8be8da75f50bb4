import type { Resolvers } from '../generated.ts';
import { showMediaList } from '../media/data.ts';
import { targetOf } from '../places/data.ts';
import { placeMembers } from '../places/fields.ts';
import { seedVouchers } from './samples.ts';

const resolvers: Resolvers = {
  VoucherWithRelationsGraphql: {
    typeOfVoucher: ({ kinds }) => kinds.join(','),
    country: ({ countryId }, _, { world }) => world.regions.get(countryId) ?? null,
    areaLevel2: ({ provinceIds }, _, { world }) => provinceIds.flatMap((id) => world.regions.get(id) ?? []),
    mediaContents: ({ mediaIds }, _, { world }) => showMediaList(world, mediaIds),
    creator: ({ creatorId }, _, { world }) => world.accounts.get(creatorId) ?? null,
    bookmarks: ({ id }, _, { world, viewer }) =>
      world.bookmarks.where(({ voucherId, userId }) => voucherId === id && userId === viewer?.id),
    voucherLocations: ({ places }) => places,
  },
  VoucherLocationWithRelationsGraphql: {
    ...placeMembers,
    type: (place) => (targetOf(place) ? 'SYSTEM' : 'OTHER'),
  },
};

export const vouchers = { seed: seedVouchers, resolvers: [resolvers] };
