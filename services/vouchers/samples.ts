import { PEOPLE } from '../accounts/samples.ts';
import { pick } from '../chance.ts';
import { firstMoment, lastMoment } from '../days.ts';
import { openAlbum } from '../media/album.ts';
import { PLACE_KINDS, placeByName, placeIds } from '../places/data.ts';
import { isAccepted } from '../places/visible.ts';
import { WRITERS } from '../users/samples.ts';
import type { World } from '../world.ts';
import type { VoucherRow } from './data.ts';
import { OFFERS, OWN_OFFERS } from './offers.ts';

const GUIDE = 'Mở mã này trên điện thoại và đưa cho nhân viên trước khi thanh toán.';
const HOUSE_RULES = [
  'Mỗi người một lần, không cộng với ưu đãi khác.',
  'Gọi trước một ngày để giữ chỗ.',
  'Từ thứ hai đến thứ năm, trừ ngày lễ.',
  'Cho hoá đơn từ 200.000đ.',
];

/** What has become of the main user's first ones; all others are accepted. */
const REVIEWS: Partial<VoucherRow>[] = [
  {},
  { verifyStatus: 'REQUESTED' },
  { verifyStatus: 'REJECTED' },
  { verifyStatus: 'EDIT_REJECTED' },
];

export function seedVouchers(world: World) {
  const takePictures = openAlbum(world);
  const countryId = world.regions.find(({ code }) => code === 'VN')?.id;

  type Told = 'name' | 'kinds' | 'provinceIds' | 'mediaIds' | 'places';
  const add = (
    age: number,
    days: number | undefined,
    more: Pick<VoucherRow, Told | 'creatorId'> & Partial<VoucherRow>,
  ) =>
    world.vouchers.add({
      createdAt: new Date(world.start - age * 3600_000).toISOString(),
      verifyStatus: 'ACCEPTED',
      startTime: firstMoment(world, -Math.ceil(age / 24)),
      endTime: days === undefined ? undefined : lastMoment(world, days),
      guide: GUIDE,
      hashtag: '#tavuro',
      countryId,
      ...more,
    });

  OFFERS.forEach(({ name, kinds, places = [], typed, province, condition, days, media }, index) => {
    const region = world.regions.find((row) => row.name === province);
    const [locationName, locationAddress] = typed ?? [];
    add(20 + index * 30, days, {
      creatorId: pick(WRITERS, index),
      name,
      kinds,
      condition,
      provinceIds: region ? [region.id] : [],
      mediaIds: takePictures(media),
      places: [
        ...places.map((place) => placeIds(placeByName(world, place))),
        ...(typed ? [{ locationName, locationAddress }] : []),
      ],
      priority: index < 2 ? index + 1 : undefined,
    });
  });

  const rounds = OWN_OFFERS.FOOD.map((_, round) => PLACE_KINDS.map((kind) => ({ kind, round })));
  rounds.flat().forEach(({ kind, round }, index) => {
    const open = world.places[kind].where(
      (place) =>
        isAccepted(place) &&
        !place.blockedAt &&
        !place.isFree &&
        place.mediaIds.length > 0 &&
        place.location.countryCode === 'VN',
    );
    const place = pick(open, 3 + round * 5);
    const { regionId } = place.location;
    add(5 + index * 31, 10 + ((index * 17) % 90), {
      creatorId: PEOPLE.main,
      name: OWN_OFFERS[kind][round]!,
      kinds: [kind],
      condition: pick(HOUSE_RULES, index),
      phone: place.phone ?? '0905 123 456',
      provinceIds: regionId ? [regionId] : [],
      mediaIds: place.mediaIds,
      places: [placeIds(place)],
      ...REVIEWS[index],
    });
  });
}
