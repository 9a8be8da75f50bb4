/*
 * Holds 37 sample stories from the north and south of Vietnam and from Thailand and Japan, as
 * plain data in the same shape as centralStories. seedPosts appends them to that list before it
 * numbers the stories, so the first entry here is number 26 and the last is number 62. blend
 * places a story at (number + 0.5) / 63, which puts these from about 0.42 to 0.99 of the way
 * through. As later places get earlier dates, every story here is older than all the central ones.
 * Their reaction counts are drawn by chance, since none is set.
 */
import type { Story } from './story.ts';

/**
 * The number in the joined list picks the writer: the first entry asks for pick(WRITERS, 79), as
 * 26 * 3 + 1 is 79. An entry added to centralStories shifts that for this whole list. `at` has to
 * equal a region's name exactly, also for cities abroad such as Kyoto, or the post is left without
 * a region. `tagged` holds account ids. Some texts depend on their media: the Hà Giang trip speaks
 * of nine pictures and lists nine names, and the one about a clip without sound belongs to clip-1.
 * Change such pairs together.
 */
export const otherStories: Story[] = [
  {
    at: 'Hà Nội',
    media: 'pagoda-mist',
    text: 'Hồ Gươm sáu giờ sáng mùa đông. Các cụ tập dưỡng sinh, sương chưa tan, và mình với một nắm xôi xéo.',
  },
  {
    at: 'Hà Nội',
    media: 'noodle-soup',
    text: 'Người Hà Nội xếp hàng ăn phở rất trật tự. Mình chen ngang vì không biết, bị bà cụ đứng sau nhìn, đến giờ vẫn còn ngại.',
  },
  {
    at: 'Hà Nội',
    media: 'coffee skyline-dawn',
    text: 'Một ly cà phê trứng, một chiếc ghế nhựa, một góc phố. Vé xem phim hay nhất Hà Nội giá 35 nghìn.',
  },
  {
    at: 'Hà Nội',
    background: 'lantern',
    text: 'Mẹo nhỏ ở phố cổ: cứ đi chậm và đều tay giơ nhẹ, xe sẽ tự tránh. Đừng chạy. Đừng bao giờ chạy.',
  },
  {
    at: 'Hà Nội',
    media: 'street-lanterns-2 skewers',
    text: 'I asked for a small portion of bun cha. The lady laughed, gave me a large one, and stood there until I finished. Best meal of the month.',
  },
  {
    at: 'Lào Cai',
    media: 'terraces terraces terraces',
    tagged: [8, 12],
    text: 'Tả Van tuần này: lúa bắt đầu chín từ dưới thung lũng lên. Hai tuần nữa vàng hết. Ai định đi thì đặt chỗ từ hôm nay.',
  },
  {
    at: 'Lào Cai',
    media: 'clip-1',
    text: 'Ngồi yên và nhìn. Bật tiếng lên, à không, clip này không có tiếng. Ở đây cũng vậy.',
  },
  {
    at: 'Lào Cai',
    media: 'peak-day peak-dusk',
    text: 'Hai ngày leo Fansipan đường Trạm Tôn. Người dẫn đường của mình 19 tuổi, mang 25 ký, đi dép lê, và vẫn phải đứng chờ.',
  },
  {
    at: 'Hà Giang',
    media: 'peak-mist terraces-mist bay-mist',
    text: 'Mã Pí Lèng có gió, có vực, và có một quán nước của hai vợ chồng người Mông. Mình nhớ quán nước nhất.',
  },
  {
    at: 'Hà Giang',
    media: 'terraces-dawn-2 peak-dawn peak terraces bay peak-dusk terraces hot-pot street',
    text: 'Bốn ngày, 350 cây số, chín tấm ảnh. Đi chậm thôi, đường cua gấp và xe tải thì không nhường. Mùa tam giác mạch là cuối tháng mười.',
  },
  {
    at: 'Cao Bằng',
    media: 'bay-day',
    text: 'Thác Bản Giốc tháng chín, nước đầy và xanh. Đứng cách trăm mét mà tóc vẫn ướt.',
  },
  {
    at: 'Ninh Bình',
    media: 'bay-dawn-2 pagoda-day',
    text: 'Chị chèo đò ở Tràng An chèo bằng chân, tay thì đan len. Hai tiếng sau đò về bến, chiếc khăn dài thêm một gang.',
  },
  {
    at: 'Ninh Bình',
    media: 'bay-mist-2',
    text: 'Skip the noon boats. Take the first one at seven, when the only sound is oars and one very confident rooster.',
  },
  {
    at: 'Quảng Ninh',
    media: 'bay-night bay-dusk',
    text: 'Đêm trên vịnh Hạ Long, câu mực bằng đèn. Ba tiếng, mười hai người, một con mực. Cả thuyền vỗ tay.',
  },
  {
    at: 'Hải Phòng',
    media: 'crab noodle-soup filled-bread',
    text: 'Food tour Hải Phòng trong ngày: tàu 6 giờ sáng, bánh đa cua, bánh mì cay, lẩu cua đồng, tàu 6 giờ tối. Tiền vé tàu ít hơn tiền ăn rất nhiều.',
  },
  { at: 'Thành phố Hồ Chí Minh', media: 'clip-3', text: 'Sài Gòn chín giờ tối, nhìn từ bên kia sông.' },
  {
    at: 'Thành phố Hồ Chí Minh',
    media: 'skyline-dusk skyline-night-2',
    text: 'Buýt đường thủy từ Bạch Đằng sang Thủ Thiêm: 15.000đ, mười lăm phút, hoàng hôn đi kèm. Hẹn hò tiết kiệm là đây.',
  },
  {
    at: 'Thành phố Hồ Chí Minh',
    text: 'Cho mình xin quán cà phê mở khuya, có ổ điện, không nhạc to, ở quận 3 hoặc Phú Nhuận. Mình chạy hạn nộp bài, không phải chạy deadline tình yêu 😭',
  },
  {
    at: 'Thành phố Hồ Chí Minh',
    media: 'broken-rice',
    text: 'Saigon taught me that breakfast can be a pork chop the size of a face.',
  },
  {
    at: 'Thành phố Hồ Chí Minh',
    background: 'night',
    text: 'Hẻm Sài Gòn: đi vào là quán cà phê, đi thêm là tiệm sách, đi nữa là nhà người ta, xin lỗi cô chú con đi nhầm.',
  },
  {
    at: 'Cần Thơ',
    media: 'fruit noodle-soup bay-dawn',
    text: 'Chợ nổi Cái Răng bây giờ ít ghe hơn xưa. Nhưng tô hủ tiếu trên ghe, khói bay ngang mặt sông lúc sáu giờ, thì vẫn vậy.',
  },
  {
    at: 'An Giang',
    media: 'terraces-day',
    text: 'Rừng tràm Trà Sư mùa nước nổi. Thuyền lướt trên bèo xanh như đi trên thảm. Đi tháng mười là đẹp nhất.',
  },
  {
    at: 'Kiên Giang',
    media: 'beach-day-3 beach-dusk',
    text: 'Bãi Sao trước tám giờ sáng không có ai, chỉ có một chú chó rất biết tạo dáng.',
  },
  {
    at: 'Kiên Giang',
    media: 'beach-night',
    text: 'Phú Quốc mất điện một tiếng. Cả bãi biển nằm xuống cát và nhìn lên. Mình đếm được bốn ngôi sao băng, điều ước thì giữ lại.',
  },
  {
    at: 'Bà Rịa - Vũng Tàu',
    media: 'beach-dawn crab',
    text: 'Côn Đảo không phải nơi để vui chơi, mà là nơi để im lặng. Đi rồi sẽ hiểu. Biển thì đẹp nhất Việt Nam, theo mình.',
  },
  {
    at: 'Bangkok',
    media: 'pagoda-dusk',
    text: 'Wat Arun nhìn từ quán nước bên kia sông. Cốc nước cam 60 baht, cảnh thì miễn phí.',
  },
  {
    at: 'Bangkok',
    media: 'street-lanterns rice-cake curry fruit',
    text: 'Ăn ở Yaowarat: nhìn hàng nào người địa phương đứng thì đứng vào. Không cần biết bán gì. Mình chưa sai lần nào.',
  },
  {
    at: 'Chiang Mai',
    media: 'pagoda-night',
    text: 'Loy Krathong ở Chiang Mai. Hàng nghìn chiếc đèn bay lên cùng lúc, và cả quảng trường bỗng nhiên im lặng.',
  },
  {
    at: 'Chiang Mai',
    media: 'curry',
    text: 'Cooking class in Chiang Mai: I made green curry, cried over the chillies, and now my family thinks I am a chef.',
  },
  {
    at: 'Phuket',
    media: 'bay-dusk-2 beach',
    text: 'Phuket mùa mưa: vé rẻ một nửa, mưa đúng một tiếng mỗi chiều, như có hẹn.',
  },
  {
    at: 'Krabi',
    media: 'bay-day bay-day-2 beach-day',
    text: 'Railay bốn giờ chiều, thuyền cuối cùng đưa khách về. Bãi biển thở ra. Ở lại một đêm đi, nghe mình.',
  },
  {
    at: 'Tokyo',
    media: 'skyline-night-2 skyline-dawn',
    text: 'Tàu điện Tokyo đến đúng từng giây. Hôm nay trễ một phút, nhân viên phát giấy xin lỗi cho từng người. Mình giữ làm kỷ niệm.',
  },
  {
    at: 'Tokyo',
    media: 'bento sushi',
    text: 'Cơm hộp cửa hàng tiện lợi Nhật 500 yên, ngồi ăn ở công viên dưới gốc anh đào. Nhà hàng năm sao của mình.',
  },
  {
    at: 'Kyoto',
    media: 'pagoda-day-2 pagoda',
    text: 'Kyoto mưa phùn. Chùa vắng, rêu xanh, ông sư cho mượn ô và dặn: "Không cần trả, có người khác sẽ cần."',
  },
  {
    at: 'Kyoto',
    background: 'forest',
    text: 'At Fushimi Inari everyone turns back after the first thousand gates. The silence starts right after that.',
  },
  {
    at: 'Osaka',
    media: 'egg-pan skewers',
    text: 'Osaka ăn đến "kuidaore", nghĩa là ăn đến phá sản. Mình còn 1.200 yên và vẫn còn hai ngày.',
  },
  {
    at: 'Hokkaido',
    media: 'peak peak-dusk',
    text: 'Tuyết đầu mùa ở Hokkaido. Người miền Trung lần đầu thấy tuyết thì làm gì? Nếm thử. Không có vị gì cả.',
  },
];
