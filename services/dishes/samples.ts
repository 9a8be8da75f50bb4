/*
 * Fills the dishes table from a fixed list. For each entry the place names are resolved to ids and
 * pictures are taken for its media word, then one row is added. The places must therefore be in
 * the world before seedDishes runs. One dish gets more places through a search.
 */
import { openAlbum } from '../media/album.ts';
import { placeByName } from '../places/data.ts';
import { findPlaces } from '../places/search.ts';
import type { World } from '../world.ts';

/**
 * The names of places are keys for placeByName, so renaming a sample place means renaming it here
 * too.
 */
type Dish = [name: string, description: string, media: string, places: string[]];

/**
 * Rows are added in this order, which the list of special dishes starts from. A place may stand
 * under several dishes, as "Chợ đêm Phú Quốc" does, and a media word may be repeated.
 */
const DISHES: Dish[] = [
  [
    'Mì Quảng',
    'Sợi mì vàng, nước xâm xấp, bánh tráng nướng bẻ vụn lên trên.',
    'noodle-soup',
    ['Mì Quảng Bà Mua'],
  ],
  ['Bánh xèo', 'Vỏ giòn, nhân tôm thịt, cuốn rau và chấm nước gan.', 'rice-cake', ['Bánh xèo Bà Dưỡng']],
  ['Bún chả cá', 'Nước dùng ngọt từ xương cá, thêm bí đỏ và thơm.', 'noodle-soup', ['Bún chả cá 109']],
  [
    'Bánh tráng cuốn thịt heo',
    'Thịt hai đầu da, rau rừng, mắm nêm.',
    'fresh-rolls',
    ['Bánh tráng thịt heo Trần'],
  ],
  [
    'Phở bò',
    'Nước trong, bánh mềm, hành trần để riêng.',
    'noodle-soup',
    ['Phở Thìn Lò Đúc', 'Phở Bát Đàn', 'Phở Hòa Pasteur'],
  ],
  ['Bún chả', 'Thịt nướng than trong bát nước chấm ấm.', 'skewers', ['Bún chả Hương Liên']],
  ['Chả cá', 'Cá lăng nghệ, thì là, chảo nóng ngay trên bàn.', 'egg-pan', ['Chả cá Thăng Long']],
  [
    'Bánh mì',
    'Vỏ mỏng và giòn, pa tê, dưa góp, một chút ớt.',
    'filled-bread',
    ['Bánh mì Phượng', 'Bánh mì Bà Lan', 'Bánh mì Huỳnh Hoa'],
  ],
  ['Cơm gà Hội An', 'Gà xé trộn hành tây, cơm nấu nước luộc gà và nghệ.', 'broken-rice', ['Cơm gà Bà Buội']],
  ['Cao lầu', 'Sợi mì nấu bằng nước giếng Bá Lễ, tóp mỡ giòn.', 'dumplings', ['Cao lầu Thanh']],
  ['Bánh bao bánh vạc', 'Mỏng như cánh hoa hồng trắng, nhân tôm.', 'dumplings', ['Bông Hồng Trắng']],
  ['Bún bò Huế', 'Cay, thơm sả và mắm ruốc.', 'noodle-soup', ['Bún bò Bà Tuyết']],
  ['Bánh bèo', 'Chén nhỏ, tôm cháy, tóp mỡ, nước mắm ngọt.', 'rice-cake', ['Bánh bèo Bà Đỏ']],
  ['Cơm hến', 'Cơm nguội, hến xào, đậu phộng và rất nhiều ớt.', 'broken-rice', ['Cơm hến Hoa Đông']],
  ['Cơm tấm', 'Sườn nướng, bì, chả, mỡ hành.', 'broken-rice', ['Cơm tấm Ba Ghiền']],
  ['Ốc xào bơ tỏi', 'Chấm bánh mì cho hết nước xốt.', 'crab', ['Ốc Đào']],
  ['Thắng cố', 'Nồi lẩu của phiên chợ vùng cao.', 'hot-pot', ['Thắng cố A Quỳnh']],
  ['Bún quậy', 'Tự quậy nước chấm, chả tôm chín trong tô.', 'noodle-soup', ['Bún quậy Kiến Xây']],
  ['Gỏi cá trích', 'Cá tươi, dừa nạo, cuốn bánh tráng.', 'salad', ['Nhà hàng Xin Chào', 'Chợ đêm Phú Quốc']],
  ['Ghẹ hấp', 'Ghẹ Hàm Ninh, muối tiêu chanh.', 'crab', ['Chợ đêm Phú Quốc']],
  [
    'Tôm hùm nướng phô mai',
    'Chọn con sống trong bể, mười lăm phút sau có trên bàn.',
    'lobster',
    ['Hải sản Năm Đảnh', 'Hải sản Bé Mặn'],
  ],
  ['Pad Thai', 'Hủ tiếu xào me chua ngọt, gói trong trứng mỏng.', 'egg-pan', ['Thipsamai']],
  ['Khao soi', 'Mì cà ri dừa của miền bắc Thái Lan.', 'curry', ['Khao Soi Khun Yai']],
  ['Ramen', 'Nước xương hầm trắng đục, trứng lòng đào.', 'noodle-soup', ['Ichiran Shibuya']],
  ['Okonomiyaki', 'Bánh xèo kiểu Osaka, vụn cá ngừ nhảy múa trên mặt.', 'egg-pan', ['Okonomiyaki Mizuno']],
];

/** No kitchen of Đà Nẵng goes without it. */
const SERVED_BY_ALL = 'Mì Quảng';

export function seedDishes(world: World) {
  // One album is opened for the whole run and serves every dish.
  const takePictures = openAlbum(world);
  for (const [name, description, media, places] of DISHES) {
    const named = places.map((place) => placeByName(world, place));
    // The comparison is exact, so the constant must be spelled like the entry in the list, or the
    // search never runs. Other dishes keep just their named places: "Phở bò" ends up with three.
    const others =
      name === SERVED_BY_ALL ? findPlaces({ world }, 'FOOD', { placeSearch: { q: 'Đà Nẵng' } }) : [];
    // The search may find a place that is named already. The Set keeps its first position, so "Mì
    // Quảng Bà Mua" stays in front and appears once.
    const foodIds = [...new Set([...named, ...others].map(({ id }) => id))];
    world.dishes.add({ name, description, mediaIds: takePictures(media), foodIds });
  }
}
