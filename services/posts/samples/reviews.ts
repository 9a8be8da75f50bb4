/**
 * Describes a sample review and lists 45 of them, each about a different place, while busyReviews
 * uses the same type for many reviews of one place. seedPosts joins both lists, busy ones first,
 * and uses the joined list twice. Its judge step turns each review into a draft of type REVIEW and
 * leaves out wasThere, so that flag does not reach the post. A later pass reads the flag again and
 * adds a visit. Both passes pick the writer by the same index, which is why the check-in belongs
 * to the account that wrote the review.
 */
export type Review = {
  /**
   * The name by which placeByName finds the place, once for the post and, with wasThere, again for
   * the visit. The post takes its place ids and, as a review has no `at`, its region from the
   * place that is found. One name has a further effect: the review of 'Phố cổ Hội An' is compared
   * with LOVED_PLACE and gets 1500 reactions, while the others leave the count to chance. Renaming
   * it in just one of the two spots would drop it back to a chance count.
   */
  place: string;
  /** 0 to 100. */
  point: number;
  /**
   * Passes through markUp before it is stored as rawContent. Plain text stays as it is, but
   * &{name} turns into a mention of that place and @{2} into one of account 2, so those two forms
   * cannot be used as ordinary text. The reviews here use neither. It is required, unlike media,
   * because markUp calls replace on it, while missing media falls back to an empty string.
   */
  text: string;
  /** As an album takes them. */
  media?: string;
  /** The writer has a check-in there. */
  wasThere?: boolean;
};

/**
 * Numbering goes on from the 25 busy reviews, so the first entry here is number 25: it is written
 * by pick(WRITERS, 25), and its check-in is dated 25 + 50 = 75 days before the world's start. An
 * entry added in the middle moves the writers of all later ones and the dates of their check-ins,
 * though the two stay in step. For the feed the list is cut off again and spread by itself: the
 * third entry sits at 2.5 / 45, about 0.06 of the way through, whatever the length of the busy
 * list.
 */
