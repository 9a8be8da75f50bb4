/*
 * Supplies 25 reviews of a single beach, so that one place has a long list to page through. The
 * entries hold what differs between them, and the map at the end adds the shared place and decides
 * who has a check-in. seedPosts puts these reviews before otherReviews, so an entry's index here
 * is also the number that picks its writer and dates its visit.
 */
import type { Review } from './reviews.ts';

/**
 * Looked up through placeByName, both for the post and for the check-in, so it has to stay the
 * name under which the place is stored.
 */
const MY_KHE = 'Bãi biển Mỹ Khê';

/**
 * The order counts: the first twelve entries, down to the one with 89 points, get wasThere, and
 * moving an entry past that border gives or takes a check-in. A wasThere written on an entry would
 * be overwritten, since the map sets it after the spread. Some texts repeat their own score, such
 * as "Chấm 9" beside 90 points, so change the two together.
 */
const ofMyKhe: Omit<Review, 'place'>[] = [
  {
    point: 95,
    media: 'beach-dawn beach-day',
    text: 'Biển sạch, sóng êm, có cứu hộ và vòi nước ngọt. Đi sớm để đón bình minh, đi muộn để tránh nắng.',
  },
  { point: 90, text: 'Bãi công cộng mà sạch như của resort. Tắm xong qua đường ăn mì Quảng.' },
  {
    point: 100,
    media: 'beach-dusk',
    text: 'My happy place. Warm water, soft sand, and a city that goes to bed early.',
  },
  { point: 85, text: 'Đẹp, nhưng cuối tuần đông. Đi bộ về phía Sơn Trà mười phút là vắng.' },
  {
    point: 88,
    media: 'beach',
    text: 'Gửi xe 10.000đ, thuê ghế 40.000đ, tắm nước ngọt 5.000đ. Cả buổi chiều chưa tới một ly cà phê Sài Gòn.',
  },
  { point: 92, text: 'Tháng ba đến tháng tám biển lặng nhất. Tháng mười đi thì chỉ ngắm thôi nhé.' },
  {
    point: 80,
    text: 'Great beach for beginners to surf from November. Watch the flags, the current is real.',
  },
  {
    point: 97,
    media: 'beach-day-2',
    text: 'Con trai ba tuổi của mình khóc lúc về. Không phải vì mệt, vì chưa muốn về.',
  },
  {
    point: 90,
    text: 'Có đường cho xe lăn xuống gần mép nước ở bãi T20. Bà ngoại mình được chạm chân xuống biển sau mười năm.',
  },
  { point: 86, text: 'Nên mang dép, cát trưa nóng như chảo.' },
  {
    point: 94,
    media: 'beach-night',
    text: 'Buổi tối có gió, có bắp nướng, có người hát. Không hay lắm nhưng vui.',
  },
  { point: 89, text: 'Free showers, clean toilets, lifeguards until 6 pm. Simple things done right.' },
  { point: 75, text: 'Biển đẹp, loa kéo thì hơi to. Mang theo nút tai.' },
  { point: 93, text: 'Chạy bộ dọc biển lúc năm giờ sáng, hai bên đều có người chào mình.' },
  {
    point: 91,
    media: 'beach-dusk-2 coffee',
    text: 'Cà phê sáng nhìn ra sóng. Mình chuyển tới đây ở luôn rồi.',
  },
  { point: 96, text: 'Went for one swim, stayed for five days.' },
  { point: 82, text: 'Nhớ nhặt rác của mình nhé, sáng nào mấy cô môi trường cũng dọn từ bốn giờ.' },
  { point: 90, text: 'Sóng nhỏ, cát mịn, nước sạch. Chấm 9 vì thiếu bóng cây.' },
  { point: 88, text: 'Chỗ gửi xe đối diện khách sạn là rộng nhất.' },
  {
    point: 99,
    media: 'beach-day-3',
    text: 'Đi nhiều biển rồi, vẫn thấy biển nhà mình đẹp nhất. Người Đà Nẵng chấm, không khách quan.',
  },
  { point: 84, text: 'Lovely, but bring your own shade at noon.' },
  { point: 90, text: 'Hợp với gia đình có con nhỏ: bãi thoải, có chòi cứu hộ.' },
  { point: 87, text: 'Mùa hè có lễ hội biển, tối nào cũng có nhạc.' },
  { point: 95, text: 'Cầu hôn ở đây hồi tháng tư. Cô ấy gật đầu, còn chiếc nhẫn thì suýt rơi xuống cát.' },
  { point: 91, text: 'Điểm trừ duy nhất: phải về.' },
];

/** Of one place, which has more of them than a page holds; half of the writers were there. */
export const busyReviews: Review[] = ofMyKhe.map((review, index) => ({
  ...review,
  place: MY_KHE,
  wasThere: index < 12,
}));
