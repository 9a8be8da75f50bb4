/*
 * Fills the accepted goods with sample comments and replies. For each of the goods a run of LINES
 * is chosen, and say turns a line into a comment and, where the line has a reply, into a second
 * row that points to the first. Lines, writers, ages and reactions follow from the goods' id and
 * the line's position, so reordering LINES changes what stands where.
 */
import { PEOPLE } from '../accounts/samples.ts';
import { pick } from '../chance.ts';
import { DOLLAR, DONG, DONG_PER_DOLLAR } from '../general/money.ts';
import type { GoodsRow } from '../goods/data.ts';
import { openAlbum } from '../media/album.ts';
import { WRITERS } from '../users/samples.ts';
import type { World } from '../world.ts';

const HOUR = 3600_000;

type Line = {
  text: string;
  /** What the writer paid, as a part of the price that is known. */
  paid?: number;
  /**
   * The price is worked out in dong first, then converted and rounded to the cent.
   */
  inDollars?: boolean;
  /**
   * Given to the album, from which the first picture is taken.
   */
  media?: string;
  reply?: string;
};

/** The newest first. */
const LINES: Line[] = [
  { text: 'Sáng nay mình mua ở chợ Hàn, người bán vui tính lắm.', paid: 1.1 },
  { text: '', paid: 0.95 },
  { text: 'Đi sớm được rẻ hơn, còn được cho thêm.', paid: 0.9, reply: 'Mấy giờ là sớm vậy bạn?' },
  { text: 'Paid the same as my neighbour, for once!', paid: 1, inDollars: true },
  { text: 'Hàng tươi, chụp cho mọi người xem.', paid: 1, media: 'goods' },
  { text: 'Cuối tuần đông khách, giá lên một chút.', paid: 1.2, reply: 'Ngày thường lại về giá cũ nha.' },
  { text: 'Nhớ hỏi giá trước khi gói lại.' },
  { text: '', media: 'street-lanterns' },
  { text: 'Mua ba thì được bớt.', paid: 0.85 },
  { text: 'Ở sân bay gấp đôi 😅', paid: 2, reply: 'Ở sân bay cái gì cũng gấp đôi.' },
  { text: 'Có người nói thách, cứ cười rồi đi tiếp.' },
  { text: 'Giá đúng như bạn ghi, cảm ơn bạn!', paid: 1 },
];
/** What the main user says under the goods of others. */
const OWN_LINE = 2;

/**
 * Scales the known price and rounds it to steps of 500 dong: 0.85 of 33000 is 28050, which becomes
 * 28000. Goods without a price count as 50000.
 */
const tellPrice = ({ price }: GoodsRow, { paid, inDollars }: Line) => {
  const dong = paid && Math.round(((price || 50_000) * paid) / 500) * 500;
  // Covers a line without paid and an amount that rounds to 0: the currency is named without a
  // price.
  if (!dong) return { currencyId: DONG };
  return inDollars
    ? { price: Math.round((dong / DONG_PER_DOLLAR) * 100) / 100, currencyId: DOLLAR }
    : { price: dong, currencyId: DONG };
};

/** The first goods of the main user, and of the others, have all of it; the rest a line or two. */
export function seedGoodsTalk(world: World) {
  const takePictures = openAlbum(world);
  const accepted = world.goods.where(({ verifyStatus }) => verifyStatus === 'ACCEPTED');
  // Gives the main user's first goods, then the first of somebody else. Where there are none the
  // entry is undefined, which matches no goods below.
  const talkedAbout = [true, false].map((isOwn) =>
    accepted.find(({ creatorId }) => (creatorId === PEOPLE.main) === isOwn),
  );
  const say = (goods: GoodsRow, index: number, line: Line) => {
    const isForeign = goods.creatorId !== PEOPLE.main;
    const createdAt = (age: number) => new Date(world.start - age * HOUR).toISOString();
    // The index is the place in the chosen run, not in LINES. Short runs have at most two lines,
    // so OWN_LINE is reached only where the full list stands. Reactions go 0, 5, 3 for the first
    // three lines.
    const { id } = world.comments.add({
      goodsId: goods.id,
      userId: isForeign && index === OWN_LINE ? PEOPLE.main : pick(WRITERS, goods.id + index * 3),
      rawContent: line.text,
      createdAt: createdAt(index * 9 + 2),
      mediaId: line.media ? takePictures(line.media)[0] : undefined,
      metadata: JSON.stringify(tellPrice(goods, line)),
      reactions: new Map(WRITERS.slice(0, (index * 5) % 7).map((userId) => [userId, 'LIKE'])),
    });
    if (!line.reply) return;
    world.comments.add({
      goodsId: goods.id,
      commentId: id,
      userId: pick(WRITERS, index * 4 + 1),
      rawContent: line.reply,
      createdAt: createdAt(index * 9 + 1),
      reactions: new Map(),
    });
  };
  for (const goods of accepted) {
    // The start stays at least two places before the end, so a run of two always fits. Goods 14
    // get the lines at 4 and 5; goods 15 get none, as 15 % 3 is 0.
    const first = goods.id % (LINES.length - 2);
    const lines = talkedAbout.includes(goods) ? LINES : LINES.slice(first, first + (goods.id % 3));
    lines.forEach((line, index) => say(goods, index, line));
  }
}
