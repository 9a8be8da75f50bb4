import type { SharedTrip } from './trip.ts';

/** Trips to Thailand and Japan. */
export const tripsAbroad: SharedTrip[] = [
  {
    name: 'Bangkok và Chiang Mai năm ngày',
    price: 11500000,
    told: 'Ba ngày ồn ào, hai ngày yên tĩnh. Tàu đêm giữa hai thành phố là phần mình thích nhất 🚂',
    days: [
      ['09:00 Wat Arun', '18:00 Thipsamai: Đến trước giờ mở cửa'],
      ['10:00 Chợ Chatuchak'],
      ['19:00 Mandarin Oriental Bangkok: Ly nước bên sông rồi ra ga'],
      ['11:00 Khao Soi Khun Yai', '15:00 Ristr8to'],
      ['05:30 Doi Suthep: Nghe các sư tụng kinh'],
    ],
  },
  {
    name: 'Chiang Mai một mình',
    price: 4800000,
    told: 'Chuyến đi một mình đầu tiên của mình. Ăn khao soi ba lần, nói chuyện với người lạ bốn lần, khóc một lần vì nhớ nhà.',
    days: [
      ['10:30 Khao Soi Khun Yai', '14:00 Ristr8to'],
      ['06:00 Doi Suthep', '11:00 Khao Soi Khun Yai'],
    ],
  },
  {
    name: 'Krabi mùa biển lặng',
    price: 6900000,
    told: 'Tháng hai, nước trong thấy đáy. Ở lại Railay một đêm, sáng dậy cả bãi biển là của mình.',
    days: [['10:00 Bãi Railay'], ['06:00 Bãi Railay: Chèo kayak']],
  },
  {
    name: 'Kyoto mùa thu',
    price: 21000000,
    told: 'Cuối tháng mười một, lá đỏ nhất và người đông nhất. Bí quyết duy nhất: dậy sớm hơn người khác một tiếng 🍁',
    days: [
      ['06:30 Fushimi Inari Taisha', '12:00 Chợ Nishiki'],
      ['07:00 Arashiyama', '15:00 % Arabica Higashiyama'],
      ['09:00 Chợ Nishiki: Mua quà'],
    ],
  },
  {
    name: 'Tokyo bốn ngày',
    price: 24000000,
    told: 'Bảng chi tiêu mình để trong ghi chú. Tokyo không rẻ, nhưng ngồi ngắm tàu chạy thì miễn phí.',
    days: [
      ['10:00 Senso-ji', '16:00 Tokyo Skytree'],
      ['12:00 Ichiran Shibuya'],
      ['10:00 Park Hyatt Tokyo: Chỉ uống trà thôi'],
      ['09:00 Senso-ji: Rút quẻ lần nữa'],
    ],
  },
  {
    name: 'Kansai on an empty stomach',
    price: 19000000,
    told: 'Kyoto for breakfast, Osaka for dinner, the train in between for a nap. Bring cash and stretchy trousers.',
    days: [['10:30 Chợ Nishiki', '15:00 % Arabica Higashiyama'], ['11:30 Okonomiyaki Mizuno']],
  },
];
