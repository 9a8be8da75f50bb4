import { PEOPLE } from '../accounts/samples.ts';
import { DAY } from '../days.ts';
import { openAlbum } from '../media/album.ts';
import type { World } from '../world.ts';

type Entry = [
  name: string,
  description: string,
  at: [latitude: number, longitude: number],
  address?: string,
  media?: string,
];

/** What the main user keeps for herself: the newest first, the first four close together. */
const PLACES: Entry[] = [
  [
    'Nhà',
    'Chìa khóa dự phòng ở dưới chậu sen đá.',
    [16.0544, 108.2022],
    '14 Lê Đình Lý, Thanh Khê',
    'street',
  ],
  [
    'Phòng tối rửa ảnh',
    'Mở cửa nhẹ tay.',
    [16.0561, 108.2051],
    '9 Hoàng Diệu, Hải Châu',
    'coffee skyline-night',
  ],
  ['Gửi xe buổi tối', 'Chú Tư giữ tới mười một giờ.', [16.0579, 108.2087], undefined, 'street-lanterns'],
  [
    'Tiệm sửa máy ảnh',
    'Hỏi anh Khoa, đừng hỏi anh Khôi.',
    [16.0533, 108.2069],
    '88 Phan Châu Trinh, Hải Châu',
  ],
  ['Chỗ ngắm bình minh', 'Đứng cạnh tảng đá thứ ba.', [16.1172, 108.2875], 'Bán đảo Sơn Trà', 'clip-1'],
  [
    'Nhà ngoại',
    'Nhớ mang bánh ít lá gai.',
    [15.8801, 108.3256],
    'Cẩm Thanh, Hội An',
    'terraces-day noodle-soup',
  ],
  [
    'Góc chụp cầu Rồng',
    'Ống kính 35, chân máy thấp.',
    [16.0634, 108.2301],
    'Trần Hưng Đạo, Sơn Trà',
    'skyline-dusk',
  ],
  ['Bãi vắng', 'Không kể cho ai.', [16.1287, 108.3001], undefined, 'beach-dawn beach-day beach-dusk'],
  ['Trường cũ', 'Cây phượng ở sân sau còn khắc tên.', [16.0718, 108.2197], 'Lê Duẩn, Hải Châu', 'pagoda-day'],
  ['Cô bán xôi', 'Hết lúc bảy giờ.', [16.0662, 108.2143], 'Ngã tư Lê Lợi', 'broken-rice'],
  [
    'Ghế đá ven sông',
    'Nơi gọi điện cho Minh lần đầu.',
    [16.0707, 108.2249],
    'Bạch Đằng, Hải Châu',
    'skyline-dawn',
  ],
  [
    'Trạm xăng cuối cùng',
    'Trước khi lên đèo, đổ đầy bình.',
    [16.1699, 108.1354],
    'Quốc lộ 1A, Liên Chiểu',
    'peak-day',
  ],
  ['Vườn nhà Thảo', 'Ổi chín tháng bảy.', [15.9823, 108.2511], 'Hòa Quý, Ngũ Hành Sơn', 'fruit'],
  [
    'Suối nhỏ',
    'Đi bộ bốn mươi phút từ đường lớn.',
    [16.0102, 108.0213],
    'Hòa Ninh, Hòa Vang',
    'terraces-mist',
  ],
  ['Thợ may áo dài', 'Số đo để trong ngăn kéo thứ hai.', [15.8772, 108.3281], 'Trần Phú, Hội An', 'street'],
  ['Quán net ngày xưa', 'Giờ là tiệm giặt.', [16.0601, 108.2122], 'Hải Phòng, Thanh Khê'],
  [
    'Mái nhà nhìn pháo hoa',
    'Xin phép bác bảo vệ trước.',
    [16.0753, 108.2241],
    'Bạch Đằng, Hải Châu',
    'skyline-night',
  ],
  ['Bến thuyền thúng', 'Anh Bảy ra khơi lúc ba giờ.', [16.0931, 108.2508], 'Mân Thái, Sơn Trà', 'bay-dawn'],
  ['Tiệm bánh của Hạnh', 'Mua hai, được cho ba.', [16.0487, 108.2203], 'Núi Thành, Hải Châu', 'filled-bread'],
  ['Phòng khám thú y', 'Mèo Mướp hẹn ngày 12.', [16.0478, 108.2152], '30 Tháng 4, Hải Châu'],
  ['Nhà trọ Hà Nội', 'Tầng ba, cửa xanh.', [21.0341, 105.8502], 'Hàng Bạc, Hoàn Kiếm', 'street-lanterns-2'],
  ['Quán mì gần ga Kyoto', 'Máy bán vé ở bên trái.', [34.9868, 135.7584], 'Shimogyo, Kyoto', 'noodle-soup'],
  ['Cây thông đôi', 'Sa Pa, chỗ mất chiếc găng tay.', [22.3402, 103.8441], 'Sa Pa, Lào Cai', 'peak-mist'],
];

export function seedPersonalPlaces(world: World) {
  const takePictures = openAlbum(world);
  PLACES.forEach(([name, description, [latitude, longitude], userAddress, media = ''], index) => {
    const createdAt = new Date(world.start - (index * 9 + 1) * DAY).toISOString();
    world.personalPlaces.add({
      userId: PEOPLE.main,
      name,
      description,
      createdAt,
      updatedAt: createdAt,
      mediaIds: takePictures(media),
      location: world.locations.add({ userId: PEOPLE.main, latitude, longitude, userAddress }),
    });
  });
}
