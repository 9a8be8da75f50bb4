/*
 * Keeps the regions of the world: a table of rows, the sample countries with their provinces, and
 * the function that loads them. Countries are added before provinces, because a province stores
 * the id of its country's row. Picture names become media ids on the way in, so the world must be
 * ready for `sampleId` when seeding starts. Other sample data find a province by its exact name,
 * so renaming one here means renaming it there as well.
 */
import { sampleId } from '../media/data.ts';
import { Table } from '../table.ts';
import type { World } from '../world.ts';

/** A country (level 1) or a province or city in one (level 2). Its id is the `adId` of other records. */
export type RegionRow = {
  /**
   * Not passed when a region is added; the table supplies it.
   */
  id: number;
  level: 1 | 2;
  /**
   * The id of the country's row for a province, and unset for a country.
   */
  parentId?: number;
  name: string;
  code: string;
  latitude: number;
  longitude: number;
  /** A country's flag comes first. */
  mediaIds: number[];
};

/**
 * A function and not a constant, so that each call gives a new, empty table and two worlds do not
 * share rows.
 */
export const regionTables = () => ({ regions: new Table<RegionRow>() });

/**
 * Latitude stands before longitude. Both are plain numbers, so the type checker would not notice
 * if they were swapped.
 */
type Place = [name: string, code: string, latitude: number, longitude: number, picture?: string];

/**
 * The place of a country in this list ties its provinces to its row during seeding. A country's
 * code also names its flag picture, in lower case: `VN` gives `flag-vn`.
 */
const COUNTRIES: { place: Place; provinces: Place[] }[] = [
  {
    place: ['Việt Nam', 'VN', 16.05, 107.5, 'bay-day'],
    provinces: [
      ['Hà Nội', 'VN-HN', 21.028, 105.854, 'street-lanterns'],
      ['Thành phố Hồ Chí Minh', 'VN-SG', 10.776, 106.701, 'broken-rice'],
      ['Đà Nẵng', 'VN-DN', 16.054, 108.202, 'beach-day'],
      ['Quảng Ninh', 'VN-13', 20.951, 107.08, 'bay-dawn'],
      ['Lào Cai', 'VN-02', 22.338, 103.844, 'terraces-day'],
      ['Thừa Thiên Huế', 'VN-26', 16.463, 107.591, 'pagoda-dusk'],
      ['Quảng Nam', 'VN-27', 15.88, 108.338, 'street-lanterns-2'],
      ['Khánh Hòa', 'VN-34', 12.239, 109.197, 'beach-day-2'],
      ['Lâm Đồng', 'VN-35', 11.94, 108.458, 'peak-mist'],
      ['Kiên Giang', 'VN-47', 10.289, 103.984, 'beach-dusk'],
      ['Hà Giang', 'VN-03', 22.823, 104.984, 'terraces-dusk'],
      ['Ninh Bình', 'VN-18', 20.251, 105.975, 'bay-mist'],
      ['Quảng Bình', 'VN-24', 17.469, 106.622, 'peak-day'],
      ['Hải Phòng', 'VN-HP', 20.845, 106.688, 'bay-day-2'],
      ['Cần Thơ', 'VN-CT', 10.034, 105.788, 'fruit'],
      ['Bình Thuận', 'VN-40', 10.928, 108.102, 'beach-dawn'],
      ['Bình Định', 'VN-31', 13.782, 109.219, 'beach-day-3'],
      ['Phú Yên', 'VN-32', 13.088, 109.093, 'bay-dusk-2'],
      ['Gia Lai', 'VN-30', 13.983, 108.0, 'peak-dawn'],
      ['Đắk Lắk', 'VN-33', 12.667, 108.038, 'coffee'],
      ['Kon Tum', 'VN-28', 14.35, 108.0, 'pagoda-day-2'],
      ['Quảng Trị', 'VN-25', 16.816, 107.1],
      ['Quảng Ngãi', 'VN-29', 15.12, 108.792, 'bay-dawn-2'],
      ['Nghệ An', 'VN-22', 18.679, 105.681],
      ['Thanh Hóa', 'VN-21', 19.807, 105.776, 'beach-dusk-2'],
      ['Hòa Bình', 'VN-14', 20.813, 105.338, 'terraces-dawn-2'],
      ['Sơn La', 'VN-05', 21.327, 103.914, 'peak-day-2'],
      ['Yên Bái', 'VN-06', 21.705, 104.875, 'terraces-day-2'],
      ['Cao Bằng', 'VN-04', 22.666, 106.258, 'terraces-mist'],
      ['Bắc Kạn', 'VN-53', 22.147, 105.835, 'bay-mist-2'],
      ['Bà Rịa - Vũng Tàu', 'VN-43', 10.346, 107.084, 'beach-night'],
      ['Tây Ninh', 'VN-37', 11.31, 106.098, 'pagoda-dawn'],
      ['Bến Tre', 'VN-50', 10.243, 106.376, 'skyline-dawn'],
      ['An Giang', 'VN-44', 10.386, 105.435, 'pagoda-day'],
      ['Cà Mau', 'VN-59', 9.177, 105.15],
    ],
  },
  {
    place: ['Thái Lan', 'TH', 15.0, 101.0, 'bay-dusk'],
    provinces: [
      ['Bangkok', 'TH-10', 13.756, 100.502, 'skyline-night'],
      ['Chiang Mai', 'TH-50', 18.788, 98.985, 'pagoda-mist'],
      ['Krabi', 'TH-81', 8.086, 98.906, 'beach-dusk'],
      ['Phuket', 'TH-83', 7.88, 98.392, 'bay-night'],
    ],
  },
  {
    place: ['Nhật Bản', 'JP', 36.5, 138.0, 'terraces-dawn'],
    provinces: [
      ['Tokyo', 'JP-13', 35.69, 139.692, 'skyline-dusk-2'],
      ['Kyoto', 'JP-26', 35.012, 135.768, 'street-lanterns'],
      ['Osaka', 'JP-27', 34.694, 135.502, 'skyline-night-2'],
      ['Hokkaido', 'JP-01', 43.064, 141.347, 'peak-dusk'],
    ],
  },
];

export function seedRegions(world: World) {
  const add = (place: Place, more: Pick<RegionRow, 'level' | 'parentId'> & { flag?: string }) => {
    const [name, code, latitude, longitude, picture] = place;
    // Leaves out what is undefined and keeps the flag in front. Việt Nam gets `flag-vn` and
    // `bay-day`, Hà Nội just `street-lanterns`, and Quảng Trị, which has no picture, an empty
    // list.
    const pictures = [more.flag, picture].filter((each) => each !== undefined);
    // Taken out one by one so that `flag`, which is no column, stays out of the row.
    const { level, parentId } = more;
    const mediaIds = pictures.map((each) => sampleId(world, each));
    return world.regions.add({ level, parentId, name, code, latitude, longitude, mediaIds });
  };
  // Keeps the order of `COUNTRIES`, on which the loop below relies.
  const countries = COUNTRIES.map(({ place }) =>
    add(place, { level: 1, flag: `flag-${place[1].toLowerCase()}` }),
  );
  // The same index picks the country's row: the provinces at index 1 get the id of Thái Lan as
  // their parent.
  COUNTRIES.forEach(({ provinces }, index) => {
    for (const province of provinces) add(province, { level: 2, parentId: countries[index]?.id });
  });
}
