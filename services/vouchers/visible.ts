import type { VoucherSearch } from '../generated.ts';
import { matches } from '../list.ts';
import { visiblePlace, seenBy } from '../places/visible.ts';
import { Refusal } from '../refusal.ts';
import type { Context, World } from '../world.ts';
import type { VoucherRow } from './data.ts';

export function visibleVoucher(context: Context, id: number | null | undefined) {
  const voucher = context.world.vouchers.get(id);
  return voucher && seenBy(context, voucher);
}

export function needVoucher(context: Context, id: number) {
  const voucher = visibleVoucher(context, id);
  if (!voucher) throw new Refusal('OBJECT_NOT_FOUND');
  return voucher;
}

/** Whether a voucher counts somewhere in a region: one for a whole country does so in each of its provinces. */
function isFor({ regions }: World, { countryId, provinceIds }: VoucherRow, adId: number) {
  if (countryId === adId || provinceIds.includes(adId)) return true;
  const isWithin = (id: number) => regions.get(id)?.parentId === adId;
  return provinceIds.length ? provinceIds.some(isWithin) : regions.get(adId)?.parentId === countryId;
}

/** Without an end it counts for ever. */
const isValidIn = ({ startTime, endTime }: VoucherRow, from?: string | null, to?: string | null) =>
  (!from || !endTime || Date.parse(endTime) >= Date.parse(from)) &&
  (!to || !startTime || Date.parse(startTime) <= Date.parse(to));

export function findVouchers(
  context: Context,
  vouchers: VoucherRow[],
  { q, typeOfVoucher, adId, startTime, endTime }: VoucherSearch,
) {
  const textsOf = ({ name, hashtag, places }: VoucherRow) => [
    name,
    hashtag,
    ...places.map((place) => place.locationName ?? visiblePlace(context, place)?.name),
  ];
  return vouchers
    .flatMap((voucher) => seenBy(context, voucher) ?? [])
    .filter(
      (voucher) =>
        isValidIn(voucher, startTime, endTime) &&
        (!typeOfVoucher?.length || typeOfVoucher.some((kind) => voucher.kinds.includes(kind))) &&
        (!adId?.length || adId.some((id) => isFor(context.world, voucher, id))) &&
        textsOf(voucher).some((text) => matches(text, q)),
    );
}
