import type { AreaTop } from '../generated.ts';

/** What the editors have written about a province: a line over each section of its page, and tips at the end. */
type Texts = Pick<
  AreaTop,
  | 'whereDescription'
  | 'stayDescription'
  | 'foodDescription'
  | 'drinkDescription'
  | 'eventDescription'
  | 'transportDescription'
  | 'storeDescription'
  | 'goodsDescription'
  | 'note'
>;

export const regionTexts: Partial<Record<string, Texts>> = {
  'Đà Nẵng': {
    whereDescription: 'Biển ở phía đông, núi ở phía bắc, mười phút xe là đổi cảnh.',
    stayDescription: 'Ở gần biển để đón bình minh, ở ven sông để đi bộ ra ăn tối.',
    foodDescription: 'Mì Quảng buổi sáng, hải sản buổi tối. Hỏi giá theo ký trước khi chọn.',
    drinkDescription: 'Quán nhìn ra sông thì đông lúc hoàng hôn, quán trong hẻm thì yên cả ngày.',
    eventDescription: 'Pháo hoa từ tháng sáu, đèn hoa đăng quanh năm.',
    transportDescription: 'Sân bay nằm ngay trong thành phố, cách biển mười lăm phút xe.',
    storeDescription: 'Thuê theo ngày, hầu hết giao tận khách sạn.',
    goodsDescription: 'Giá ở chợ và quán quen, do người đi trước ghi lại.',
    note: 'Đẹp nhất từ tháng ba đến tháng tám; tháng mười và mười một hay có bão. Cầu Rồng phun lửa lúc chín giờ tối thứ bảy và chủ nhật, nên ra sớm nửa tiếng. Đường lên Sơn Trà dốc, xe tay ga không được đi. Vào chùa nhớ mặc áo có tay.',
  },
  'Hà Nội': {
    whereDescription: 'Hồ, chùa và phố cổ, phần lớn cách nhau một quãng đi bộ.',
    stayDescription: 'Trong phố cổ thì tiện, quanh Hồ Tây thì ngủ ngon hơn.',
    foodDescription: 'Quán ngon thường chỉ bán một món và bán hết thì nghỉ.',
    drinkDescription: 'Cà phê trứng mùa lạnh, trà đá vỉa hè mùa nóng.',
    eventDescription: 'Đông nhất là tháng giêng, khi làng nào cũng mở hội.',
    transportDescription: 'Từ sân bay Nội Bài vào phố cổ khoảng bốn mươi lăm phút, xe buýt 86 chạy thẳng.',
    storeDescription: 'Mỗi phố cổ bán một thứ, tên phố nói luôn là thứ gì.',
    goodsDescription: 'Giá trong phố cổ cao hơn ngoài chợ một chút.',
    note: 'Tháng mười và mười một trời trong, se lạnh, đẹp nhất năm. Tối thứ sáu đến chủ nhật quanh Hồ Gươm cấm xe. Qua đường cứ đi chậm và đều, xe sẽ tránh. Lăng Bác đóng cửa thứ hai và thứ sáu.',
  },
  'Thừa Thiên Huế': {
    whereDescription: 'Đại Nội buổi sáng, lăng tẩm buổi chiều, sông Hương lúc mặt trời xuống.',
    stayDescription: 'Bờ nam có phố đi bộ, bờ bắc gần Đại Nội và yên hơn.',
    foodDescription: 'Phần nhỏ, giá nhỏ, nên cứ gọi nhiều món. Ớt ở đây cay thật.',
    drinkDescription: 'Cà phê muối sinh ra ở thành phố này.',
    eventDescription: 'Festival và lễ cung đình, năm nào cũng có áo dài trên cầu Trường Tiền.',
    transportDescription:
      'Chuyến tàu từ Đà Nẵng qua đèo Hải Vân là đoạn đường sắt đẹp nhất nước, hãy ngồi bên phải.',
    storeDescription: 'Nón bài thơ, trầm hương, áo dài thuê theo buổi.',
    goodsDescription: 'Chợ Đông Ba rẻ nhất trước chín giờ sáng.',
    note: 'Từ tháng chín đến tháng mười hai Huế mưa dai, mang áo mưa và giày mau khô. Mua vé chung cho Đại Nội và các lăng thì rẻ hơn. Trưa hè rất nóng: đi sớm, nghỉ trưa, đi tiếp lúc ba giờ.',
  },
  'Quảng Nam': {
    whereDescription: 'Phố cổ, rừng dừa, tháp Chăm và một bãi biển ở cuối ruộng lúa.',
    stayDescription: 'Ở An Bàng nếu thích biển, ở Cẩm Châu nếu muốn đạp xe vào phố.',
    foodDescription: 'Cao lầu chỉ ở đây mới đúng vị: người ta nói là nhờ nước giếng Bá Lễ.',
    drinkDescription: 'Trà thảo mộc, quán im lặng và những ban công nhìn xuống mái ngói.',
    eventDescription: 'Đêm mười bốn âm lịch phố tắt điện, chỉ còn đèn lồng.',
    transportDescription: 'Không có sân bay và ga tàu: đi qua Đà Nẵng, thêm bốn mươi lăm phút xe.',
    storeDescription: 'May áo lấy trong ngày, nhưng nên chừa một ngày để sửa.',
    goodsDescription: 'Trong phố cổ có thể trả giá, ngoài chợ thì giá đã thật.',
    note: 'Khô ráo từ tháng hai đến tháng tám; tháng mười một phố hay ngập, có năm đi thuyền giữa đường Bạch Đằng. Vé phố cổ vào được năm điểm, giữ lại đến hết chuyến. Phố cấm xe máy từ ba giờ chiều.',
  },
  'Thành phố Hồ Chí Minh': {
    whereDescription: 'Nhà cũ giữa những tòa tháp, và một con sông để ngồi lại cuối ngày.',
    stayDescription: 'Quận 1 đi bộ được nhiều nơi, Quận 3 ít ồn hơn.',
    foodDescription: 'Ăn được bất cứ giờ nào, kể cả ba giờ sáng.',
    drinkDescription: 'Cà phê sữa đá ly lớn, ngồi vỉa hè hay trong chung cư cũ đều ngon.',
    eventDescription: 'Đường hoa Nguyễn Huệ dịp Tết, còn lại tuần nào cũng có nhạc.',
    transportDescription: 'Tân Sơn Nhất vào Quận 1 chỉ tám cây số, giờ tan tầm mất một tiếng.',
    storeDescription: 'Sim, máy ảnh, áo dài, xe máy: thuê gì cũng có.',
    goodsDescription: 'Siêu thị và chợ gần như cùng giá, chợ du lịch thì gấp rưỡi.',
    note: 'Mưa từ tháng năm đến tháng mười một, thường chỉ một tiếng buổi chiều. Giữ điện thoại phía trong khi đứng sát lòng đường. Buýt sông từ Bến Bạch Đằng rẻ hơn mọi chuyến du thuyền. Mang theo tiền lẻ cho quán vỉa hè.',
  },
};
