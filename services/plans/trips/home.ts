import type { SharedTrip } from './trip.ts';

/** Trips through Vietnam. */
export const homeTrips: SharedTrip[] = [
  {
    name: 'Đà Nẵng 3 ngày 2 đêm',
    price: 4500000,
    told: 'Lịch trình mình gửi cho mọi người lần đầu đến Đà Nẵng. Không vội, ngày nào cũng có biển, và luôn chừa bụng cho bữa tối 🌊',
    days: [
      [
        '08:00 Mì Quảng Bà Mua',
        '10:00 Bảo tàng Điêu khắc Chăm',
        '16:30 Bãi biển Mỹ Khê',
        '21:00 Cầu Rồng: Thứ bảy và chủ nhật mới có phun lửa',
      ],
      ['07:30 Bán đảo Sơn Trà: Đi xe số, đường dốc', '10:00 Chùa Linh Ứng', '18:30 Hải sản Năm Đảnh'],
      ['08:00 Ngũ Hành Sơn', '11:30 Bánh xèo Bà Dưỡng', '14:00 Chợ Hàn: Mua quà'],
    ],
  },
  {
    name: 'Một ngày ăn hết Đà Nẵng',
    price: 400000,
    told: 'Sáu quán, một ngày, một cái bụng. Mặc quần co giãn nhé mọi người 😂',
    days: [
      [
        '07:00 Bún chả cá 109',
        '09:30 Nam House Coffee: Cà phê trứng',
        '12:00 Bánh tráng thịt heo Trần',
        '15:30 Bánh mì Bà Lan',
        '18:00 Bánh xèo Bà Dưỡng',
        '20:30 Hải sản Bé Mặn',
      ],
    ],
  },
  {
    name: 'Hội An chậm',
    price: 2800000,
    told: 'Hai ngày ở Hội An mà không có việc gì phải làm. Chỉ có đạp xe, ăn, ngủ trưa và thả đèn.',
    days: [
      [
        '09:00 Reaching Out Tea House: Quán im lặng, nói chuyện bằng khối gỗ',
        '12:00 Cơm gà Bà Buội',
        '17:30 Phố cổ Hội An',
      ],
      ['05:30 Biển An Bàng: Đón bình minh', '08:30 Cao lầu Thanh', '15:00 Rừng dừa Bảy Mẫu'],
    ],
  },
  {
    name: 'Huế trong 24 giờ',
    price: 900000,
    told: 'Nếu chỉ có một ngày ở Huế, mình sẽ đi đúng như thế này. Và sẽ quay lại.',
    days: [
      [
        '06:30 Bún bò Bà Tuyết',
        '08:00 Đại Nội Huế: Vào cửa Ngọ Môn',
        '11:30 Bánh bèo Bà Đỏ',
        '14:30 Lăng Khải Định',
        '16:00 Cà phê Muối',
        '17:00 Đồi Vọng Cảnh: Hoàng hôn',
      ],
    ],
  },
  {
    name: 'Huế – Đà Nẵng – Hội An, bốn ngày',
    price: 6200000,
    told: 'Con đường di sản miền Trung bằng xe máy. Đoạn đèo Hải Vân đáng giá cả chuyến đi 🏍️',
    days: [
      ['08:00 Đại Nội Huế', '12:00 Cơm hến Hoa Đông', '16:30 Chùa Thiên Mụ'],
      ['07:00 Đèo Hải Vân: Dừng ở đỉnh đèo', '11:30 Mì Quảng Bà Mua', '16:00 Bãi biển Mỹ Khê'],
      ['08:00 Ngũ Hành Sơn', '12:00 Bánh mì Phượng', '17:00 Phố cổ Hội An'],
      ['06:30 Thánh địa Mỹ Sơn', '12:00 Bông Hồng Trắng'],
    ],
  },
  {
    name: 'Cuối tuần Hà Nội',
    price: 2500000,
    told: 'Tối thứ sáu bay ra, tối chủ nhật bay về. Hai ngày đủ để nhớ Hà Nội thêm một năm.',
    days: [
      [
        '07:00 Phở Bát Đàn: Xếp hàng sớm',
        '09:00 Hồ Hoàn Kiếm',
        '11:30 Bún chả Hương Liên',
        '15:00 Văn Miếu',
        '19:00 Chả cá Thăng Long',
      ],
      ['08:00 Cà phê Giảng', '10:00 Chùa Trấn Quốc', '16:30 Cầu Long Biên'],
    ],
  },
  {
    name: 'Hà Nội cho người mê cà phê',
    told: 'Cà phê trứng, cà phê cốt dừa, cà phê nhìn ra hồ. Đi bộ giữa các quán cho tỉnh ☕',
    days: [['08:00 Cà phê Giảng', '10:30 Cà phê Đinh: Xin ngồi ban công', '15:00 Hồ Hoàn Kiếm']],
  },
  {
    name: '36 giờ ở Sài Gòn',
    price: 3200000,
    told: 'Sài Gòn không ngủ, nên mình cũng ngủ ít thôi.',
    days: [
      [
        '09:00 Cơm tấm Ba Ghiền',
        '10:30 Bưu điện Trung tâm Sài Gòn',
        '13:00 Bảo tàng Chứng tích Chiến tranh',
        '17:00 Bến Bạch Đằng: Buýt đường thủy 15.000 đồng',
        '19:30 Ốc Đào',
      ],
      ['08:00 Phở Hòa Pasteur', '10:00 The Workshop', '12:00 Bánh mì Huỳnh Hoa: Một ổ hai người ăn'],
    ],
  },
  {
    name: 'Sài Gòn cho người lười dậy sớm',
    price: 600000,
    told: 'Bắt đầu lúc mười một giờ trưa, kết thúc lúc cà phê vợt vẫn còn mở cửa 🌙',
    days: [
      [
        '11:00 Bánh mì Huỳnh Hoa',
        '14:00 Chợ Bến Thành',
        '17:30 Bến Bạch Đằng',
        '20:00 Ốc Đào',
        '23:30 Cà phê Vợt',
      ],
    ],
  },
  {
    name: 'Sa Pa mùa lúa chín',
    price: 5200000,
    told: 'Tuần thứ hai của tháng chín là lúc đẹp nhất. Mình đi ba ngày, hai đôi giày, một chiếc áo mưa 🌾',
    days: [
      ['08:00 Bản Cát Cát', '12:30 The Hill Station', '16:30 Đèo Ô Quy Hồ'],
      ['08:00 Thung lũng Mường Hoa: Ba giờ đi bộ', '15:00 Homestay Tả Van Vỹ'],
      ['08:30 Đỉnh Fansipan', '18:00 Thắng cố A Quỳnh'],
    ],
  },
  {
    name: 'Sa Pa cùng bố mẹ',
    price: 9800000,
    told: 'Bố mẹ mình 65 tuổi và lên đến đỉnh Fansipan. Đi cáp treo thôi, nhưng vẫn khoe cả xóm 😄',
    days: [
      ['10:00 Fansipan Terrace Cafe', '14:00 Bản Cát Cát', '18:00 The Hill Station'],
      ['08:00 Đỉnh Fansipan: Mang áo ấm', '16:00 Topas Ecolodge'],
    ],
  },
  {
    name: 'Một đêm trên vịnh Hạ Long',
    price: 3900000,
    told: 'Ngủ trên thuyền, thức dậy giữa những hòn đảo. Chọn thuyền nhỏ, ít phòng, và dậy trước năm giờ rưỡi.',
    days: [
      ['12:00 Vịnh Hạ Long', '15:30 Đảo Ti Tốp: 400 bậc'],
      ['06:00 Vịnh Hạ Long: Thái cực quyền trên boong'],
    ],
  },
  {
    name: 'Phú Quốc bốn ngày không vội',
    price: 8600000,
    told: 'Mỗi ngày một bãi biển, mỗi tối một món ở chợ đêm. Không có mục "phải check-in" nào cả.',
    days: [
      ['15:00 Dinh Cậu', '18:30 Chợ đêm Phú Quốc'],
      ['08:00 Bún quậy Kiến Xây', '10:00 Bãi Sao'],
      ['09:00 Cáp treo Hòn Thơm', '18:30 Nhà hàng Xin Chào'],
      ['09:00 Chuồn Chuồn Bistro'],
    ],
  },
  {
    name: 'Ngày mưa ở Huế',
    told: 'Huế mưa thì đừng trách trời. Có những nơi chỉ đẹp khi mưa.',
    days: [
      [
        '08:00 Cơm hến Hoa Đông',
        '09:30 Đại Nội Huế: Mượn dù ở cổng',
        '12:00 Bánh bèo Bà Đỏ',
        '14:00 Cà phê Muối',
      ],
    ],
  },
  {
    name: 'Trăng mật ở Đà Nẵng',
    price: 32000000,
    told: 'Cảm ơn mọi người đã hỏi, đây là lịch trình tuần trăng mật của tụi mình. Phần tốn nhất là khách sạn, phần nhớ nhất là ổ bánh mì lúc mười giờ đêm 💍',
    days: [
      ['15:00 InterContinental Danang Sun Peninsula', '19:00 Sky36'],
      ['08:00 Bán đảo Sơn Trà', '17:00 Bãi biển Mỹ Khê', '22:00 Bánh mì Bà Lan'],
      ['09:00 Bà Nà Hills'],
    ],
  },
  {
    name: 'Xuyên Việt mười ngày',
    price: 18500000,
    told: 'Từ Hà Nội vào Sài Gòn bằng tàu đêm và xe khách. Mười ngày, bốn thành phố, không một chuyến bay.',
    days: [
      ['08:00 Phở Thìn Lò Đúc', '10:00 Văn Miếu'],
      ['09:00 Hồ Hoàn Kiếm'],
      ['12:00 Vịnh Hạ Long'],
      ['20:00 Cầu Long Biên: Tàu đêm vào Huế'],
      ['09:00 Đại Nội Huế', '17:00 Chùa Thiên Mụ'],
      ['08:00 Đèo Hải Vân'],
      ['07:00 Bãi biển Mỹ Khê', '17:00 Phố cổ Hội An'],
      ['06:30 Thánh địa Mỹ Sơn'],
      ['10:00 Chợ Bến Thành', '17:00 Bến Bạch Đằng'],
      ['08:00 Cơm tấm Ba Ghiền'],
    ],
  },
  {
    name: 'Da Nang with kids',
    price: 7500000,
    told: 'Three days, two children under eight, zero meltdowns (fine, one). Short drives, early dinners, and a beach within walking distance.',
    days: [
      ['08:00 Bãi biển Mỹ Khê: Calm water before nine', '16:00 Công viên Châu Á'],
      ['09:00 Bà Nà Hills', '18:00 Hải sản Bé Mặn'],
      ['09:00 Rừng dừa Bảy Mẫu: They will ask for the spinning boat', '12:00 Bánh mì Phượng'],
    ],
  },
  {
    name: 'A coffee crawl in Da Nang',
    price: 300000,
    told: 'Five cafés, one river, a lot of salted cream. Start with an empty stomach and a full phone battery ☕',
    days: [
      [
        '08:00 Trình Cà Phê: Salt coffee',
        '09:30 Wonderlust',
        '11:00 Cộng Cà Phê Bạch Đằng',
        '14:00 43 Factory Coffee Roaster',
        '16:00 Nam House Coffee: Egg coffee',
      ],
    ],
  },
  {
    name: 'Hoi An by bicycle',
    price: 500000,
    told: 'Flat roads, rice on both sides, and the sea at the end. My favourite way to spend a day in Vietnam.',
    days: [['07:00 Cao lầu Thanh', '08:30 Rừng dừa Bảy Mẫu', '11:00 Biển An Bàng', '17:30 Chùa Cầu']],
  },
  {
    name: 'Sinh nhật mẹ, bí mật',
    accessType: 'PRIVATE',
    told: 'Lịch trình này mình khoá lại rồi nhé, mẹ mình cũng dùng Tavuro 🤫',
    days: [['10:00 Furama Resort', '18:00 Hải sản Bé Mặn']],
  },
  {
    name: 'Đà Nẵng, còn để trống',
    told: 'Hai ngày nghỉ phép, chưa biết đi đâu. Ai gợi ý thì điền giúp mình với!',
    days: [[], []],
  },
];
