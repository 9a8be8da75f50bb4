import { pick } from '../chance.ts';
import { DONG } from '../general/money.ts';
import { openAlbum } from '../media/album.ts';
import type { World } from '../world.ts';
import type { TransportRow } from './data.ts';

const DAY = 24 * 3600_000;

type Offer = [name: string, description: string, media: string, price: number];

/** "%" is one of the towns or firms that follow. */
const TO_REGION: Offer[] = [
  ['Xe giường nằm % – Đà Nẵng', 'Chạy đêm, sáng tới bến. Có nước và chăn mỏng.', 'vehicle-bus', 280_000],
  ['Tàu hỏa % – Đà Nẵng', 'Giường nằm sạch, cửa sổ rộng. Mang theo áo khoác mỏng.', 'vehicle-train', 350_000],
  ['Limousine % – Đà Nẵng', 'Chín ghế, đón tận nhà trong nội thành.', 'vehicle-minibus', 420_000],
  ['Máy bay % – Đà Nẵng', 'Sân bay cách trung tâm mười phút xe.', 'vehicle-plane', 900_000],
];
const TOWNS = ['Hà Nội', 'Sài Gòn', 'Nha Trang', 'Vinh', 'Đồng Hới', 'Thanh Hóa'];

const IN_REGION: Offer[] = [
  ['Thuê xe máy %', 'Xe số và xe ga, giao tận khách sạn, mũ bảo hiểm kèm theo.', 'vehicle-scooter', 120_000],
  ['Xe đạp %', 'Xe đạp có giỏ, khóa và bản đồ đường ven biển.', 'vehicle-bicycle', 50_000],
  ['Taxi %', 'Đồng hồ rõ ràng, gọi là có sau năm phút.', 'vehicle-taxi', 15_000],
  ['Thuyền sông Hàn %', 'Một tiếng trên sông, đúng lúc cầu Rồng phun lửa.', 'vehicle-boat', 150_000],
];
const FIRMS = ['Gió Biển', 'An Thượng', 'Bến Cũ', 'Hải Âu', 'Sao Biển', 'Sông Xanh'];

export function seedTransports(world: World) {
  const takePictures = openAlbum(world);
  const region = world.regions.find(({ name }) => name === 'Đà Nẵng')!;
  const fill = (type: TransportRow['type'], offers: Offer[], names: string[]) =>
    names.forEach((name, round) =>
      offers.forEach(([title, description, media, price], index) => {
        const number = round * offers.length + index;
        world.transports.add({
          type,
          name: title.replace('%', name),
          description,
          createdAt: new Date(world.start - (number + 2) * DAY).toISOString(),
          mediaIds: takePictures(media),
          location: world.locations.add({
            regionId: region.id,
            latitude: region.latitude + (number % 9) / 400,
            longitude: region.longitude + (number % 7) / 300,
            country: 'Việt Nam',
            countryCode: 'VN',
            areaLevel1: region.name,
            areaLevel2: pick(['Liên Chiểu', 'Hải Châu', 'Sơn Trà'], number),
            areaLevel4: pick(['Tôn Đức Thắng', 'Hải Phòng', 'Ngô Quyền'], number),
            areaLevel5: String(10 + number * 3),
          }),
          minPrice: price,
          maxPrice: price + round * 20_000,
          currencyId: DONG,
          phone: `0236 000 8${String(number).padStart(3, '0')}`,
        });
      }),
    );
  fill('SUBURB_AREA', TO_REGION, TOWNS);
  fill('URBAN_AREA', IN_REGION, FIRMS);
}
