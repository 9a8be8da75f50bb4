import { pick } from '../chance.ts';
import { DAY } from '../days.ts';
import { DONG } from '../general/money.ts';
import { openAlbum } from '../media/album.ts';
import { readByProvince } from '../regions/byProvince.ts';
import type { World } from '../world.ts';
import type { TransportRow } from './data.ts';

/** The towns and firms that take the place of "%" below. */
const NAMES = {
  SUBURB_AREA: ['Hà Nội', 'Sài Gòn', 'Nha Trang', 'Vinh', 'Đồng Hới', 'Thanh Hóa'],
  URBAN_AREA: ['Gió Biển', 'An Thượng', 'Bến Cũ', 'Hải Âu', 'Sao Biển', 'Sông Xanh'],
};

/** By province: kind, name, description, pictures, price. */
const OFFERS = `
  Đà Nẵng
  SUBURB_AREA | Xe giường nằm % – Đà Nẵng | Chạy đêm, sáng tới bến. Có nước và chăn mỏng. | vehicle-bus | 280000
  SUBURB_AREA | Tàu hỏa % – Đà Nẵng | Giường nằm sạch, cửa sổ rộng. Mang theo áo khoác mỏng. | vehicle-train | 350000
  SUBURB_AREA | Limousine % – Đà Nẵng | Chín ghế, đón tận nhà trong nội thành. | vehicle-minibus | 420000
  SUBURB_AREA | Máy bay % – Đà Nẵng | Sân bay cách trung tâm mười phút xe. | vehicle-plane | 900000
  URBAN_AREA | Thuê xe máy % | Xe số và xe ga, giao tận khách sạn, mũ bảo hiểm kèm theo. | vehicle-scooter | 120000
  URBAN_AREA | Xe đạp % | Xe đạp có giỏ, khóa và bản đồ đường ven biển. | vehicle-bicycle | 50000
  URBAN_AREA | Taxi % | Đồng hồ rõ ràng, gọi là có sau năm phút. | vehicle-taxi | 15000
  URBAN_AREA | Thuyền sông Hàn % | Một tiếng trên sông, đúng lúc cầu Rồng phun lửa. | vehicle-boat | 150000

  Hà Nội
  SUBURB_AREA | Máy bay Đà Nẵng – Hà Nội | Một tiếng hai mươi phút, ngồi bên trái để thấy biển. | vehicle-plane | 950000
  SUBURB_AREA | Tàu Thống Nhất về ga Hà Nội | Tới nơi lúc năm giờ sáng, phở vừa mở cửa. | vehicle-train | 620000
  URBAN_AREA | Tàu điện Cát Linh – Hà Đông | Mát, đúng giờ, nhìn thành phố từ trên cao. | vehicle-train | 8000
  URBAN_AREA | Buýt hai tầng phố cổ | Lên xuống tùy thích trong bốn tiếng. | vehicle-bus | 300000

  Thừa Thiên Huế
  SUBURB_AREA | Tàu di sản Đà Nẵng – Huế | Ba tiếng qua đèo Hải Vân, dừng ở Lăng Cô mười phút. | vehicle-train | 150000
  SUBURB_AREA | Limousine Đà Nẵng – Huế | Đi hầm, hai tiếng là tới. | vehicle-minibus | 180000
  URBAN_AREA | Thuyền rồng sông Hương | Lên ở bến Tòa Khâm, xuống ở chùa Thiên Mụ. | vehicle-boat | 100000
  URBAN_AREA | Xe đạp Bờ Nam | Thuê cả ngày, có bản đồ các nhà vườn. | vehicle-bicycle | 60000

  Quảng Nam
  SUBURB_AREA | Xe đưa đón sân bay Đà Nẵng – Hội An | Bốn mươi lăm phút, chờ cả khi máy bay trễ. | vehicle-minibus | 130000
  SUBURB_AREA | Buýt Đà Nẵng – Hội An | Nửa tiếng một chuyến, trả tiền trên xe. | vehicle-bus | 30000
  URBAN_AREA | Thuyền chèo sông Hoài | Hai mươi phút, kèm một ngọn đèn giấy. | vehicle-boat | 150000
  URBAN_AREA | Xe đạp Cẩm Châu | Phố cổ cấm xe máy, xe đạp thì không. | vehicle-bicycle | 40000

  Thành phố Hồ Chí Minh
  SUBURB_AREA | Máy bay Đà Nẵng – Sài Gòn | Hai mươi chuyến mỗi ngày, chuyến tối muộn rẻ nhất. | vehicle-plane | 890000
  SUBURB_AREA | Tàu cao tốc Vũng Tàu – Sài Gòn | Hai tiếng trên sông, cập bến Bạch Đằng. | vehicle-boat | 320000
  URBAN_AREA | Metro Bến Thành – Suối Tiên | Ba mươi phút từ đầu đến cuối tuyến. | vehicle-train | 20000
  URBAN_AREA | Buýt sông Sài Gòn | Đi lúc năm giờ chiều, ngồi hàng ghế ngoài. | vehicle-boat | 15000
  URBAN_AREA | Xe ôm Bến Nghé | Nhanh nhất giờ tan tầm. Giữ mũ cho chặt. | vehicle-scooter | 12000
`;

export function seedTransports(world: World) {
  const takePictures = openAlbum(world);
  const offers = readByProvince(world, OFFERS).map(({ region, members }) => {
    const [type, title = '', description = '', media = '', price] = members;
    return { region, type: type as TransportRow['type'], title, description, media, price: Number(price) };
  });
  // One of each kind after the other, so that neighbours in a list differ.
  const rounds = NAMES.SUBURB_AREA.flatMap((_, round) =>
    offers
      .filter(({ title }) => !round || title.includes('%'))
      .map((offer) => ({ ...offer, round, name: offer.title.replace('%', NAMES[offer.type][round]!) })),
  );
  rounds.forEach(({ region, type, name, description, media, price, round }, index) =>
    world.transports.add({
      type,
      name,
      description,
      createdAt: new Date(world.start - (index + 2) * DAY).toISOString(),
      mediaIds: takePictures(media),
      location: world.locations.add({
        regionId: region.id,
        latitude: region.latitude + (index % 9) / 400,
        longitude: region.longitude + (index % 7) / 300,
        country: 'Việt Nam',
        countryCode: 'VN',
        areaLevel1: region.name,
        // Every town has these streets.
        areaLevel4: pick(['Trần Phú', 'Lê Lợi', 'Ngô Quyền'], index),
        areaLevel5: String(10 + index * 3),
      }),
      minPrice: price,
      maxPrice: price + round * 20_000,
      currencyId: DONG,
      phone: `0236 000 8${String(index).padStart(3, '0')}`,
    }),
  );
}
