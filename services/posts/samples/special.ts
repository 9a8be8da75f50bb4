/*
 * Fills the sample world with shares, map posts, restricted posts and shared plans, each handed to
 * the caller's `write`. Times count back from `world.start`, so the posts keep their distance from
 * it whatever the clock says. The reunion post must already be in `world.posts`, because its date
 * sets the dates of its shares. Reviews and plans are looked up in the world too, so only those
 * seeded earlier can be shared here. Within the function, the blocked post comes before the list
 * of shares that needs its id.
 */
import { PEOPLE } from '../../accounts/samples.ts';
import { pick } from '../../chance.ts';
import { WRITERS } from '../../users/samples.ts';
import { describeVisits } from '../../visits/map.ts';
import type { World } from '../../world.ts';
import type { startWriting } from './draft.ts';

const HOUR = 3600_000;

const CAPTIONS = [
  'Nhìn mà nhớ lớp mình quá!',
  'Mười năm, và vẫn còn nhau ❤️',
  'Ai lớp 12A3 trường mình điểm danh nào',
  '',
  'Biển đông vui thế này mới là biển.',
  'This made my day.',
  'Lưu lại làm động lực họp lớp năm sau.',
];

/**
 * The length of this list also limits how many plans are shared: the last six matching ones at
 * most, so the `!` on the lookup by index holds. The first of them is dated 9000 hours back and a
 * sixth 9300, so plans further down the table get older posts.
 */
const PLAN_TEXTS = [
  'Đi lần thứ ba vẫn theo lịch này.',
  'Bạn bè hỏi hoài nên mình chia sẻ luôn.',
  'Không có gì đặc biệt, chỉ là vừa đủ.',
  'Ai đi theo thì kể lại cho mình nghe với!',
  'Đổi chỗ ăn tối tuỳ bụng, còn lại giữ nguyên nhé.',
  'A slow one. Bring a book.',
];

