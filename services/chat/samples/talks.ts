/**
 * What two friends say to each other by turns, the friend first. Conversations use each talk several times,
 * cut at different lines.
 */
export const TALKS = [
  `Cuối tuần này đi Hội An không?
  Đi chứ, thèm cao lầu cả tháng rồi 🤤
  7 giờ sáng thứ bảy mình qua đón nhé.
  Ok, nhớ mang dư một cái mũ bảo hiểm.
  Ở lại tối xem thả đèn luôn không?
  Ở chứ, về khuya đường mát mà.
  Vậy mình đặt phòng gần chùa Cầu nha.`,
  `Bạn ơi cho mình xin chỗ thuê xe máy ở Đà Lạt với.
  Có chỗ ngay bến xe, 120 nghìn một ngày, xe mới.
  Có cần đặt cọc gì không bạn?
  Để lại căn cước thôi. Nói mình giới thiệu, họ bớt cho.
  Tuyệt vời, cảm ơn bạn nhiều!
  Đi đèo nhớ về số thấp nha.
  Dạ, em nhớ rồi ạ 😄`,
  `Tấm ảnh bạn đăng hôm qua chụp ở đâu vậy?
  Bãi Rạng, đi quá bán đảo Sơn Trà một chút.
  Chiều hay sáng mà nước trong dữ vậy?
  Sáng sớm, trước 7 giờ là chưa có ai.
  Mai mình dậy sớm thử xem.
  Nhớ gửi ảnh cho mình xem với.
  Nếu dậy nổi 😅`,
  `Mình tới ga rồi, bạn đang ở đâu?
  Đang gửi xe, 5 phút nữa.
  Tàu 8 giờ 15 chạy đó nha.
  Biết rồi, mua giúp mình ổ bánh mì với.
  Có hay không có ớt?
  Nhiều ớt!
  Toa số 4, ghế 21 với 22 nhé.`,
  `Chị ơi tour Cù Lao Chàm ngày mai còn chỗ không ạ?
  Còn hai chỗ em nhé, tàu chạy 8 rưỡi.
  Em say sóng thì ngồi đâu đỡ ạ?
  Ngồi gần đuôi tàu, uống thuốc trước nửa tiếng.
  Dạ cho em giữ hai chỗ luôn.
  Xong rồi nha, mai gặp ở cảng Cửa Đại.
  Em cảm ơn chị ạ ❤️`,
  `Nghe nói bạn vừa đi Hà Giang về?
  Về tối qua, chân còn run vì đèo Mã Pí Lèng 😂
  Mùa này có hoa tam giác mạch chưa?
  Đang đẹp nhất, tầm hai tuần nữa là tàn.
  Chắc mình xin nghỉ phép gấp.
  Cần lịch trình thì mình gửi, có chỗ ngủ hết rồi.
  Gửi mình với, tối nay mình xem.`,
  `Hi! Are you still in Da Nang this week?
  Yes, until Sunday. Are you around?
  Just landed. Coffee tomorrow morning?
  Sure. Do you know the place by the river, next to the Dragon Bridge?
  The one with the yellow chairs?
  That one. Nine o'clock?
  See you there ☕`,
  `Quán bún bò bạn chỉ hôm trước đóng cửa rồi.
  Trời, vậy qua quán bà Tư đầu hẻm đi.
  Có ngon bằng không?
  Ngon hơn, mà hết sớm lắm, trước 9 giờ nha.
  Đang ngồi ăn đây, đúng là ngon thiệt!
  Thấy chưa, tin mình đi.
  Lần sau mình bao.`,
  `Mai dự báo mưa cả ngày, mình dời lịch nha?
  Dời qua thứ năm được không?
  Được, mà thứ năm mình chỉ rảnh buổi chiều.
  Vậy khỏi leo núi, đi bảo tàng Chăm thôi.
  Hợp lý. Hai giờ nhé.
  Ok, gặp ở cổng.
  Nhớ mang dù phòng hờ.`,
  `Bạn có dư ba lô leo núi không, cho mình mượn mấy hôm?
  Có cái 40 lít, mà dây hơi cũ.
  Không sao, mình đi có hai ngày thôi.
  Tối ghé nhà mình lấy nha.
  7 giờ được không bạn?
  Được, nhà đang nấu mì Quảng, qua ăn luôn.
  Vậy mình qua lúc 6 rưỡi 😋`,
  `Em bé nhà mình say xe quá, đi Huế bằng tàu ổn không?
  Ổn lắm, tàu qua đèo Hải Vân ngắm biển suốt.
  Mua vé bên nào thì thấy biển vậy bạn?
  Từ Đà Nẵng ra thì ngồi bên phải.
  May quá, mình vừa chọn được ghế bên phải.
  Nhớ canh đoạn Lăng Cô, đẹp nhất đó.
  Cả nhà cảm ơn bạn nha!`,
  `Did you get the photos I sent?
  I did! The lantern one is beautiful.
  You can post it if you like, just tag me.
  I will. Where was the second one taken?
  A small alley behind the market, around six.
  I must have walked past it ten times.
  Next time I will show you.`,
  `Vé máy bay Phú Quốc đang rẻ nè.
  Bao nhiêu vậy?
  Khứ hồi một triệu hai, đi giữa tuần.
  Rẻ thiệt, mà mình kẹt họp thứ tư.
  Bay tối thứ tư, về sáng chủ nhật?
  Nghe được đó, để mình hỏi sếp.
  Hỏi lẹ nha, còn có ba vé.`,
  `Chào bạn, homestay của mình còn phòng view đồi nhé.
  Phòng đó có bếp không bạn?
  Có bếp chung, có cả lò nướng ngoài vườn.
  Cho mình đặt hai đêm, từ thứ sáu.
  Đã giữ phòng cho bạn. Mấy giờ bạn tới?
  Khoảng 3 giờ chiều.
  Tới ngã ba thì gọi mình ra đón, đường hơi khó tìm.`,
  `Hôm qua ai thắng cờ tướng vậy?
  Ba mình, ổng ăn ba ván liền 😂
  Cho mình gửi lời chúc mừng bác.
  Bác nói cuối tuần qua đấu tiếp.
  Mình mang theo trà Thái Nguyên.
  Vậy là bác thua chắc rồi.
  Chủ nhật 3 giờ nha.`,
  `Mình lạc đường rồi, chỗ bạn gần cái gì vậy?
  Có thấy cây đa to với quán nước mía không?
  Thấy rồi!
  Quẹo phải, đi thêm 200 mét, nhà cổng xanh.
  Có con chó vàng đang nhìn mình.
  Nó tên Mực, nó chỉ sủa thôi.
  Tới rồi nè, mở cổng đi 😄`,
].map((talk) => talk.split('\n').map((line) => line.trim()));

/** What the service itself writes to its users. */
export const SYSTEM_TEXTS = [
  {
    vi: 'Chào mừng bạn đến với Tavuro! Hãy kể về chuyến đi gần nhất của bạn, mọi người đang chờ đọc.',
    en: 'Welcome to Tavuro! Tell us about your latest trip, people are waiting to read it.',
  },
  {
    vi: 'Mẹo nhỏ: đánh dấu những nơi bạn đã đến để có tấm bản đồ của riêng mình.',
    en: 'A tip: mark the places you have been to and get a map of your own.',
  },
  {
    vi: 'Bạn là một trong 1000 thành viên đầu tiên. Cảm ơn bạn đã đồng hành từ những ngày đầu!',
    en: 'You are one of our first 1000 members. Thank you for being with us from the start!',
  },
  {
    vi: 'Bão số 6 đang vào miền Trung. Nếu bạn sắp đi Huế hoặc Đà Nẵng, hãy xem dự báo thời tiết trước.',
    en: 'Storm no. 6 is coming to central Vietnam. Going to Huế or Đà Nẵng? Check the forecast first.',
  },
];