export const otherReviews: Review[] = [
  {
    place: 'Mì Quảng Bà Mua',
    point: 90,
    wasThere: true,
    media: 'noodle-soup',
    text: 'Gọi tô đặc biệt và thêm bánh tráng. Rau sống tươi, nước nhưn ít nhưng đậm, đúng kiểu Quảng.',
  },
  {
    place: 'Bánh xèo Bà Dưỡng',
    point: 88,
    wasThere: true,
    media: 'rice-cake fresh-rolls',
    text: 'Đi hết con hẻm tưởng lạc thì tới. Nem lụi ngon không kém bánh xèo. Mười cái cho hai người, vừa đẹp.',
  },
  {
    place: 'Phố cổ Hội An',
    point: 96,
    wasThere: true,
    media: 'street street-lanterns-2 pagoda-night',
    text: 'Sáu giờ sáng phố không một bóng người, chín giờ tối phố đầy ánh đèn. Ở lại ít nhất một đêm để có cả hai.',
  },
  {
    place: 'Bánh mì Phượng',
    point: 85,
    media: 'filled-bread',
    text: 'Xếp hàng hai mươi phút, ăn hết trong bốn phút. Số 3 là ngon nhất.',
  },
  {
    place: 'Mót Hội An',
    point: 92,
    media: 'milk-tea',
    text: 'Ly trà có cánh sen, thơm sả và chanh. Uống xong đem ly trả lại quán, đừng để ở góc phố.',
  },
  {
    place: 'Reaching Out Tea House',
    point: 100,
    wasThere: true,
    text: 'The quietest hour of my trip. You order with little wooden blocks, and somehow everyone smiles more.',
  },
  {
    place: 'Đại Nội Huế',
    point: 93,
    media: 'pagoda pagoda-dawn',
    text: 'Thuê thuyết minh 150.000đ là khoản đáng tiền nhất. Không có cô ấy, mình đã đi ngang qua một nửa câu chuyện.',
  },
  { place: 'Bún bò Bà Tuyết', point: 87, text: 'Sáu giờ sáng đã hết giò. Cay thật, ngon thật.' },
  {
    place: 'Lăng Khải Định',
    point: 90,
    media: 'pagoda-dawn',
    text: 'Ngước lên trần nhà: bức chín con rồng được vẽ bằng chân. Mỏi cổ nhưng phải nhìn.',
  },
  {
    place: 'Cà phê Muối',
    point: 84,
    wasThere: true,
    media: 'coffee',
    text: 'Mặn một chút, ngọt một chút, đắng một chút. Như Huế.',
  },
  {
    place: 'Hồ Hoàn Kiếm',
    point: 94,
    wasThere: true,
    media: 'pagoda-day pagoda-mist',
    text: 'Tối thứ bảy, ngồi bệt xuống đường nhìn người ta nhảy dây. Ba mươi tuổi, mình cũng nhảy.',
  },
  {
    place: 'Phở Thìn Lò Đúc',
    point: 80,
    text: 'Béo và nhiều hành. Thích thì mê, không thích thì thôi. Mình mê.',
  },
  {
    place: 'Bún chả Hương Liên',
    point: 86,
    media: 'skewers',
    text: 'Famous for one visitor, worth it for the crab spring rolls.',
  },
  {
    place: 'Cà phê Giảng',
    point: 91,
    wasThere: true,
    media: 'coffee',
    text: 'Như uống một đám mây có vị cà phê. Ngồi tầng hai, ghế thấp, đầu gối cao.',
  },
  {
    place: 'Văn Miếu',
    point: 88,
    media: 'pagoda',
    text: 'Đi ngày thường, tránh mùa chụp ảnh tốt nghiệp. Hoặc đi đúng mùa đó để vui lây.',
  },
  {
    place: 'Cầu Long Biên',
    point: 85,
    media: 'skyline-dawn',
    text: 'Gió lớn, sắt gỉ, và bãi chuối phía dưới. Hà Nội ít người chụp, nhiều người thương.',
  },
  {
    place: 'Cơm tấm Ba Ghiền',
    point: 89,
    media: 'broken-rice',
    text: 'Một phần hai người ăn, nhưng ai lại chịu chia.',
  },
  { place: 'Bánh mì Huỳnh Hoa', point: 82, text: 'Nặng gần nửa ký. Mình ăn sáng, ăn trưa, và ăn xế.' },
  {
    place: 'Bến Bạch Đằng',
    point: 95,
    wasThere: true,
    media: 'skyline-dusk skyline-night skyline-dusk-2',
    text: 'Chỗ ngắm hoàng hôn miễn phí đẹp nhất quận 1. Mang theo một ly trà tắc.',
  },
  {
    place: 'Bảo tàng Chứng tích Chiến tranh',
    point: 97,
    text: 'Hard to look at, harder to forget. Give yourself a quiet afternoon after it.',
  },
  {
    place: 'Ốc Đào',
    point: 86,
    media: 'crab lobster',
    text: 'Ốc hương trứng muối, thêm ổ bánh mì chấm sốt. Đừng mặc áo trắng.',
  },
  {
    place: 'Cà phê Vợt',
    point: 90,
    text: 'Ba giờ sáng vẫn có người. Chú pha cà phê nhớ mặt từng khách quen, tối thứ ba chú nhớ cả mình.',
  },
  {
    place: 'Đỉnh Fansipan',
    point: 92,
    wasThere: true,
    media: 'peak peak-mist',
    text: 'Xem dự báo mây trước khi mua vé. Lên tới nơi trời mù thì cũng đừng buồn, chờ nửa tiếng là mở ra.',
  },
  {
    place: 'Thung lũng Mường Hoa',
    point: 98,
    wasThere: true,
    media: 'terraces terraces terraces',
    text: 'Đi với một cô dẫn đường người bản địa. Cô kể tên từng loại cây, mình thì chỉ biết "wow".',
  },
  {
    place: 'Tắm lá thuốc người Dao Tả Phìn',
    point: 93,
    wasThere: true,
    text: 'Ngâm xong người mềm như sợi bún. Uống nước trước khi vào kẻo chóng mặt.',
  },
  {
    place: 'Topas Ecolodge',
    point: 96,
    media: 'terraces-mist',
    text: 'Mở cửa sổ ra là mây. Đóng cửa sổ lại vì mây vào phòng.',
  },
  {
    place: 'Vịnh Hạ Long',
    point: 94,
    wasThere: true,
    media: 'bay bay bay-night',
    text: 'Chọn tuyến Lan Hạ cho vắng. Ngủ trên thuyền một đêm, sáng chèo kayak qua hang.',
  },
  {
    place: 'Bãi Sao',
    point: 91,
    media: 'beach-day beach-day-3',
    text: 'Cát trắng thật, nước trong thật. Phía bên trái bãi sạch hơn phía quán ăn.',
  },
  {
    place: 'Chợ đêm Phú Quốc',
    point: 78,
    media: 'skewers lobster',
    text: 'Vui và đông. Hỏi giá trước khi chọn, cân rõ ràng, rồi cứ thế mà ăn.',
  },
  {
    place: 'Bún quậy Kiến Xây',
    point: 85,
    media: 'noodle-soup',
    text: 'Tự pha nước chấm, pha sai thì pha lại, không ai cười đâu. Có cười một chút.',
  },
  {
    place: 'Cáp treo Hòn Thơm',
    point: 89,
    media: 'bay-day bay-day-2',
    text: 'Ngồi bên phải cabin lúc đi, bên trái lúc về.',
  },
  {
    place: 'Furama Resort',
    point: 90,
    media: 'beach',
    text: 'Buffet sáng có quầy mì Quảng. Vườn rộng, nhân viên nhớ tên cả nhà.',
  },
  {
    place: 'Nhà An Bàng',
    point: 97,
    wasThere: true,
    media: 'beach-night',
    text: 'Cô chủ gọi mình là "con" từ ngày đầu. Ngày về cô gói cho hai trái xoài.',
  },
  {
    place: 'Herbal Spa',
    point: 91,
    text: 'Đi Bà Nà về ghé ngay là đúng bài. Nhớ nói rõ muốn nhẹ tay hay mạnh tay.',
  },
  {
    place: 'Chùa Linh Ứng',
    point: 93,
    wasThere: true,
    media: 'pagoda-day bay-day',
    text: 'Đi sáng sớm trước khi xe khách lên. Ăn mặc kín đáo, nói khẽ, và đừng cho khỉ ăn.',
  },
  {
    place: 'Bà Nà Hills',
    point: 76,
    media: 'peak-mist',
    text: 'Beautiful up there, crowded up there. Buy the ticket for the first cabin at eight or not at all.',
  },
  {
    place: 'Wat Arun',
    point: 92,
    media: 'pagoda-dusk',
    text: 'Bậc thang rất dốc, đi giày bệt. Mặc váy dài hoặc thuê khăn ở cổng.',
  },
  {
    place: 'Thipsamai',
    point: 84,
    media: 'rice-cake',
    text: 'Pad thai gói trong lớp trứng mỏng như giấy. Nước cam đắt hơn mì mà vẫn gọi hai chai.',
  },
  {
    place: 'Doi Suthep',
    point: 95,
    media: 'pagoda-mist',
    text: 'Lên lúc năm giờ rưỡi sáng, các sư đang tụng kinh, thành phố còn tắt đèn.',
  },
  {
    place: 'Bãi Railay',
    point: 96,
    wasThere: true,
    media: 'bay beach',
    text: 'Thuyền đuôi dài 100 baht từ Ao Nang. Mang giày lội nước vì không có cầu tàu.',
  },
  {
    place: 'Fushimi Inari Taisha',
    point: 98,
    wasThere: true,
    media: 'pagoda-dawn pagoda',
    text: 'Đi thật sớm hoặc thật khuya. Đền mở suốt đêm, đèn lồng sáng, và chỉ nghe bước chân của mình.',
  },
  {
    place: 'Chợ Nishiki',
    point: 83,
    wasThere: true,
    media: 'sushi skewers',
    text: 'Đừng vừa đi vừa ăn, người ta nhắc đấy. Đứng ngay trước quầy mà thưởng thức.',
  },
  {
    place: 'Ichiran Shibuya',
    point: 88,
    media: 'noodle-soup',
    text: 'Ăn ramen trong một cái hộc gỗ, không ai nhìn. Thiên đường của người hướng nội.',
  },
  {
    place: 'Tokyo Skytree',
    point: 90,
    media: 'skyline-night-2 peak-dusk',
    text: 'Đặt vé lúc hoàng hôn trên mạng, rẻ hơn và khỏi xếp hàng. Hôm đó thấy cả núi Phú Sĩ!',
  },
  {
    place: 'Okonomiyaki Mizuno',
    point: 91,
    media: 'egg-pan',
    text: 'Ten seats, one hot plate, a chef who flips with one hand and waves with the other.',
  },
];
