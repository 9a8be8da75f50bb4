import { PEOPLE } from '../accounts/samples.ts';
import { placeByName, placeIds } from '../places/data.ts';
import type { World } from '../world.ts';

const HOUR = 3600_000;

/** Where people have been, the newest first. */
const VISITS: [userId: number, places: string[]][] = [
  [
    PEOPLE.main,
    [
      'Bán đảo Sơn Trà',
      'Mì Quảng Bà Mua',
      'Trình Cà Phê',
      'Bãi biển Mỹ Khê',
      'Herbal Spa',
      'Phố cổ Hội An',
      'Bánh mì Phượng',
      'Mót Hội An',
      'Biển An Bàng',
      'Nhà An Bàng',
      'Vịnh Hạ Long',
      'Đảo Ti Tốp',
      'Fushimi Inari Taisha',
      'Chợ Nishiki',
      '% Arabica Higashiyama',
      'Thung lũng Mường Hoa',
      'Homestay Tả Van Vỹ',
      'Tắm lá thuốc người Dao Tả Phìn',
      'Bãi Railay',
      'Cầu Rồng',
      'Bánh xèo Bà Dưỡng',
      'Ngũ Hành Sơn',
    ],
  ],
  [PEOPLE.partner, ['Bãi biển Mỹ Khê', 'Cơm gà Bà Buội']],
];

export function seedVisits(world: World) {
  let hours = 0;
  for (const [userId, places] of VISITS)
    for (const name of places) {
      const createdAt = new Date(world.start - (hours += 60) * HOUR).toISOString();
      world.visits.add({ userId, createdAt, ...placeIds(placeByName(world, name)) });
    }
}
