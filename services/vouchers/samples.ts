import { PEOPLE } from '../accounts/samples.ts';
import { pick } from '../chance.ts';
import { openAlbum } from '../media/album.ts';
import { placeByName, placeIds } from '../places/data.ts';
import { WRITERS } from '../users/samples.ts';
import type { World } from '../world.ts';
import { OFFERS } from './offers.ts';

const DAY = 24 * 3600_000;
/** Every second one but the first is the main user's. */
const creatorOf = (index: number) => (index % 2 || !index ? pick(WRITERS, index) : PEOPLE.main);

export function seedVouchers(world: World) {
  const takePictures = openAlbum(world);
  const country = world.regions.find(({ code }) => code === 'VN');
  let lastPlace = 0;
  OFFERS.forEach(({ name, kinds, places = [], typed, province, condition, days, media }, index) => {
    const region = world.regions.find((row) => row.name === province);
    const at = (moment: number) => new Date(world.start + moment * DAY).toISOString();
    const listed = places.map((place) => placeIds(placeByName(world, place)));
    const [locationName, locationAddress] = typed ?? [];
    const all = typed ? [...listed, { locationName, locationAddress }] : listed;
    world.vouchers.add({
      creatorId: creatorOf(index),
      createdAt: at(-1 - index),
      name,
      kinds,
      verifyStatus: index === OFFERS.length - 1 ? 'REQUESTED' : 'ACCEPTED',
      startTime: at(-1 - index),
      endTime: days ? at(days) : undefined,
      guide: 'Mở mã này trên điện thoại và đưa cho nhân viên trước khi thanh toán.',
      condition,
      hashtag: '#tavuro',
      countryId: country?.id,
      provinceIds: region ? [region.id] : [],
      mediaIds: takePictures(media),
      places: all.map((place) => ({ id: (lastPlace += 1), ...place })),
    });
  });
}