/** Shares, maps, and the posts that few or none may see. */
export function writeSpecialPosts(world: World, write: ReturnType<typeof startWriting>, reunionId: number) {
  const { main, partner } = PEOPLE;
  // A larger number means an older post: `ago(3)` lies three hours before the start of the world.
  const ago = (hours: number) => new Date(world.start - hours * HOUR).toISOString();
  // Spread into a post to keep it out of the community while leaving `showOnProfile` to `write`.
  const onProfile = { isPublicCommunity: false };

  const { createdAt } = world.posts.need(reunionId);
  const age = (world.start - Date.parse(createdAt)) / HOUR;
  // The shares are spread evenly between the reunion post and the start of the world, oldest
  // first. With an age of 54 hours, index 0 falls 52 hours back and index 24 falls 4 hours back,
  // so no share is older than its source. Indexes 0, 8, 16 and 24 take even places in `WRITERS`
  // and the others odd ones, up to place 48, so nobody's place is used twice and the list needs at
  // least 49 entries.
  for (let index = 0; index < 25; index += 1)
    write({
      // Mostly people whom the main user does not follow, or their feed would be full of one post.
      creatorId: index % 8 ? WRITERS[index * 2 + 1]! : WRITERS[index * 2]!,
      createdAt: ago(age * (1 - (index + 1) / 27)),
      postType: 'SHARED',
      sourceId: reunionId,
      text: pick(CAPTIONS, index),
      reactionCount: index % 5,
      ...onProfile,
    });

  // Blocked ten hours after it was written. `canRead` then refuses it to everyone but its creator.
  const blocked = write({
    creatorId: main,
    createdAt: ago(400),
    text: 'Bán vé máy bay giá rẻ, chuyển khoản trước giữ chỗ sau!!!',
    blockedAt: ago(390),
    blockMessage: 'Bài viết này có dấu hiệu quảng cáo sai sự thật.',
    reasonBlockKey: 'POLICY,SCAM',
  });
  const review = world.posts.find(({ postType }) => postType === 'REVIEW');
  // Creator, source and text. The sources differ on purpose in what a reader gets: a review if the
  // world has one, a fixed id not taken from a row, and the blocked post above. They are dated 9,
  // 40 and 71 hours back.
  const shares: [number, number | undefined, string][] = [
    [5, review?.id, 'Lưu lại cho chuyến đi tháng sau.'],
    [7, 99_999, 'Ai còn nhớ bài này không?'],
    [9, blocked.id, 'Cẩn thận với những bài như thế này nha mọi người.'],
  ];
  shares.forEach(([creatorId, sourceId, text], index) =>
    write({ creatorId, sourceId, text, postType: 'SHARED', createdAt: ago(9 + index * 31), ...onProfile }),
  );

  // `as const` keeps `postType` a literal type; as a plain string it would no longer fit a union
  // of post types.
  const map = { postType: 'MY_MAP', media: 'terraces-day-2', ...onProfile } as const;
  // The visits are written into the post as JSON at this moment, so visits added later do not
  // change this map.
  write({
    ...map,
    creatorId: main,
    createdAt: ago(200),
    text: 'Ba quốc gia, hai mươi hai nơi, một đôi giày 👟',
    metadata: JSON.stringify(describeVisits(world, main)),
  });
  write({ ...map, creatorId: partner, createdAt: ago(26), text: 'Bản đồ của mình mới có hai chấm thôi 😅' });

  write({
    creatorId: partner,
    createdAt: ago(3),
    at: 'Đà Nẵng',
    media: 'beach street coffee',
    text: 'Khách hỏi mình một ngày ở Đà Nẵng thì đi đâu. Mình trả lời: sáng &{Bán đảo Sơn Trà}, trưa &{Bánh xèo Bà Dưỡng}, chiều &{Trình Cà Phê}, tối &{Cầu Rồng}. Còn @{1} sẽ trả lời: "Biển, biển, biển và biển."',
  });
  write({
    creatorId: main,
    createdAt: ago(30),
    accessType: 'PRIVATE',
    reactionCount: 0,
    text: 'Ghi chú cho riêng mình: đặt vé trước ngày 15.',
  });
  write({
    creatorId: 6,
    createdAt: ago(12),
    accessType: 'FOLLOW',
    media: 'bay-dusk',
    text: 'Chỉ bạn bè mới thấy: tuần sau mình về Đà Nẵng đó!',
  });
  write({
    creatorId: 4,
    createdAt: ago(50),
    media: 'beach-night',
    text: 'Để trên trang cá nhân thôi.',
    ...onProfile,
  });
  // Neither reaches the main user: one is blocked, the other has blocked them.
  const unseen = { createdAt: ago(105), media: 'skyline-night' };
  write({ ...unseen, creatorId: 57, text: 'Sài Gòn đêm nay gió mát lạ thường.' });
  write({ ...unseen, creatorId: PEOPLE.hostile, text: 'Ngồi một mình trên cầu, nhìn đèn trôi xuống sông.' });
  // Plans that the main user shared long ago.
  world.plans
    .where(
      ({ userId, accessType, status }) => userId === main && accessType === 'PUBLIC' && status !== 'DRAFT',
    )
    .slice(-PLAN_TEXTS.length)
    .forEach((plan, index) =>
      write({
        creatorId: main,
        createdAt: ago(9000 + index * 60),
        postType: 'SHARE_PLAN',
        planId: plan.id,
        text: PLAN_TEXTS[index]!,
        showOnProfile: false,
      }),
    );
  write({
    creatorId: PEOPLE.official,
    createdAt: ago(70),
    media: 'bay-dawn peak-day beach-dusk-2',
    text: 'Mùa này bạn đi đâu? Kể cho cả nhà nghe bằng một tấm ảnh và một câu thôi.\n\nWhere are you this season? One picture and one sentence will do.',
  });
}
