import { signedIn } from '../accounts/sessions.ts';
import type { Resolvers } from '../generated.ts';
import { byTime, page } from '../list.ts';
import { showMediaList } from '../media/data.ts';
import { targetOf } from '../places/data.ts';
import { placeMembers } from '../places/fields.ts';
import type { Domain } from '../world.ts';
import type { VoucherRow } from './data.ts';
import { seedVouchers } from './samples.ts';
import { findVouchers, needVoucher } from './visible.ts';
import { voucherWriteResolvers } from './write.ts';

/** How much two vouchers have in common. */
const likeness = (one: VoucherRow, other: VoucherRow) =>
  one.kinds.filter((kind) => other.kinds.includes(kind)).length +
  one.provinceIds.filter((id) => other.provinceIds.includes(id)).length;

/** Its creator finds a new voucher among the others before anybody else does. */
const isOpen = ({ blockedAt, verifyStatus }: VoucherRow) => !blockedAt && verifyStatus !== 'REJECTED';

const rankOf = ({ priority = Number.MAX_SAFE_INTEGER }: VoucherRow) => priority;

const resolvers: Resolvers = {
  Query: {
    getVouchers(_, { voucherSearch, voucherFilter }, context) {
      const open = context.world.vouchers.where(isOpen);
      const found = byTime(findVouchers(context, open, voucherSearch ?? {}), voucherFilter?.order);
      const isByPriority = voucherFilter?.order?.[0]?.startsWith('isPriority');
      const sorted = found.toSorted((one, other) => rankOf(one) - rankOf(other));
      return page(isByPriority ? sorted : found, voucherFilter ?? {});
    },
    getMyVouchers(_, { voucherSearch, voucherFilter }, context) {
      const { id } = signedIn(context);
      const own = context.world.vouchers.where(({ creatorId }) => creatorId === id);
      const found = findVouchers(context, own, voucherSearch ?? {});
      return page(byTime(found, voucherFilter?.order), voucherFilter ?? {});
    },
    getVoucherById: (_, { id }, context) => needVoucher(context, id),
    getSameVoucherById(_, { voucherId, filter: { startTime, limit } }, context) {
      const voucher = needVoucher(context, voucherId);
      const others = context.world.vouchers.where((row) => row.id !== voucherId && isOpen(row));
      const similar = findVouchers(context, others, { typeOfVoucher: voucher.kinds, startTime });
      const closestFirst = byTime(similar).toSorted((a, b) => likeness(voucher, b) - likeness(voucher, a));
      return page(closestFirst, { limit });
    },
  },
  VoucherWithRelationsGraphql: {
    typeOfVoucher: ({ kinds }) => kinds.join(','),
    country: ({ countryId }, _, { world }) => world.regions.get(countryId) ?? null,
    areaLevel2: ({ provinceIds }, _, { world }) => provinceIds.flatMap((id) => world.regions.get(id) ?? []),
    mediaContents: ({ mediaIds }, _, { world }) => showMediaList(world, mediaIds),
    creator: ({ creatorId }, _, { world }) => world.accounts.get(creatorId) ?? null,
    bookmarks: ({ id }, _, { world, viewer }) =>
      world.bookmarks.where(({ voucherId, userId }) => voucherId === id && userId === viewer?.id),
    voucherLocations: ({ id, places }) => places.map((place, index) => ({ ...place, id: id * 100 + index })),
  },
  VoucherLocationWithRelationsGraphql: {
    ...placeMembers,
    type: (place) => (targetOf(place) ? 'SYSTEM' : 'OTHER'),
  },
};

export const vouchers: Domain = { seed: seedVouchers, resolvers: [resolvers, voucherWriteResolvers] };
