import { PEOPLE } from '../../accounts/samples.ts';
import { pick } from '../../chance.ts';
import type { PlaceKind } from '../../generated.ts';
import type { Area, Entry } from './area.ts';

type Point = [latitude: number, longitude: number];

/** Each street with the points where it begins and ends. */
const STREETS: { address: string; from: Point; to: Point }[] = [
  { address: 'Bạch Đằng, Hải Châu 1, Hải Châu', from: [16.0815, 108.2235], to: [16.0605, 108.2245] },
  { address: 'Võ Nguyên Giáp, Phước Mỹ, Sơn Trà', from: [16.075, 108.2455], to: [16.04, 108.2505] },
  { address: 'Hoàng Diệu, Phước Ninh, Hải Châu', from: [16.061, 108.2185], to: [16.047, 108.219] },
  { address: 'Nguyễn Văn Thoại, Mỹ An, Ngũ Hành Sơn', from: [16.0545, 108.235], to: [16.0555, 108.2465] },
  { address: 'Trần Hưng Đạo, An Hải Tây, Sơn Trà', from: [16.075, 108.2295], to: [16.06, 108.231] },
  { address: 'Lê Duẩn, Thạch Thang, Hải Châu', from: [16.0712, 108.2095], to: [16.0707, 108.223] },
  { address: 'Nguyễn Tất Thành, Thanh Bình, Hải Châu', from: [16.085, 108.213], to: [16.073, 108.165] },
];

const WORDS =
  `Gió Đông, Mây Trắng, Nắng Mới, Hoa Giấy, Sóng Nhỏ, Lá Phong, Bến Cũ, Ngõ Vắng, Trăng Khuya, Hương Tràm,
  An Nhiên, Bình Yên, Mộc Lan, Sen Trắng, Cát Vàng, Đồi Thông, Phố Xưa, Nhà Cổ, Vườn Cau, Hạ Vàng, Thu Sang,
  Mưa Rào, Đá Cuội, Sao Biển, Vỏ Ốc, Thuyền Giấy, Hải Âu, Bồ Công Anh, Lúa Chín, Tre Xanh, Bếp Lửa, Sân Gạch,
  Hiên Nhà, Cửa Sổ, Gác Mái, Đèn Dầu, Chuồn Chuồn, Ve Sầu, Diều Sáo, Bến Đò, Cầu Ván, Giếng Nước, Ngọc Lan,
  Dạ Hương, Thạch Thảo, Cúc Họa Mi, Hướng Dương, Sim Tím, Phượng Đỏ, Bằng Lăng, Tường Vi, Mùa Hạ, Chiều Tím,
  Sương Sớm, Suối Reo, Rêu Phong, Gốm Nâu, Lụa Đào`.split(/,\s+/);

type Pattern = {
  kind: PlaceKind;
  count: number;
  /** "%" is one of the words. */
  names: string[];
  media: string[];
  texts: string[];
  /** The cheapest one's lowest price, and how much each next one costs more. */
  price?: [number, number];
  hours?: [string, string];
  types?: string[];
};

