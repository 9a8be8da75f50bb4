/*
 * Fills the festivals table from a text with one event per line, grouped by province.
 * readByProvince pairs each line's members with its region, and seedEvents turns them into a row.
 * Days that end in a slash get their year from complete, counted from the start of the world. The
 * regions must be there first, and the order of the lines matters, since lists of events follow
 * the table.
 */
import { DONG } from '../general/money.ts';
import { openAlbum } from '../media/album.ts';
import { readByProvince } from '../regions/byProvince.ts';
import type { World } from '../world.ts';

/**
 * By province: name, description, street, first and last day, pictures, and the price where there is one. The days are D/M of
 * every year; "D/M/" is only the next one.
 */
const EVENTS = `
  Đà Nẵng
  Lễ hội pháo hoa quốc tế | Tám đội, mỗi tối thứ bảy hai màn bên sông Hàn. | Trần Hưng Đạo | 8/6 | 13/7 | festival-fireworks skyline-night | 800000
  Lễ hội Quán Thế Âm | Rước kiệu, hát tuồng và đêm hoa đăng dưới chân núi. | Huyền Trân Công Chúa | 26/3 | 28/3 | festival-lanterns pagoda
  Ngày hội khinh khí cầu | Bay buổi sáng nếu gió nhẹ, buổi tối thắp đèn. | Nguyễn Tất Thành | 26/3 | 30/3 | festival-balloons | 500000
  Đêm nhạc bãi biển | Mang theo chiếu, sân khấu ngay trên cát. | Phạm Văn Đồng | 30/4 | 2/5 | festival-stage beach-night
  Đường hoa Tết | Hoa dọc bờ sông, chợ hoa mở tới giao thừa. | Bạch Đằng | 4/2/ | 11/2/ | street-lanterns shop-flowers
  Lễ hội Cầu Ngư | Làng chài cúng cá Ông, đua thuyền thúng buổi chiều. | Hoàng Sa | 2/3 | 3/3 | vehicle-boat bay-dawn
  Chạy bộ ven biển | Bốn cự ly, xuất phát lúc bốn giờ rưỡi sáng. | Võ Nguyên Giáp | 22/3/ | 22/3/ | beach-dawn | 900000
  Đếm ngược năm mới | Nhạc từ tám giờ tối, pháo hoa đúng nửa đêm. | Bạch Đằng | 31/12 | 1/1 | festival-fireworks festival-stage
  Hội chợ đặc sản miền Trung | Nếm thử miễn phí, mua thì trả giá. | Cách Mạng Tháng Tám | 1/9 | 5/9 | goods fruit
  Tuần lễ cà phê | Thợ rang từ Tây Nguyên, mỗi ngày một lớp pha phin. | Lê Duẩn | 10/12 | 16/12 | cafe coffee | 50000
  Trung thu phố Hàn | Múa lân, rước đèn và bánh nướng còn nóng. | Bạch Đằng | 15/9/ | 15/9/ | street-lanterns-2 festival-lanterns
  Liên hoan phim ngoài trời | Chiếu mỗi tối, có phụ đề tiếng Anh. | Nguyễn Văn Linh | 2/7 | 6/7 | festival-stage | 60000
  Đua thuyền sông Hàn | Mười hai làng, đứng trên cầu xem rõ nhất. | Trần Hưng Đạo | 2/9 | 2/9 | vehicle-boat skyline-day
  Lễ hội diều | Diều sáo, diều rồng dài hai mươi mét. Trẻ em được thả thử. | Phạm Văn Đồng | 1/6 | 3/6 | shop-toys beach-day
  Đêm hoa đăng | Mỗi người thả một ngọn đèn, ban tổ chức vớt lại sau đó. | Bạch Đằng | 15/4 | 15/4 | festival-lanterns | 20000
  Chợ phiên An Thượng | Đồ thủ công, bánh nhà làm, nhạc sống. | An Thượng 4 | 1/1 | 31/12 | street-lanterns-3 shop-crafts
  Ngày hội bánh mì | Hai mươi lò cùng nướng, ăn thử theo phiếu. | Hùng Vương | 24/3 | 26/3 | goods-bread filled-bread | 40000
  Hội sách mùa thu | Sách cũ bán theo cân, tác giả ký tặng buổi tối. | Trần Quốc Toản | 5/10 | 9/10 | shop-books
  Lễ hội đình làng Túy Loan | Thi nấu mì Quảng, kéo co và hát bài chòi. | Quảng Xương | 9/1 | 10/1 | noodle-soup pagoda-day
  Tuần lễ hải sản | Giá gốc từ tàu, bếp nướng có sẵn trên bãi. | Hoàng Sa | 10/5 | 16/5 | eatery crab lobster | 100000
  Đêm nhạc Trịnh | Ghế gỗ, đèn vàng, không micro. | Bạch Đằng | 1/4 | 1/4 | festival-stage-3 | 150000
  Giải dù lượn Sơn Trà | Xem miễn phí từ bãi Bụt, bay đôi phải đặt trước. | Hoàng Sa | 18/4 | 20/4 | bay-day festival-balloons | 1200000
  Giáng sinh phố biển | Cây thông trên cát và chợ đêm tới mười hai giờ. | Võ Nguyên Giáp | 20/12 | 25/12 | beach-night street
  Ngày hội xe đạp | Đạp hai mươi cây số quanh bán đảo, đường cấm ô tô. | Lê Văn Lương | 19/5 | 19/5 | vehicle-bicycle peak-dawn

  Hà Nội
  Hội chợ hoa Hàng Lược | Đào, quất và đồ cũ, họp mỗi năm một lần trước Tết. | Hàng Lược | 1/2/ | 16/2/ | shop-flowers street-lanterns
  Lễ hội áo dài | Diễu hành từ Văn Miếu, ai mặc áo dài cũng được đi cùng. | Quốc Tử Giám | 4/10 | 6/10 | shop-dresses pagoda-day
  Đêm nhạc phố đi bộ | Ba sân khấu quanh hồ, đứng đâu cũng nghe được. | Đinh Tiên Hoàng | 1/1 | 31/12 | festival-stage
  Lễ hội cà phê trứng | Đánh trứng bằng tay, người thua rửa bát. | Nguyễn Hữu Huân | 14/11 | 16/11 | cafe coffee | 60000

  Thừa Thiên Huế
  Festival Huế | Nhã nhạc, múa cung đình và pháo hoa trước Ngọ Môn. | 23 Tháng 8 | 7/6 | 12/6 | festival-fireworks pagoda-night | 200000
  Thả đèn trên sông Hương | Mua đèn giấy của các cô chèo thuyền, ước khẽ thôi. | Lê Lợi | 15/4 | 15/4 | festival-lanterns bay-night | 15000
  Khinh khí cầu cố đô | Bay lúc năm giờ rưỡi, thấy cả kinh thành trong sương. | Lê Duẩn | 26/4 | 1/5 | festival-balloons pagoda-mist | 700000

  Quảng Nam
  Đêm hoa đăng Hội An | Phố tắt điện từ sáu giờ rưỡi tối, ngày mười bốn âm lịch hằng tháng. | Bạch Đằng | 1/1 | 31/12 | festival-lanterns street
  Lễ hội Bà Thu Bồn | Đua thuyền, rước nước và chợ quê bên sông. | Duy Tân | 9/3 | 11/3 | vehicle-boat pagoda-dawn
  Tuần lễ cao lầu | Mười hai quán, một tấm vé, một tuần để chọn quán ngon nhất. | Thái Phiên | 20/7 | 26/7 | noodle-soup eatery | 120000

  Thành phố Hồ Chí Minh
  Đường hoa Nguyễn Huệ | Bảy ngày Tết, đi lúc sáu giờ sáng mới chụp được ảnh. | Nguyễn Huệ | 4/2/ | 11/2/ | shop-flowers skyline-day
  Lễ hội sông nước | Thuyền hoa, ván chèo đứng và chợ nổi giữa thành phố. | Tôn Đức Thắng | 4/8 | 6/8 | vehicle-boat skyline-dusk
  Đêm nhạc sân thượng | Tám ban nhạc trẻ, mang theo áo mưa mỏng. | Đồng Khởi | 12/12 | 13/12 | festival-stage skyline-night | 350000
  Hội bánh mì Sài Gòn | Bốn mươi xe đẩy, xe nào cũng nói mình là xe đầu tiên. | Lê Văn Tám | 30/3 | 2/4 | filled-bread goods-bread
`;

