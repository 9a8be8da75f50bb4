/**
 * Holds the texts for the sample comments under posts: one scripted conversation with replies, and
 * two flat lists from which small talk and the authors' answers are picked. The seeding code walks
 * the conversation in order and derives each time from the position, so moving a line moves it in
 * time. The flat lists are picked from by number, and the length of the small talk also enters the
 * draw, so adding or removing a text there changes which posts get which words.
 */
type Line = {
  /**
   * The id of the account that speaks. It is stored as the comment's userId as it stands.
   */
  by: number;
  /**
   * May be empty when a sticker says it all. A mention is written '@{id}', and the name is filled
   * in when the comment is seeded, so a renamed account needs no change here.
   */
  text: string;
  /** The number of a sticker. */
  sticker?: number;
  /** As an album takes it. */
  media?: string;
  /**
   * The type allows replies to replies, but the seeding reads one level: a reply's own replies
   * would be passed over. More than nine under one comment would reach the time of the next
   * comment.
   */
  replies?: Line[];
};

/** Under the main user's reunion post: the oldest first. */
export const REUNION_TALK: Line[] = [
  { by: 4, text: 'Người hói đi là ai thì khỏi nói nha 😂' },
  { by: 2, text: '@{1} ơi gửi mình tấm chụp ở bờ biển với, tấm này mình nhắm mắt rồi.' },
  { by: 9, text: '', sticker: 7 },
  { by: 12, text: 'Tấm này chụp năm lớp 12, tìm thấy trong ngăn kéo của mẹ.', media: 'beach-day' },
  {
    by: 6,
    text: 'Năm sau họp ở đâu đây? Mình đề nghị Hội An.',
    replies: [
      { by: 7, text: 'Hội An một phiếu!' },
      { by: 11, text: 'Đà Lạt đi, trời mát, không ai đổ mồ hôi khi chụp hình.' },
      { by: 1, text: 'Miễn có biển là mình đi.' },
      { by: 6, text: 'Đà Lạt không có biển đâu @{1} 😅' },
      { by: 14, text: '', sticker: 4 },
      { by: 8, text: 'Phú Quốc thì sao? Có biển, có chợ đêm, có cớ để nghỉ phép.', media: 'beach-dusk-2' },
      { by: 2, text: 'Để mình lên lịch trình cho cả lớp, ai bận tháng tư thì nói sớm nhé.' },
      { by: 1, text: 'Chốt Phú Quốc! Ai không trả lời là đồng ý.' },
    ],
  },
  { by: 15, text: 'Cảm ơn bạn lớp trưởng đã nhắc từng người một. Không có bạn chắc còn mười năm nữa.' },
  { by: 120, text: 'Nhìn mà nhớ lớp mình. Tối nay phải nhắn cho tụi nó mới được.' },
  { by: 10, text: 'Món cua là ngon nhất, còn bài hát của tổ 3 thì… cũng đã cố gắng.' },
  { by: 16, text: '', sticker: 1 },
  {
    by: 5,
    text: 'Thầy chủ nhiệm vừa gọi, thầy bảo xem ảnh mà đếm đủ sĩ số mới chịu đi ngủ ❤️',
    replies: [{ by: 1, text: 'Đọc xong muốn khóc…' }],
  },
  { by: 122, text: 'I do not know any of you, and I am smiling at my phone like an idiot.' },
  { by: 18, text: 'Ảnh đẹp quá, cho mình xin bản gốc nha.' },
  { by: 13, text: 'Về tới Sài Gòn rồi cả nhà. Nhớ mọi người từ trên tàu.', media: 'skyline-dusk' },
];

/** What people say under any post. */
export const SMALL_TALK = [
  'Đẹp quá trời luôn!',
  'Lưu lại, tháng sau mình đi.',
  'Cho mình hỏi đi mùa nào đẹp nhất vậy bạn?',
  'Đọc xong muốn xách ba lô lên liền 🎒',
  'Mình cũng từng ở đây, nhớ ghê.',
  'Great tip, thank you!',
  'Ảnh chụp bằng gì mà đẹp vậy ạ?',
  'Chỗ này chiều tối có đông không bạn?',
  'Cảm ơn bạn đã chia sẻ thật lòng.',
  'Saving this for April.',
  'Đi một mình có ổn không bạn?',
  'Nhìn mà đói bụng 🤤',
  'Quê mình đó, mời mọi người ghé chơi!',
  'Ước gì được ở đó ngay bây giờ.',
  'Mình đi hôm trước, y như bạn kể luôn.',
  'How long did you stay?',
  'Tag đứa bạn hay hẹn mà không đi 😏',
  'Viết hay quá, viết nữa đi bạn ơi.',
  'Có chỗ gửi xe gần đó không ạ?',
  'Cái kết bất ngờ ghê 😂',
  'This is why I love Vietnam.',
  'Đi với con nhỏ được không bạn?',
];

/** What the writers answer. */
export const ANSWERS = [
  'Cảm ơn bạn nhiều nha!',
  'Được hết bạn ơi, cứ đi thôi.',
  'Sáng sớm là đẹp nhất đó bạn.',
  'Thank you! Have a good trip.',
  'Mình chụp bằng điện thoại thôi à 😄',
  'Bạn nhắn mình, mình chỉ kỹ hơn cho.',
];
