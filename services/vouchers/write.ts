import { signedIn } from '../accounts/sessions.ts';
import { pickGiven, readMedia, readName } from '../contributions/input.ts';
import type { Resolvers, VoucherRequest } from '../generated.ts';
import { placeIds } from '../places/data.ts';
import { isAccepted, needPlace } from '../places/visible.ts';
import { Refusal } from '../refusal.ts';
import type { Context } from '../world.ts';
import type { VoucherRow } from './data.ts';

const TEXTS = ['startTime', 'endTime', 'guide', 'condition', 'hashtag', 'phone'] as const;

function readPeriod({ startTime, endTime }: VoucherRequest) {
  const [start, end] = [startTime, endTime].map((time) => (time ? Date.parse(time) : undefined));
  if (Number.isNaN(start) || Number.isNaN(end) || (start && end && end < start))
    throw new Refusal('BAD_REQUEST');
}

function readRegions({ world }: Context, { countryId, areaIdLevel2 }: VoucherRequest) {
  const isOfLevel = (level: number) => (id: number) => world.regions.need(id).level === level;
  if (countryId != null && !isOfLevel(1)(countryId)) throw new Refusal('BAD_REQUEST');
  if (!(areaIdLevel2 ?? []).every(isOfLevel(2))) throw new Refusal('BAD_REQUEST');
  return {
    ...(countryId !== undefined && { countryId: countryId ?? undefined }),
    ...(areaIdLevel2 !== undefined && { provinceIds: areaIdLevel2 ?? [] }),
  };
}

function readPlaces(context: Context, { systemLocations, otherLocations }: VoucherRequest) {
  if (systemLocations === undefined && otherLocations === undefined) return {};
  const listed = (systemLocations ?? []).map(({ locationType, id }) =>
    placeIds(needPlace(context, locationType, id)),
  );
  const typed = (otherLocations ?? []).map(({ name, address }) => ({
    locationName: name ?? '',
    locationAddress: address ?? '',
  }));
  return { places: [...listed, ...typed] };
}

function readVoucher(context: Context, input: VoucherRequest, userId: number, knownMedia?: number[]) {
  readPeriod(input);
  return {
    ...pickGiven(input, TEXTS),
    ...(input.typeOfVoucher && { kinds: input.typeOfVoucher }),
    ...readRegions(context, input),
    ...readPlaces(context, input),
    ...readMedia(context.world, input, userId, knownMedia),
    ...readName(input),
  };
}

function needOwn(context: Context, id: number) {
  const viewer = signedIn(context);
  const voucher = context.world.vouchers.need(id);
  if (voucher.creatorId !== viewer.id) throw new Refusal('PERMISSION_DENIED');
  return voucher;
}

/** Everybody else goes on seeing an accepted voucher as it was, until the change is accepted too. */
function update(context: Context, voucher: VoucherRow, input: VoucherRequest) {
  const before = voucher.accepted ?? { ...voucher };
  const known = [...voucher.mediaIds, ...before.mediaIds];
  const wanted = readVoucher(context, input, voucher.creatorId, known);
  const review = isAccepted(voucher)
    ? ({ verifyStatus: 'EDIT_REQUESTED', accepted: before } as const)
    : ({ verifyStatus: 'REQUESTED' } as const);
  Object.assign(voucher, wanted, review);
  return true;
}

export const voucherWriteResolvers: Resolvers = {
  Mutation: {
    createVoucher(_, { input }, context) {
      const { id } = signedIn(context);
      return context.world.vouchers.add({
        creatorId: id,
        createdAt: new Date().toISOString(),
        verifyStatus: 'REQUESTED',
        name: input.name,
        kinds: [],
        provinceIds: [],
        mediaIds: [],
        places: [],
        ...readVoucher(context, input, id),
      });
    },
    updateVoucher: (_, { id, input }, context) => update(context, needOwn(context, id), input),
    deleteVoucher: (_, { id }, context) => context.world.vouchers.delete(needOwn(context, id).id),
  },
};