const PATTERNS: Pattern[] = [
  {
    kind: 'DRINK',
    count: 56,
    names: ['Cà phê %', 'Tiệm cà phê %', '% Coffee', 'Trà sữa %', 'Cà phê vườn %'],
    media: ['cafe coffee', 'milk-tea', 'cafe', 'coffee shaved-ice', 'cafe fruit'],
    texts: [
      'Cà phê pha phin, nhạc nhỏ, ghế thấp. Ngồi một lúc là hết buổi sáng.',
      'Quán nhỏ hai tầng, tầng trên nhìn ra hàng cây. Có ổ điện ở mỗi bàn.',
      'Chủ quán tự rang hạt. Hỏi là được nếm thử trước khi gọi.',
      'Mở cửa sớm cho người đi biển về. Nước chanh sả ở đây đáng gọi hơn cà phê.',
      'Sân sau nhiều cây, trẻ con chạy được. Cuối tuần nên đến trước chín giờ.',
    ],
    price: [15_000, 1000],
    hours: ['06:30', '22:30'],
    types: ['COFFEE_SHOP', 'COFFEE_SHOP,TAKE_AWAY', 'COFFEE_SHOP', 'MILK_TEA_SHOP', 'COFFEE_SHOP,LIVE_MUSIC'],
  },
  {
    kind: 'FOOD',
    count: 24,
    names: ['Quán %', 'Bếp %', 'Cơm nhà %', 'Bún %'],
    media: ['eatery broken-rice', 'noodle-soup', 'fresh-rolls salad', 'eatery hot-pot', 'skewers'],
    texts: [
      'Thực đơn viết phấn, mỗi ngày một khác. Canh lúc nào cũng nóng.',
      'Món miền Trung, cay vừa. Nói trước nếu không ăn được ớt.',
      'Đông nhất lúc mười một rưỡi, vắng nhất lúc một giờ.',
      'Phần ăn to, hai người gọi ba món là đủ.',
    ],
    price: [30_000, 5000],
    hours: ['09:00', '21:30'],
    types: ['RESTAURANT', 'RESTAURANT,TAKE_AWAY', 'CAFETERIA', 'FOOD_KIOSK'],
  },
  {
    kind: 'STAY',
    count: 22,
    names: ['Homestay %', 'Khách sạn %', '% Villa', 'Căn hộ %'],
    media: ['room', 'room skyline', 'room beach', 'beach-dawn room', 'room street'],
    texts: [
      'Phòng sạch, cửa sổ rộng, chủ nhà chỉ đường rất kỹ.',
      'Đi bộ ra biển năm phút. Có chỗ phơi đồ và xe đạp mượn miễn phí.',
      'Nhận phòng sớm nếu còn trống, gửi hành lý cả ngày.',
    ],
    price: [250_000, 90_000],
    types: ['HOME_STAY', 'HOTEL', 'VILLA', 'APARTMENT'],
  },
  {
    kind: 'SPA',
    count: 33,
    names: ['% Spa', 'Dưỡng sinh %', 'Gội đầu thảo dược %'],
    media: ['spa', 'spa fruit', 'spa pagoda-mist'],
    texts: [
      'Ngâm chân nước gừng trước, trà atiso sau. Nên đặt chỗ buổi tối.',
      'Kỹ thuật viên tay nghề chắc, phòng yên, không mời chào thêm gói.',
      'Gội đầu bồ kết và bưởi, bấm huyệt vai gáy. Ra về nhẹ cả người.',
    ],
    price: [120_000, 15_000],
    hours: ['09:00', '22:00'],
  },
  {
    kind: 'WHERE',
    count: 22,
    names: ['Bãi tắm %', 'Công viên %', 'Chùa %', 'Đồi %', 'Góc phố %'],
    media: ['beach', 'skyline', 'pagoda', 'peak terraces', 'street'],
    texts: [
      'Sáng sớm chỉ có người tập thể dục và mấy con chó ngủ nướng.',
      'Đẹp nhất một tiếng trước khi mặt trời lặn. Mang theo nước.',
      'Có chỗ gửi xe, có ghế đá, có cô bán nước mía. Đủ cho một buổi chiều.',
    ],
  },
];

/** Places along the streets, made up by number: so many that each list has several pages. */
const fillStreets = ({ kind, count, names, media, texts, price, hours, types }: Pattern): Entry[] =>
  Array.from({ length: count }, (_, index) => {
    const { address, from, to } = pick(STREETS, index);
    const part = ((index * 7) % count) / count;
    const along = (axis: 0 | 1) => Number((from[axis] + (to[axis] - from[axis]) * part).toFixed(5));
    const lowest = price && price[0] + price[1] * ((index * 5) % count);
    return {
      kind,
      name: pick(names, index).replace('%', pick(WORDS, index)),
      at: [along(0), along(1)],
      address: `${2 + Math.round(part * 300)} ${address}`,
      media: pick(media, index),
      text: pick(texts, index),
      price: lowest ? [lowest, lowest * 2] : undefined,
      hours,
      types: types && pick(types, index),
      // Half of the many cafés are enough for three pages of the main user's own.
      by: kind === 'DRINK' && index % 2 ? undefined : PEOPLE.main,
    };
  });

export const daNangStreets: Area = { province: 'Đà Nẵng', places: PATTERNS.flatMap(fillStreets) };
