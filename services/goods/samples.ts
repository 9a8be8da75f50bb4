import { PEOPLE } from '../accounts/samples.ts';
import { pick } from '../chance.ts';
import { DAY } from '../days.ts';
import { DONG } from '../general/money.ts';
import { openAlbum } from '../media/album.ts';
import { WRITERS } from '../users/samples.ts';
import type { World } from '../world.ts';
import type { GoodsRow } from './data.ts';

const [KILO, PORTION, PIECE] = [1, 2, 3];

type Price = [name: string, price: number | undefined, unit: number | undefined, media: string, text: string];

const PRICES: Price[] = [
  ['Xoài cát', 45_000, KILO, 'goods-mango fruit', 'Ngọt từ vỏ tới hột. Chọn trái có phấn trắng.'],
  ['Mực một nắng', 650_000, KILO, 'goods-squid', 'Phơi đúng một nắng, nướng than là vừa.'],
  ['Nước suối ở chùa', 0, PIECE, 'pagoda-day', 'Các cô ở cổng phát cho khách leo núi.'],
  ['Ghẹ xanh', 480_000, KILO, 'goods-crab crab', 'Ghẹ thuyền thúng, sáng sớm mới có.'],
  ['Nón lá', undefined, PIECE, 'goods-hat', 'Mỗi nơi nói một giá, nhờ mọi người ghi thêm bên dưới.'],
  ['Gửi xe máy', 5000, undefined, 'vehicle-scooter', 'Một lượt, có vé. Sau chín giờ tối thì gấp đôi.'],
  [
    'Bánh mì nóng',
    6000,
    PIECE,
    'goods-bread filled-bread',
    'Ổ không, ra lò lúc năm giờ sáng và ba giờ chiều.',
  ],
  ['Bắp nếp luộc', 12_000, PIECE, 'goods-corn', 'Cả trái, còn bốc khói.'],
  ['Tôm thẻ', 220_000, KILO, 'goods-shrimp', 'Khoảng bốn mươi con một ký, hấp tại chỗ thêm mười nghìn.'],
  ['Cà phê sữa đá', 18_000, PORTION, 'coffee', 'Ly nhỏ, đậm, quán vỉa hè.'],
  ['Dứa mật', 15_000, PIECE, 'goods-pineapple', 'Gọt sẵn, kèm muối ớt.'],
  ['Chuông gió vỏ ốc', 90_000, PIECE, 'goods-shell beach-day', 'Tự tay cô bán hàng xâu.'],
  ['Bún chả cá', 35_000, PORTION, 'noodle-soup', 'Tô thường. Thêm chả thì thêm mười nghìn.'],
  ['Ớt xanh', 60_000, KILO, 'goods-chili', 'Thơm hơn cay, người ta ăn kèm với mọi thứ.'],
  ['Cơm gà', 40_000, PORTION, 'broken-rice', 'Gà xé, kèm chén canh.'],
  ['Nem lụi', 8000, PIECE, 'skewers', 'Tính theo xiên, bánh tráng miễn phí.'],
  ['Gỏi cuốn', 10_000, PIECE, 'fresh-rolls', 'Hai cuốn là lưng bụng.'],
  ['Thuê xe đạp', 20_000, undefined, 'vehicle-bicycle', 'Một giờ, đặt cọc giấy tờ.'],
  ['Đá bào trái cây', 25_000, PORTION, 'shaved-ice', 'Phần lớn, hai người ăn vừa.'],
  ['Trà sữa', 28_000, PORTION, 'milk-tea', 'Ít ngọt thì nói trước.'],
  ['Hoa cúc', 30_000, PIECE, 'shop-flowers', 'Một bó mười bông, ngày rằm lên giá.'],
  ['Lẩu cá', 180_000, PORTION, 'hot-pot', 'Nồi cho ba người, rau thêm thoải mái.'],
  ['Trứng chảo', 30_000, PORTION, 'egg-pan', 'Kèm một ổ bánh mì.'],
  ['Đĩa trái cây', 35_000, PORTION, 'fruit', 'Theo mùa, hỏi trước khi gọi.'],
];

const REASON = 'Giá này cao hơn nhiều so với giá ở chợ.';
/** What has become of the main user's newest goods but one; all others are accepted. */
const REVIEWS: Partial<GoodsRow>[] = [
  { verifyStatus: 'REQUESTED' },
  { verifyStatus: 'REJECTED', reason: REASON, reasonKey: 'FAKE,POLICY' },
  { verifyStatus: 'EDIT_REQUESTED', accepted: { price: 450_000 } },
  { verifyStatus: 'EDIT_REJECTED', reason: REASON },
];

export function seedGoods(world: World) {
  const takePictures = openAlbum(world);
  const find = (...names: string[]) =>
    names.map((name) => world.regions.find((region) => region.name === name)!);
  const [first, ...others] = find('Đà Nẵng', 'Quảng Nam', 'Thừa Thiên Huế');
  const offer = (index: number, creatorId: number, regionId: number, more?: Partial<GoodsRow>) => {
    const [name, price, measurementId, media, content] = PRICES[index]!;
    world.goods.add({
      creatorId,
      regionId,
      name,
      content,
      createdAt: new Date(world.start - (index * 2 + 1) * DAY).toISOString(),
      mediaIds: takePictures(media),
      price,
      currencyId: DONG,
      measurementId,
      verifyStatus: 'ACCEPTED',
      ...more,
    });
  };
  // The main user's stand in two provinces; what others found fills the first one.
  PRICES.forEach((_, index) => offer(index, PEOPLE.main, pick(others, index).id, REVIEWS[index - 1]));
  PRICES.forEach((_, index) => offer(index, pick(WRITERS, index * 2), first!.id));
  // Far from the sea only what every town has.
  for (const { id } of find('Hà Nội', 'Thành phố Hồ Chí Minh'))
    for (let index = 12; index < PRICES.length; index += 1) offer(index, pick(WRITERS, index + id), id);
}
