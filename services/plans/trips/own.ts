import type { Trip } from './trip.ts';

/** What the main user has planned, the newest first: some only for themselves, some not ready yet. */
export const ownTrips: Trip[] = [
  {
    name: 'Hội An rằm tháng này',
    startsIn: 9,
    price: 1_600_000,
    days: [
      [
        '15:30 Chùa Cầu',
        '17:00 Mót Hội An: Nước sả chanh, cắm lá sen',
        '18:30 Cao lầu Thanh',
        '20:00 Phố cổ Hội An: Tắt đèn lúc tám giờ, mang theo chân máy',
      ],
      ['05:15 Biển An Bàng', '08:00 Bánh mì Phượng', '09:30 Reaching Out Tea House'],
    ],
  },
  {
    name: 'Chụp ảnh cưới cho Vy',
    accessType: 'PRIVATE',
    startsIn: 16,
    days: [
      [
        '05:00 Bãi biển Mỹ Khê: Áo trắng, chân trần',
        '08:30 Trình Cà Phê',
        '15:30 Đồi Hoa Giấy: Áo dài đỏ',
        '17:30 Bán đảo Sơn Trà: Nắng xiên, 85mm',
      ],
    ],
  },
  {
    name: 'Đà Nẵng cho bạn ở xa về, cuối tuần nào cũng được',
    price: 2_200_000,
    days: [
      [
        '08:00 Mì Quảng Bà Mua',
        '09:30 Bờ kè Mân Thái: Mua cá ngay trên thuyền',
        '16:00 Chùa Linh Ứng',
        '18:30 Ốc Đêm Thanh Khê',
      ],
      ['07:00 Bún chả cá 109', '08:30 Ngũ Hành Sơn', '12:00 Bánh xèo Bà Dưỡng', '20:45 Cầu Rồng'],
    ],
  },
  { name: 'Nhật Bản?', status: 'DRAFT', days: [['09:00 Fushimi Inari Taisha'], [], ['10:00 Senso-ji'], []] },
  { name: 'Sinh nhật mẹ', status: 'DRAFT', accessType: 'PRIVATE', startsIn: 40, days: [[]] },
  {
    name: 'Hai ngày ở Huế với Minh',
    accessType: 'FOLLOW',
    startsIn: -6,
    price: 1_900_000,
    days: [
      ['07:00 Bún bò Bà Tuyết', '08:30 Đại Nội Huế', '15:00 Lăng Khải Định', '17:15 Đồi Vọng Cảnh'],
      ['08:00 Cơm hến Hoa Đông', '09:00 Chùa Thiên Mụ', '11:00 Cà phê Muối'],
    ],
  },
  {
    name: 'Săn mây Bà Nà',
    price: 1_250_000,
    days: [['06:30 Bánh mì Bà Lan', '07:30 Bà Nà Hills: Chuyến cáp treo đầu tiên']],
  },
  {
    name: 'Cà phê làm việc khi nhà mất điện',
    days: [
      ['08:00 43 Factory Coffee Roaster', '13:30 Wonderlust: Ổ cắm ở tầng hai', '17:00 Cà phê vườn Gác Mái'],
    ],
  },
  {
    name: 'Phú Quốc cùng hội bạn đại học',
    startsIn: 61,
    price: 7_400_000,
    days: [
      ['14:00 JW Marriott Phu Quoc Emerald Bay', '18:30 Chợ đêm Phú Quốc'],
      ['09:00 Bãi Sao', '13:00 Bún quậy Kiến Xây', '17:30 Dinh Cậu'],
      ['09:30 Cáp treo Hòn Thơm', '18:00 Nhà hàng Xin Chào'],
    ],
  },
  {
    name: 'Ăn vặt quanh chợ Hàn',
    price: 150_000,
    days: [['15:00 Chợ Hàn', '16:00 Trà sữa Hoa Giấy', '17:30 Bánh mì Bà Lan']],
  },
  {
    name: 'Sa Pa một mình',
    startsIn: -34,
    price: 4_100_000,
    days: [
      ['11:00 The Hill Station', '14:00 Bản Cát Cát'],
      ['07:30 Thung lũng Mường Hoa', '16:00 Homestay Tả Van Vỹ: Đặt trước bữa tối'],
      ['06:00 Đỉnh Fansipan', '16:30 Đèo Ô Quy Hồ'],
    ],
  },
  { name: 'Hà Giang mùa hoa tam giác mạch', status: 'DRAFT', days: [[], [], []] },
  {
    name: 'Một ngày không xe máy',
    days: [
      ['06:00 Bãi biển Mỹ Khê', '07:30 Bún Sao Biển', '09:00 Cà phê Thuyền Giấy', '16:30 Góc phố Sóng Nhỏ'],
    ],
  },
  {
    name: 'Sài Gòn, ba cuộc hẹn',
    startsIn: -51,
    price: 3_600_000,
    days: [
      ['10:00 The Workshop: Chị Hà, bàn về triển lãm', '13:00 Bánh mì Huỳnh Hoa', '19:00 Ốc Đào'],
      ['07:30 Cơm tấm Ba Ghiền', '09:00 Bưu điện Trung tâm Sài Gòn', '22:30 Cà phê Vợt'],
    ],
  },
  {
    name: 'Chạy bộ sáng chủ nhật',
    accessType: 'FOLLOW',
    days: [['05:00 Công viên Bến Cũ', '05:40 Cầu Rồng', '06:30 Cơm nhà Nắng Mới']],
  },
  {
    name: 'Đưa bố đi thăm chiến hữu',
    accessType: 'PRIVATE',
    startsIn: -72,
    price: 2_700_000,
    days: [
      ['09:00 Sofitel Legend Metropole', '12:00 Bún chả Hương Liên'],
      ['08:00 Cầu Long Biên', '10:00 Văn Miếu'],
    ],
  },
  {
    name: 'Mỹ Sơn lúc chưa có ai',
    price: 550_000,
    days: [['06:15 Thánh địa Mỹ Sơn', '11:30 Cơm gà Bà Buội']],
  },
  { name: 'Chùa đầu năm', days: [['06:00 Chùa Linh Ứng', '08:00 Chùa Nắng Mới', '09:30 Chùa Mộc Lan']] },
  {
    name: 'Cù lao, lều và một đêm không điện thoại',
    accessType: 'FOLLOW',
    price: 900_000,
    days: [['14:00 Rạn Nam Ô'], ['05:00 Ghềnh Bàng: Nước lớn lúc bảy giờ']],
  },
  {
    name: 'Đi bộ phố Pháp Hà Nội',
    days: [['08:00 Cà phê Đinh', '09:00 Hồ Hoàn Kiếm', '11:30 Phở Bát Đàn']],
  },
  {
    name: 'Vịnh Hạ Long bằng kayak',
    startsIn: -95,
    price: 4_300_000,
    days: [['13:00 Vịnh Hạ Long'], ['06:30 Đảo Ti Tốp']],
  },
  { name: 'Hải sản nhà Minh mời', days: [['18:00 Hải sản Bé Mặn', '20:30 Sky36']] },
  {
    name: 'Bangkok ba ngày toàn ăn',
    startsIn: -118,
    price: 8_900_000,
    days: [
      ['18:30 Thipsamai'],
      ['09:00 Wat Arun', '11:00 Chợ Chatuchak'],
      ['10:00 Mandarin Oriental Bangkok: Trà chiều, mặc váy'],
    ],
  },
  {
    name: 'Đèo Hải Vân chiều muộn',
    days: [['15:30 Đèo Hải Vân: Đổ xăng trước ở Hòa Khánh', '19:00 Hải sản Năm Đảnh']],
  },
  {
    name: 'Quà cho sếp',
    accessType: 'PRIVATE',
    price: 800_000,
    days: [['16:00 Chợ Hàn', '17:00 43 Factory Coffee Roaster']],
  },
  { name: 'Trốn nóng', days: [['10:00 Suối Hoa Hòa Phú', '15:00 Trà sữa Sương Sớm']] },
  {
    name: 'Kyoto, lần thứ hai',
    startsIn: -203,
    price: 26_500_000,
    days: [
      ['06:00 Fushimi Inari Taisha', '15:00 % Arabica Higashiyama'],
      ['06:45 Arashiyama', '12:00 Chợ Nishiki'],
    ],
  },
  {
    name: 'Bảo tàng ngày mưa',
    days: [['09:00 Bảo tàng Điêu khắc Chăm', '11:30 Bánh tráng thịt heo Trần', '14:00 Nhà Cổ Coffee']],
  },
  {
    name: 'Dạy cháu bơi',
    accessType: 'PRIVATE',
    days: [['16:00 Bãi tắm Gió Đông'], ['16:00 Bãi tắm Gió Đông'], ['16:00 Bãi tắm An Nhiên: Thử nước sâu']],
  },
  {
    name: 'Chuyến đi đầu tiên mình lên lịch',
    startsIn: -610,
    price: 1_100_000,
    days: [['08:00 Ngũ Hành Sơn', '12:00 Mì Quảng Bà Mua', '14:00 Công viên Châu Á']],
  },
];

/** The plans of a friend, one of each kind, to see what others find of them. */
export const partnerTrips: Trip[] = [
  {
    name: 'Tour Sơn Trà cho khách lẻ',
    price: 650_000,
    days: [['05:30 Bán đảo Sơn Trà', '08:00 Chùa Linh Ứng', '10:00 Cà phê Cầu Ván']],
  },
  {
    name: 'Điểm hẹn của anh em hướng dẫn viên',
    accessType: 'FOLLOW',
    days: [['21:30 Hải sản Bé Mặn', '23:00 Cà phê Đèn Dầu']],
  },
  { name: 'Cầu hôn', accessType: 'PRIVATE', days: [['17:30 Đồi Vọng Cảnh: Nhẫn để ở túi trong']] },
  { name: 'Tour mới, chưa chốt giá', status: 'DRAFT', days: [['08:00 Rừng dừa Bảy Mẫu'], []] },
];
