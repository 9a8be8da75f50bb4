/*
 * Holds the sample talk between the main user and the partner as plain data, oldest line first.
 * The writer in write.ts turns each entry into one message, and its place in the list becomes the
 * number in the message's id. Since answers counts entries backwards, a line put between an answer
 * and what it answers makes it point to another message. Texts go through markUp before they are
 * stored, which is where markers such as @{12} are handed over. In a pair a line can keep one
 * reaction at most, as there is one other member to give it.
 */
import { REUNION } from '../../posts/samples/index.ts';
import type { Line } from './line.ts';

/**
 * A single long paragraph without line breaks. It is the fifth entry of the talk and the sixth
 * answers it, so showQuoted sends the whole text once more along with that answer.
 */
const REVIEW = `Mình vừa đi về nên kể kỹ cho bạn nè. Ngày đầu ghé đầm Lập An lúc hoàng hôn, ăn hàu nướng ngay bên đường, rẻ mà tươi. Ngày thứ hai dậy lúc 5 giờ chạy lên đèo Hải Vân săn mây, lạnh lắm nên nhớ mang áo khoác. Trưa xuống Lăng Cô tắm biển, nước êm, trẻ con tắm được. Chiều về Huế, gửi đồ ở khách sạn rồi đi bộ dọc sông Hương tới chợ Đông Ba ăn chè. Ngày cuối chỉ đi một lăng thôi, đừng tham, mình chọn lăng Tự Đức vì có hồ và nhiều bóng cây. Tổng cộng hết khoảng hai triệu rưỡi một người, tính cả xăng xe và một đêm lỡ ngủ quên nên phải trả thêm nửa ngày phòng.`;

/** The main user and her best friend, who guides tours: texts of every sort. */
export const PARTNER_TALK: Line[] = [
  { by: 0, text: 'Linh ơi, tháng sau có đoàn khách Úc, cần một người chụp ảnh hai ngày. Rảnh không?' },
  { by: 1, text: 'Rảnh! Đi đâu vậy?' },
  { by: 0, text: 'Huế với đầm Lập An.' },
  { by: 1, text: 'Chỗ đó mình chưa đi bao giờ. Có gì hay không?' },
  { by: 0, text: REVIEW, reactions: 'LOVE 1' },
  { by: 1, text: 'Trời ơi kể hay quá, đi liền!', answers: 1 },
  { by: 0, media: 'bay-dusk bay-mist' },
  { by: 1, text: '😍😍😍' },
  { by: 0, text: 'Liên hệ chủ thuyền: 0914 555 018 hoặc thuyen.lapan@example.com nha. #lapan #hue' },
  { by: 1, text: 'Mình lưu rồi. Lịch tàu về có chưa?' },
  { by: 0, link: '/pages/plain' },
  { by: 1, sticker: 9 },
  {
    by: 0,
    text: 'This is from the group leader: "We would love some photos at sunrise, if that is not too early for you."',
    isForward: true,
    locale: 'en',
  },
  { by: 1, text: 'Tell them sunrise is the best time of all.', locale: 'en', answers: 1 },
  { by: 0, text: 'Khách chốt rồi nha! Ngày 12 với 13.' },
  { by: 1, text: 'Yeahhh 🎉', reactions: 'LIKE 1' },
  { by: 1, text: 'Để mình mượn thêm ống kính.' },
  { by: 0, text: 'Mượn @{12} đó, ổng mới mua cái mới.' },
  { by: 1, kind: 'DELETED_MESSAGE' },
  { by: 1, text: 'Nhắn ổng rồi, tối qua lấy.' },
  { by: 0, postId: REUNION },
  { by: 0, text: 'Ảnh lớp bạn hả? Ai cũng trẻ ghê.' },
  { by: 1, text: 'Mười năm rồi đó, mà thầy vẫn nhớ tên từng đứa.' },
  { by: 0, text: 'Mà hôm nay ghé &{Phố cổ Hội An} thấy treo đèn mới, đẹp lắm.' },
  { by: 0, media: 'street-lanterns street-lanterns-2 street-lanterns-3' },
  { by: 1, text: 'Để cuối tuần mình ra chụp.', reactions: 'HAHA 1' },
  { by: 0, media: 'clip-1' },
  { by: 1, text: 'Nghe tiếng sóng là muốn xách máy đi rồi.' },
  { by: 0, text: 'Sáng mai cà phê không, mình đưa hợp đồng luôn?' },
  { by: 1, text: '8 giờ, chỗ cũ nha.' },
  { by: 0, text: 'Ok bạn hiền.' },
  { by: 1, text: 'Nhớ mang theo bản đồ nữa nhé.' },
  { by: 0, text: 'Mang rồi, có khoanh sẵn mấy chỗ ngắm bình minh ☀️' },
];