/** "22/3/" with its year: this one, or the next when the month has begun. */
function complete(day: string, now: Date) {
  // "8/6" recurs every year and stays as it is.
  if (!day.endsWith('/')) return day;
  // "22/3/" splits into "22", "3" and an empty string, so index 1 is the month. getMonth counts
  // from 0, hence the 1 added.
  const isOver = Number(day.split('/')[1]) <= now.getMonth() + 1;
  // The parentheses add the numbers before they join the text. With a start in February 2025
  // "22/3/" becomes "22/3/2025"; from the first of March 2025 on it becomes "22/3/2026", even
  // though the day is still to come. As first and last day are completed separately, both should
  // lie in the same month, or they could end up in different years.
  return day + (now.getFullYear() + Number(isOver));
}

export function seedEvents(world: World) {
  const takePictures = openAlbum(world);
  // The start of the world serves as today, so the same start gives the same years, however late
  // the seed runs.
  const now = new Date(world.start);
  for (const { region, members } of readByProvince(world, EVENTS)) {
    // The members follow the order of the line. The price is the seventh and may be absent, as for
    // "Lễ hội Quán Thế Âm", which leaves cost undefined.
    const [name = '', description = '', street, start = '', end = '', media = '', cost] = members;
    // Tested as text first, because Number(undefined) would give NaN instead of no price.
    const price = cost ? Number(cost) : undefined;
    // A single price fills both ends of the range: "800000" gives 800000 as minPrice and maxPrice,
    // with isFree false. Without one both stay undefined and isFree is true. The media member may
    // hold several words, such as "festival-fireworks skyline-night", and goes to takePictures as
    // one string. Opening hours are the same for all events, as the text has no column for them.
    world.festivals.add({
      regionId: region.id,
      name,
      description,
      address: `${street}, ${region.name}, Việt Nam`,
      start: complete(start, now),
      end: complete(end, now),
      openAt: '08:00',
      closeAt: '22:00',
      mediaIds: takePictures(media),
      minPrice: price,
      maxPrice: price,
      currencyId: DONG,
      isFree: !price,
    });
  }
}
