import { PEOPLE } from '../accounts/samples.ts';
import { pick } from '../chance.ts';
import { DONG } from '../general/money.ts';
import { openAlbum } from '../media/album.ts';
import { WRITERS } from '../users/samples.ts';
import type { World } from '../world.ts';
import type { GoodsRow } from './data.ts';

const DAY = 24 * 3600_000;
const [KILO, PORTION, PIECE] = [1, 2, 3];

type Price = [name: string, price: number | undefined, unit: number | undefined, media: string];

const PRICES: Price[] = [
  ['Bún chả cá', 35_000, PORTION, 'noodle-soup'],
  ['Bánh mì thịt', 20_000, PIECE, 'goods-bread'],
  ['Cà phê sữa đá', 18_000, PORTION, 'coffee'],
  ['Nước mía', 10_000, PORTION, 'fruit'],
  ['Xoài cát', 45_000, KILO, 'goods-mango'],
  ['Mực một nắng', 650_000, KILO, 'goods-squid'],
  ['Ghẹ xanh', 480_000, KILO, 'goods-crab'],
  ['Chè bắp', 15_000, PORTION, 'goods-corn'],
  ['Nem lụi', 8000, PIECE, 'skewers'],
  ['Cơm gà', 40_000, PORTION, 'broken-rice'],
  ['Nước suối ở chùa', 0, PIECE, 'pagoda'],
  ['Nón lá', undefined, PIECE, 'goods-hat'],
  ['Gửi xe máy', 5000, undefined, 'vehicle-scooter'],
];

const REASON = 'Giá này cao hơn nhiều so với giá ở chợ.';
/** What the main user's newest goods have come to; all others are accepted. */
const REVIEWS: Partial<GoodsRow>[] = [
  { verifyStatus: 'REQUESTED' },
  { verifyStatus: 'REJECTED', reason: REASON, reasonKey: 'FAKE,POLICY' },
  { verifyStatus: 'EDIT_REQUESTED' },
  { verifyStatus: 'EDIT_REJECTED', reason: REASON },
];

export function seedGoods(world: World) {
  const takePictures = openAlbum(world);
  const regions = ['Đà Nẵng', 'Quảng Nam', 'Thừa Thiên Huế'].flatMap(
    (name) => world.regions.find((region) => region.name === name) ?? [],
  );
  // The main user's come first, one of each in two provinces; then all that others found in the first one.
  const own = regions
    .slice(1)
    .flatMap((region) => PRICES.map((price) => ({ region, price, by: PEOPLE.main })));
  const others = [0, 1].flatMap((round) =>
    PRICES.map((price, index) => ({ region: regions[0]!, price, by: pick(WRITERS, round + index * 2) })),
  );
  [...own, ...others].forEach(({ region, price: [name, price, measurementId, media], by }, index) =>
    world.goods.add({
      creatorId: by,
      regionId: region.id,
      name,
      content: 'Hỏi giá buổi sáng, trả tiền mặt.',
      createdAt: new Date(world.start - (index + 1) * DAY).toISOString(),
      mediaIds: takePictures(media),
      price: price && price + (index % 4) * 1000,
      currencyId: DONG,
      measurementId,
      verifyStatus: 'ACCEPTED',
      ...REVIEWS[index - 1],
    }),
  );
}
