import type { Story } from './story.ts';

/** What the main user wrote: the newest month first, and in each the newest post first. */
export const TRIPS: { province: string; stories: Story[] }[] = [
  {
    province: 'Đà Nẵng',
    stories: [
      {
        text: 'Mười năm sau ngày ra trường, lớp mình lại đủ mặt bên bờ biển cũ. Người béo lên, người hói đi, còn tiếng cười thì y như năm lớp 12. Cảm ơn cả lũ đã về ❤️ Ai còn ảnh thì gửi vào đây nhé!',
        media: 'beach-dusk bay-dusk beach-night lobster crab street-lanterns skyline-night',
        tagged: [2, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13, 14, 15, 16, 17, 18],
      },
      { text: 'Mì Quảng bà Mua, ăn sáng kiểu người Đà Nẵng 🍜 #miquang', media: 'noodle-soup filled-bread' },
      { text: 'Chiều nay Mỹ Khê vắng đến lạ', media: 'beach-day beach-dusk-2 milk-tea' },
      { text: 'Ai đi Bà Nà cuối tuần này không? ☁️', background: 'ocean' },
      {
        text: 'Một vòng Đà Nẵng trong ngày: biển, bánh mì, cà phê, rồi lại biển',
        media: 'beach-dawn filled-bread coffee rice-cake skyline-dusk beach-dusk',
      },
      { text: 'Về nhà là về với tô bún chả cá của mẹ ❤️', media: 'noodle-soup' },
    ],
  },
  {
    province: 'Quảng Ninh',
    stories: [
      { text: 'Hạ Long trong sương, như một bức tranh thủy mặc', media: 'bay-mist bay-dawn', tagged: [4, 5] },
      { text: 'Ngủ một đêm trên vịnh, thức dậy giữa những hòn đảo', media: 'clip-1' },
      { text: 'Chả mực giã tay ăn với xôi trắng, đúng vị Hạ Long', media: 'rice-cake' },
      { text: 'Chèo kayak qua hang Luồn, tay mỏi mà lòng vui 🛶', media: 'bay-day-2' },
      { text: 'Night on the bay. You can almost hear the stars.', media: 'bay-night bay-dusk' },
      {
        text: 'Ba ngày, bảy tấm ảnh, một vịnh biển',
        media: 'bay-dawn bay-day bay-dusk-2 bay-night bay-mist-2 dumplings bay-dawn-2',
      },
    ],
  },
  {
    province: 'Quảng Nam',
    stories: [
      { text: 'Hội An đêm rằm, thả một chiếc đèn và một điều ước 🏮', media: 'street-lanterns' },
      { text: 'Cao lầu chỉ ngon khi ăn ở Hội An, thật đấy!', media: 'noodle-soup dumplings' },
      { text: 'Bánh mì Phượng, xếp hàng 20 phút và xứng đáng từng phút 🥖', media: 'filled-bread' },
      { text: 'Đạp xe ra biển An Bàng lúc 5 giờ sáng', media: 'beach-dawn terraces-dawn', tagged: [2, 6, 7] },
      { text: 'Phố cổ không vội. Mình cũng vậy.', background: 'lantern' },
      { text: 'Một bát chè bắp Cẩm Nam cho buổi chiều nóng', media: 'shaved-ice' },
    ],
  },
  {
    province: 'Kyoto',
    stories: [
      { text: 'Gion về đêm, đèn lồng và tiếng guốc gỗ', media: 'street-lanterns-3 pagoda-night' },
      { text: 'Ramen ở con hẻm nhỏ gần ga Kyoto, 900 yên mà nhớ mãi', media: 'noodle-soup' },
      { text: 'Mùa thu ở Ohara, ruộng bậc thang nhỏ xíu sau làng', media: 'terraces-dusk pagoda-dawn' },
      { text: 'Gyoza, thêm gyoza, và thêm một đĩa nữa', media: 'dumplings sushi' },
      { text: 'First time in Japan. Everything is quiet, even the rain.', media: 'pagoda-mist' },
      { text: 'Hành lý 7 kg cho 6 ngày, mình làm được rồi 🎒' },
    ],
  },
  {
    province: 'Lào Cai',
    stories: [
      { text: 'Sa Pa mùa lúa chín 🌾', media: 'terraces-day terraces-dawn-2', tagged: [8] },
      { text: 'Sáng sớm ở Tả Van, sương còn ngủ trên ruộng', media: 'terraces-mist' },
      { text: 'Thắng cố chợ Bắc Hà, lần đầu thử và… sẽ thử lại 😅', media: 'hot-pot' },
      { text: 'Đỉnh Fansipan 3.143 m. Chân run, mắt cay, vui!', media: 'clip-1 peak-day' },
      { text: 'Cảm ơn cô chủ homestay vì nồi nước lá thuốc của người Dao', background: 'forest' },
      { text: 'Đường lên Y Tý có mây đi cùng', media: 'peak-mist terraces-day-2 peak-dawn' },
    ],
  },
  {
    province: 'Krabi',
    stories: [
      { text: 'Railay beach, chỉ đến được bằng thuyền', media: 'beach-day-2 bay-day' },
      { text: 'Hoàng hôn tím ở Ao Nang', media: 'bay-dusk' },
      {
        text: 'Bốn đảo trong một ngày, chín tấm ảnh trong hàng trăm tấm',
        media: 'bay-day beach-day bay-dawn beach-dusk bay-dusk bay-night milk-tea curry bay-mist',
      },
      { text: 'Cơm chiên dứa và trà sữa Thái, công thức của hạnh phúc', media: 'fruit milk-tea' },
      { text: 'Sóng nhỏ, gió nhẹ, điện thoại tắt', media: 'clip-2' },
      { text: 'Visa xong, vé xong, kem chống nắng xong. Thái Lan ơi! 🇹🇭' },
    ],
  },
  {
    province: 'Đà Nẵng',
    stories: [
      { text: 'Cầu Rồng phun lửa tối thứ bảy 🔥🐉', media: 'skyline-night' },
      { text: 'Bánh xèo bà Dưỡng, ăn đến cái thứ mười thì ngừng đếm', media: 'rice-cake' },
      { text: 'Đèo Hải Vân bằng xe máy, gió và biển một bên', media: 'bay-day-2 beach-day-3', tagged: [2] },
      { text: 'Cà phê muối, thử rồi là ghiền ☕', media: 'coffee' },
      { text: 'Ngũ Hành Sơn, 156 bậc đá và một khoảng trời', media: 'pagoda-day-2' },
      { text: 'Xin chào Tavuro! Mình là Linh, mình thích biển và bánh mì 👋', media: 'beach-dusk-2' },
    ],
  },
];
