/*
 * Holds 26 sample stories set in central Vietnam and the highlands, as plain data without logic.
 * seedPosts puts them in front of otherStories, and its tell step gives each a writer by its
 * number in the joined list and turns `tagged` into taggedUserIds. blend then mixes the stories
 * with plans and reviews but keeps their order among themselves. Since dates go further back as
 * the blended index grows, the first entry here becomes the newest of the stories. Finally the
 * writer from startWriting finds the region, takes the pictures and adds reactions.
 */
import type { Story } from './story.ts';

/**
 * An entry's position picks its writer: number 0 asks for pick(WRITERS, 1), number 1 for 4, and
 * the last one, 25, for 76. Inserting an entry therefore moves every later story, those of
 * otherStories included, to another writer. `at` is compared with region names by ===, so
 * spelling, accents and capitals must be exact, or the post gets no region. `media` lists names
 * with spaces between them, and a name may come twice. Entries with a `background` have no media,
 * and a story may have neither. The Quy Nhơn text promises a picture for each of seven days, so it
 * lists seven names.
 */
export const centralStories: Story[] = [
  {
    at: 'Đà Nẵng',
    media: 'beach-dawn',
    text: 'Năm giờ sáng ở Mỹ Khê, cả thành phố đang ở dưới nước. Bác bên cạnh bảo: "Tắm biển xong đi làm, khỏi cần cà phê." Mình thử rồi, vẫn cần cà phê.',
  },
  {
    at: 'Đà Nẵng',
    media: 'bay beach bay',
    tagged: [2],
    text: 'Gặp được voọc chà vá chân nâu ở Sơn Trà! Mẹo của anh kiểm lâm: tắt máy xe, đứng yên năm phút, nhìn lên những cây có lá non. Và đừng cho ăn nhé mọi người 🐒',
  },
  {
    at: 'Đà Nẵng',
    media: 'peak-mist',
    text: 'Đỉnh Bàn Cờ sáng nay. Mây đầy dưới chân, thành phố biến mất, chỉ còn mỗi ngọn hải đăng.',
  },
  {
    at: 'Đà Nẵng',
    text: 'Hỏi thật: đi Đà Nẵng tháng mười một mưa suốt thì làm gì cho vui? Mình có bốn ngày, hai người, thích ăn, lười đi bộ 🌧️',
  },
  { at: 'Đà Nẵng', media: 'clip-2', text: 'Mười giây của một buổi chiều không làm gì cả.' },
  {
    at: 'Đà Nẵng',
    media: 'noodle-soup salad fresh-rolls filled-bread rice-cake coffee',
    text: 'Nhật ký ăn uống ngày thứ nhất: 6:30 bún chả cá, 9:00 cà phê, 11:30 bánh tráng thịt heo, 15:00 bánh mì, 18:00 bánh xèo. Còn ngày thứ hai thì mình không nhớ vì ngủ.',
  },
  {
    at: 'Đà Nẵng',
    background: 'ocean',
    text: 'Có những thành phố để đi, có thành phố để ở lại. Đà Nẵng khiến mình đổi vé về ba lần.',
  },
  {
    at: 'Đà Nẵng',
    media: 'skyline-night skyline-dusk',
    text: 'Thuê một chiếc xe máy, chạy dọc sông Hàn lúc chín giờ tối, qua cả năm cây cầu. Hết ba mươi nghìn tiền xăng, được cả một buổi tối.',
  },
  {
    at: 'Đà Nẵng',
    media: 'bay-day-2',
    text: 'Rode the Hai Van Pass today with no plan and a full tank. Stopped eleven times for photos, twice for coffee, once because a buffalo had priority.',
  },
  {
    at: 'Đà Nẵng',
    media: 'beach beach',
    text: 'Da Nang in March: 26 degrees, flat sea, hotel prices before the season. Tell only people you like.',
  },
  {
    at: 'Quảng Nam',
    media: 'street',
    text: 'Hội An tắt đèn đêm rằm. Cô bán hoa đăng thấy mình đi một mình, thắp giúp thêm một chiếc: "Cái này cho người chưa tới."',
  },
  {
    at: 'Quảng Nam',
    media: 'terraces-day-2 beach-day-3 street',
    text: 'Thuê xe đạp 30.000đ một ngày, đi từ phố cổ ra biển An Bàng. Bốn cây số ruộng lúa, ba cây số gió, một lần lạc đường rất đáng.',
  },
  {
    at: 'Quảng Nam',
    media: 'noodle-soup dumplings filled-bread',
    text: 'Ba ngày ở Hội An, ăn cao lầu bốn lần để "so sánh cho công bằng". Kết quả: hoà cả bốn.',
  },
  {
    at: 'Quảng Nam',
    media: 'pagoda-mist',
    text: 'Đến Mỹ Sơn lúc sáu giờ sáng, người soát vé còn đang uống trà. Một mình giữa thung lũng tháp cổ, nghe rõ tiếng côn trùng. Chín giờ thì xe buýt tới, và mình về.',
  },
  {
    at: 'Quảng Nam',
    media: 'street-lanterns-3 milk-tea',
    text: 'The tailor in Hoi An remembered me from 2019. She looked at the dress I was wearing, her dress, and said: "Good. You still eat well."',
  },
  {
    at: 'Thừa Thiên Huế',
    media: 'pagoda-dusk',
    text: 'Chùa Thiên Mụ lúc năm rưỡi chiều. Tiếng chuông đi qua sông rồi mới tới mình.',
  },
  {
    at: 'Thừa Thiên Huế',
    media: 'noodle-soup',
    text: 'Cô bán bún bò hỏi: "Ăn cay được không con?" Mình nói được. Mình đã nói dối.',
  },
  {
    at: 'Thừa Thiên Huế',
    media: 'bay-dawn bay-mist',
    text: 'Phá Tam Giang buổi sớm: những hàng cọc tre, thuyền nhỏ, và một màu xám rất dịu. Đi từ Huế chỉ ba mươi phút mà ít người ghé.',
  },
  {
    at: 'Thừa Thiên Huế',
    background: 'lotus',
    text: 'Huế dạy mình ăn chậm, đi chậm, nói nhỏ. Về lại Sài Gòn được hai ngày thì quên sạch.',
  },
  {
    at: 'Khánh Hòa',
    media: 'beach-dusk-2 lobster',
    text: 'Nha Trang không chỉ có tắm bùn. Đi tàu cá ra Bình Ba, ngủ nhà dân, ăn tôm hùm với giá của một tô phở sang.',
  },
  {
    at: 'Phú Yên',
    media: 'beach-day bay-day terraces-day',
    text: 'Gành Đá Đĩa, Bãi Xép, cầu gỗ Ông Cọp. Phú Yên vẫn yên như trong phim, chỉ có điều bây giờ có thêm cà phê ngon.',
  },
  {
    at: 'Bình Định',
    media: 'beach-dawn bay-day beach-night crab skewers beach-day-2 coffee',
    text: 'Quy Nhơn bảy ngày, mỗi ngày một tấm. Bánh xèo tôm nhảy ăn bốn ngày trong bảy ngày đó.',
  },
  {
    at: 'Quảng Bình',
    media: 'pagoda-night',
    text: 'Ngủ một đêm trong hang ở Phong Nha. Tắt đèn pin, tối đến mức không thấy bàn tay mình. Rồi mắt quen dần, và thấy đom đóm.',
  },
  {
    at: 'Lâm Đồng',
    media: 'peak-dawn peak-mist coffee',
    text: 'Đà Lạt sáng 14 độ. Ly sữa đậu nành nóng ở chợ Âm Phủ, hai bàn tay ôm ly, không ai nói gì.',
  },
  {
    at: 'Lâm Đồng',
    media: 'peak-day-2',
    text: 'Took the slow bus to Da Lat. Seven hours of pine trees and karaoke. Would do it again for the pine trees.',
  },
  {
    at: 'Gia Lai',
    media: 'terraces-dusk coffee',
    text: 'Biển Hồ Pleiku chiều hết mưa, cô chủ quán cà phê tặng thêm một trái bắp nướng vì "trời lạnh mà con đi một mình".',
  },
];
