import { findPlaces } from '../places/search.ts';
import type { World } from '../world.ts';

/** In the order in which a province gets them, each with how many places it holds. */
const LISTS = {
  WHERE: ['Đi là nhớ mãi', 'Ngắm cảnh đẹp nhất', 'Gần thiên nhiên', 'Cho một ngày thong thả'],
  FOOD: ['Món phải thử', 'Ăn no, giá mềm', 'Quán lâu năm', 'Ăn tối cùng bạn bè'],
  DRINK: ['Cà phê sáng', 'Ngồi ngắm phố', 'Yên tĩnh để làm việc'],
  STAY: ['Ngủ ngon nhất', 'Gần biển'],
} as const;
const LENGTH = 6;

/** Every province with places has lists of them; every place of the four kinds stands in at most one. */
export function seedTopLists(world: World) {
  for (const region of world.regions.where(({ level }) => level === 2))
    for (const kind of ['WHERE', 'FOOD', 'DRINK', 'STAY'] as const) {
      const places = findPlaces({ world }, kind, { placeSearch: { adId: region.id } });
      LISTS[kind].forEach((name, index) => {
        const listed = places.slice(index * LENGTH, (index + 1) * LENGTH);
        if (!listed.length) return;
        const placeIds = listed.map(({ id }) => id);
        world.topLists.add({ regionId: region.id, kind, name, mediaId: listed[0]!.mediaIds[0]!, placeIds });
      });
    }
}
