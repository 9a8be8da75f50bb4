/*
 * Writes three runs of 22 older reviews: the main user on drink places in Đà Nẵng, then other
 * writers on one store and on one transport. The inner tell does the shared work, and its callers
 * supply the texts, the subject's ids and the author. The runs share one falling age, so their
 * order decides their dates.
 */
import { PEOPLE } from '../../accounts/samples.ts';
import { pick } from '../../chance.ts';
import { DAY } from '../../days.ts';
import { placeIds } from '../../places/data.ts';
import { WRITERS } from '../../users/samples.ts';
import type { World } from '../../world.ts';
import type { startWriting } from './draft.ts';

/** More than two pages of each. */
const COUNT = 22;

const OF_PLACES = [
  'Ngồi từ chín giờ tới trưa, không ai giục. Sẽ quay lại với một cuốn sách.',
  'Nước vừa miệng, nhạc hơi to. Bàn cạnh cửa sổ là đẹp nhất.',
  'Chủ quán nhớ mình gọi gì từ lần trước. Cộng thêm mười điểm.',
  'Giá mềm, chỗ gửi xe chật. Nên đi bộ tới.',
  'Good coffee, better breeze.',
  'Hẹn bạn ở đây ba lần thì trễ ba lần, vì đường vào hơi khó tìm.',
];
const OF_STORES = [
  'Được nếm thử trước khi mua, gói kỹ để lên máy bay.',
  'Hỏi giá trước nhé. Trả giá được một chút thôi.',
  'Friendly owner, honest prices, cash only.',
  'Đổi hàng không cần hỏi lý do. Hiếm quán nào vậy.',
  'Cuối tuần đông, nên ghé buổi sáng.',
];
const OF_TRANSPORTS = [
  'Đúng giờ tới từng phút. Tài xế chạy êm, không bóp còi.',
  'Có nước, có chăn, có chỗ sạc. Ngủ một giấc là tới.',
  'Left ten minutes late, arrived ten minutes early.',
  'Đặt qua điện thoại, lên xe mới trả tiền.',
  'Ghế hơi chật với người cao, còn lại đều ổn.',
];

/** What the main user thinks of places, and what others think of a store and a way to travel. */
export function writeMoreReviews(world: World, write: ReturnType<typeof startWriting>) {
  // All at different times, by which lists page.
  let age = 400;
  // age lives outside and drops by 3 days before each post: the first run covers 397 to 334 days
  // ago, the second 331 to 268, the third 265 to 202. No two posts share a time.
  const tell = (
    texts: string[],
    subject: (index: number) => object,
    creatorOf: (index: number) => number,
  ) => {
    // Points stay within 70 to 100: index 4 gives 98, and index 5 wraps to 74. A reactionCount of
    // 0 stays 0, because the writer falls back with ??.
    for (let index = 0; index < COUNT; index += 1)
      write({
        creatorId: creatorOf(index),
        createdAt: new Date(world.start - (age -= 3) * DAY).toISOString(),
        postType: 'REVIEW',
        text: pick(texts, index),
        point: 70 + ((index * 7) % 31),
        reactionCount: index % 9,
        // The main user's profile has its own story to tell.
        showOnProfile: false,
        ...subject(index),
      });
  };
  const visited = world.places.DRINK.where(({ location }) => location.areaLevel1 === 'Đà Nẵng');
  // regionId is passed along because these drafts have neither `place` nor `at`, from which the
  // writer would find it.
  tell(
    OF_PLACES,
    (index) => ({ ...placeIds(pick(visited, index)), regionId: pick(visited, index).location.regionId }),
    () => PEOPLE.main,
  );
  const writerOf = (index: number) => pick(WRITERS, index * 3);
  // The first store may be undefined, hence the ?. in the subjects below.
  const [store] = world.stores.all();
  const [transport] = world.transports.all();
  tell(OF_STORES, () => ({ storeId: store?.id, regionId: store?.location.regionId }), writerOf);
  tell(OF_TRANSPORTS, () => ({ transportId: transport?.id, regionId: store?.location.regionId }), writerOf);
}
