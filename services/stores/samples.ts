import { pick } from '../chance.ts';
import { DAY } from '../days.ts';
import { DONG } from '../general/money.ts';
import { openAlbum } from '../media/album.ts';
import { readByProvince } from '../regions/byProvince.ts';
import type { World } from '../world.ts';

/**
 * Shops that rent and sell what travellers need: name, description, pictures, street. Outside Đà Nẵng the
 * district comes with the street.
 */
const STORES = `
  Đà Nẵng
  Đặc sản Cô Ba | Mực rim, tré bà Đệ, mắm nêm. Gói kín để mang lên máy bay. | shop-treats | Trần Phú
  Lều Trại Sơn Trà | Cho thuê lều, bếp gas và ghế gấp theo ngày. | shop-camping peak-day | Ngô Quyền
  Ván Lướt Mỹ Khê | Thuê ván theo giờ, có người chỉ cho buổi đầu. | beach shop-beach | Võ Nguyên Giáp
  Áo Dài Phố Hàn | May lấy trong ngày, cho thuê chụp ảnh nửa buổi. | shop-dresses street | Hùng Vương
  Máy Ảnh Bạch Đằng | Thuê máy, ống kính và gậy quay. | shop-cameras skyline-dusk | Bạch Đằng
  Nón Lá Cẩm Lệ | Nón chằm tay, viết tên theo yêu cầu. | goods-hat | Ông Ích Đường
  Chợ Cồn Đồ Khô | Bánh khô mè, rong biển, mực một nắng. Nếm trước khi mua. | goods-squid | Hùng Vương
  Kính Bơi Thọ Quang | Kính, ống thở, áo phao cho tour lặn. | shop-beach bay-day | Yết Kiêu
  Đá Mỹ Nghệ Non Nước | Tượng nhỏ vừa túi xách, khắc ngay tại chỗ. | shop-crafts pagoda | Trường Sa
  Sách Cũ Ngõ Nhỏ | Truyện tiếng Việt và tiếng Anh, đổi một lấy một. | shop-books | Yên Bái
  Xe Đạp Ven Sông | Thuê theo buổi, trả ở bất cứ cửa hàng nào. | vehicle-bicycle | Trần Hưng Đạo
  Sim Du Lịch Sân Bay | Sim dữ liệu, ổ cắm chuyển. Lắp giúp tại quầy. | shop-phones | Nguyễn Văn Linh
  Hoa Tươi Chợ Hàn | Bó nhỏ mang ra biển chụp ảnh, giao trong nửa tiếng. | shop-flowers | Trần Phú
  Diều Biển | Bán diều, cho mượn dây. Gió đẹp nhất lúc bốn giờ. | shop-toys beach | Phạm Văn Đồng
  Trái Cây Cô Sáu | Gọt sẵn, ướp lạnh, kèm muối ớt. | goods-mango goods-pineapple | Hoàng Diệu
  Lồng Đèn Tí Hon | Đèn lồng gấp gọn, vừa ngăn trên của vali. | street | Lê Duẩn
  Bạc Hà Coffee Beans | Hạt rang trong tuần, xay theo loại phin của bạn. | cafe coffee | Lê Đình Dương
  Váy Biển An Thượng | Thuê váy và mũ rộng vành, giặt sẵn. | beach-dusk shop-dresses | An Thượng 2
  Flycam Sông Hàn | Thuê kèm người lái có phép bay. | skyline shop-cameras | Bạch Đằng
  Đồ Câu Mân Thái | Cần, mồi và thùng đá. Chủ quán chỉ luôn chỗ câu. | vehicle-boat | Hoàng Sa
  Ốc Vỏ Mỹ Nghệ | Chuông gió và vòng tay từ vỏ ốc nhặt trên bãi. | goods-shell | Võ Nguyên Giáp
  Bưu Thiếp Đà Nẵng | Tem có sẵn, thùng thư ngay trước cửa. | shop-books skyline-day | Trần Quốc Toản
  Gửi Hành Lý Ga | Tủ khóa theo giờ, có chỗ tắm và sạc điện thoại. | vehicle-train | Hải Phòng
  Xe Máy Hải Vân | Xe đã bảo dưỡng, kèm áo mưa và bản đồ đèo. | vehicle-scooter | Tôn Đức Thắng

  Hà Nội
  Áo Ấm Hàng Ngang | Cho thuê áo phao và khăn, người đi Sa Pa về trả. | shop-dresses | Hàng Ngang, Hoàn Kiếm
  Ô Mai Hàng Đường | Nếm thử mười hai vị rồi hãy chọn. | shop-treats | Hàng Đường, Hoàn Kiếm
  Máy Phim Tràng Thi | Thuê máy phim, tráng và quét trong ngày. | shop-cameras street | Tràng Thi, Hoàn Kiếm
  Xe Đạp Hồ Tây | Một vòng hồ mười bảy cây số, trả xe ở quán kem. | vehicle-bicycle | Thanh Niên, Tây Hồ

  Thừa Thiên Huế
  Nón Bài Thơ Tây Hồ | Soi lên nắng thấy câu thơ giữa hai lớp lá. | goods-hat | Phú Hồ, Phú Vang
  Cổ Phục Ngọ Môn | Thuê áo ngũ thân nửa buổi, có người vấn khăn. | shop-dresses pagoda | Đoàn Thị Điểm, Huế
  Mè Xửng Đông Ba | Dẻo hay giòn, hộp nào cũng mới trong tuần. | shop-treats | Trần Hưng Đạo, Huế

  Quảng Nam
  Vải Lụa Cô Hiền | Đo buổi sáng, thử buổi chiều, lấy sáng hôm sau. | shop-dresses street | Trần Hưng Đạo, Hội An
  Lồng Đèn Bác Hà | Tự làm một chiếc trong một tiếng, gấp lại mang về. | shop-crafts street | Phan Châu Trinh, Hội An
  Xe Đạp An Bàng | Có ghế trẻ em và giỏ lớn, bơm lốp miễn phí. | vehicle-bicycle beach | Hai Bà Trưng, Hội An

  Thành phố Hồ Chí Minh
  Sim Bến Thành | Lắp sim, đổi cổng sạc, giữ giúp hành lý. | shop-phones | Lê Lợi, Quận 1
  Máy Ảnh Huỳnh Thúc Kháng | Thuê ống kính theo ngày, đặt cọc bằng giấy tờ. | shop-cameras | Huỳnh Thúc Kháng, Quận 1
  Đường Sách | Hai chục gian sách dưới hàng me, có cà phê ở giữa. | shop-books cafe | Nguyễn Văn Bình, Quận 1
  Xe Máy Phạm Ngũ Lão | Thuê theo tuần, có bản đồ đi Vũng Tàu và Cần Giờ. | vehicle-scooter | Phạm Ngũ Lão, Quận 1
`;

export function seedStores(world: World) {
  const takePictures = openAlbum(world);
  readByProvince(world, STORES).forEach(({ region, members }, index) => {
    const [name = '', description = '', media = '', address = ''] = members;
    const [street, district = pick(['Hải Châu', 'Sơn Trà', 'Ngũ Hành Sơn'], index)] = address.split(', ');
    const minPrice = 20_000 + ((index * 5) % 24) * 10_000;
    world.stores.add({
      name,
      description,
      createdAt: new Date(world.start - (index + 3) * DAY).toISOString(),
      mediaIds: takePictures(media),
      location: world.locations.add({
        regionId: region.id,
        latitude: region.latitude + ((index * 7) % 24) / 800,
        longitude: region.longitude + ((index * 11) % 24) / 600,
        country: 'Việt Nam',
        countryCode: 'VN',
        areaLevel1: region.name,
        areaLevel2: district,
        areaLevel4: street,
        areaLevel5: String(3 + index * 7),
      }),
      minPrice,
      maxPrice: minPrice * 4,
      currencyId: DONG,
      openAt: '08:00',
      closeAt: '21:00',
      phone: `0236 000 9${String(index).padStart(3, '0')}`,
      website: index % 3 ? undefined : '/pages/with-picture',
    });
  });
}
