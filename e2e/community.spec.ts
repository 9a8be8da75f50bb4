import type { Locator, Page, Route } from '@playwright/test';

import { PEOPLE } from '../services/accounts/samples';
import type { PostRow } from '../services/posts/data';
import type { World } from '../services/world';
import { drag, finger, getCenter } from './finger';
import { asPerson, button, seen, tab } from './person';
import { dev, expect, openAsGuest, openSignedIn, test, writePost } from './test';

/** The card of the post with this text. */
const card = (page: Page, text: string) =>
  page
    .locator('div', { hasText: text })
    .filter({ has: button(page, 'Comment') })
    .last();
/** For what stands on a card that may still slide in: a plain tap would scroll to and fro until it holds still. */
const pressAtRest = (control: Locator) => asPerson(control.page()).press(control);
/** Fills up with the ids of the posts that each answer to the feed brings. */
const listenToFeed = (page: Page) => {
  const pages: number[][] = [];
  page.on('response', async (response) => {
    if (!response.request().postData()?.includes('getPostCommunity')) return;
    const { data } = await response.json();
    if (data) pages.push(data.getPostCommunity.data.map(({ id }: PostRow) => id));
  });
  return pages;
};

const open = async (page: Page) => {
  await openAsGuest(page);
  await tab(page, 'Community').tap();
};
const openAsMember = async (page: Page, world: World) => {
  await openSignedIn(page, world);
  await tab(page, 'Community').tap();
};

/** Moves the list under the finger, a way down with a positive distance. */
const pull = async (page: Page, distance: number) => {
  const from = { x: 195, y: distance > 0 ? 250 : 700 };
  await drag(page, from, { x: from.x, y: from.y + distance });
};

test('a guest reads through the feed; the bars make room, and a pull brings what is new', async ({
  page,
  services: { world },
}) => {
  // A finger takes its time for three pages.
  test.slow();
  const pages = listenToFeed(page);
  await open(page);
  const bar = tab(page, 'Profile');
  await expect(tab(page, 'Follow')).toBeHidden();
  await expect(async () => {
    await pull(page, -500);
    expect(pages.length).toBeGreaterThanOrEqual(3);
  }).toPass({ intervals: [100] });
  const ids = pages.flat();
  expect(new Set(ids).size).toBe(ids.length);
  await expect(bar).not.toBeInViewport();
  await pull(page, 60);
  await expect(bar).toBeInViewport();

  writePost(world, 'Vừa tới Huế, trời đổ mưa');
  await tab(page, 'Community').tap();
  await expect(tab(page, 'Reviews')).toBeInViewport();
  await expect(async () => {
    await pull(page, 300);
    await expect(page.getByText('Vừa tới Huế, trời đổ mưa')).toBeInViewport({ timeout: 500 });
  }).toPass({ intervals: [100] });

  await button(card(page, 'Vừa tới Huế'), 'Like').tap();
  await expect(page.getByText('Sign in to explore this feature!')).toBeVisible();
});

test('a feed that does not load says so and loads when asked again', async ({
  page,
  services: { world },
}) => {
  const pages = listenToFeed(page);
  world.obstruct('getPostCommunity', { refuse: 'INTERNAL_SERVER_ERROR' });
  await open(page);
  await expect(page.getByText('Loading failed')).toBeVisible();
  await button(page, 'Retry').tap();
  await expect(seen(page, 'button', 'Comment').first()).toBeVisible();

  world.obstruct('getPostCommunity', { refuse: 'INTERNAL_SERVER_ERROR' });
  await expect(async () => {
    await pull(page, -500);
    await expect(button(page, 'Retry')).toBeVisible({ timeout: 300 });
  }).toPass({ intervals: [100] });
  const { length } = pages;
  await button(page, 'Retry').tap();
  await expect.poll(() => pages.length).toBeGreaterThan(length);
  await expect(button(page, 'Retry')).toBeHidden();
});

test('a feed of short posts begins with fewer of them when it is pulled', async ({
  page,
  services: { world },
}) => {
  for (let number = 6; number > 0; number--) writePost(world, `Tin ngắn ${number}`);
  const pages = listenToFeed(page);
  await open(page);
  const third = page.getByText('Tin ngắn 3');
  await expect(third).toBeInViewport();
  const { length } = pages;
  await expect(async () => {
    await pull(page, 300);
    expect(pages.length).toBeGreaterThan(length);
  }).toPass({ intervals: [300] });
  await expect(third).toBeInViewport();
});

test('what is pressed or read stays where it is', async ({ page, services: { world } }) => {
  for (let number = 14; number > 0; number--) writePost(world, `Tin ngắn ${number}.`);
  await openAsMember(page, world);
  const topOf = async (text: string) => Math.round((await page.getByText(text).boundingBox())?.y ?? NaN);
  const like = button(card(page, 'Tin ngắn 2.'), 'Like');
  const { y } = (await like.boundingBox())!;
  await pressAtRest(like);
  await expect(button(card(page, 'Tin ngắn 2.'), '1 like')).toBeVisible();
  expect(Math.abs((await like.boundingBox())!.y - y)).toBeLessThan(2);

  const feed = page.getByTestId('feed').first();
  const read = async () => {
    // Right after a start the feed is not that long yet.
    await expect(async () => {
      await feed.evaluate((view) => (view.scrollTop = 900));
      await expect(page.getByText('Tin ngắn 7.')).toBeInViewport({ timeout: 1000 });
    }).toPass();
    return topOf('Tin ngắn 7.');
  };
  const before = await read();
  await dev(page).dispatch('Post/setProgressPostUser', { progress: 0.4 });
  await expect(page.getByRole('progressbar')).toBeAttached();
  expect(await topOf('Tin ngắn 7.')).toBe(before);

  // The next start shows the stored posts until the first, shorter page comes.
  await expect.poll(() => dev(page).stored('persist:communityPersist')).toContain('experiencePostList');
  const held: Route[] = [];
  await page.route('**/graphql', (route) =>
    route.request().postData()?.includes('getPostCommunity') ? void held.push(route) : route.continue(),
  );
  await page.reload();
  await tab(page, 'Community').tap();
  const start = await read();
  await expect.poll(() => held.length).toBe(1);
  await held[0]!.continue();
  const countPosts = () => dev(page).state(({ community }) => community.experiencePostList.length);
  await expect.poll(countPosts).toBe(2);
  expect(await topOf('Tin ngắn 7.')).toBe(start);
  // The second page follows, because the reader is near the end.
  await expect.poll(() => held.length).toBe(2);
  await held[1]!.continue();
  // Reading on has sent the bar away.
  await pull(page, 60);
  await tab(page, 'Community').tap();
  await expect(page.getByText('Tin ngắn 1.')).toBeInViewport();
});

test('one video plays at a time, without sound until it is turned on; another tab stops it', async ({
  page,
  services: { world },
}) => {
  for (const clip of ['clip-2.mp4', 'clip-1.mp4'])
    writePost(world, clip, { mediaIds: [world.media.find(({ file }) => file === clip)!.id] });
  const playing = () =>
    page.evaluate(() =>
      [...document.querySelectorAll('video')]
        .filter(({ paused }) => !paused)
        .map(({ src, muted }) => `${src.split('/').pop()}${muted ? '' : ' with sound'}`),
    );
  await open(page);
  await expect.poll(playing).toEqual(['clip-1.mp4']);
  await pressAtRest(page.getByRole('button', { name: 'Turn sound on' }).first());
  await expect.poll(playing).toEqual(['clip-1.mp4 with sound']);

  await expect(async () => {
    await pull(page, -400);
    await expect.poll(playing, { timeout: 1000 }).toEqual(['clip-2.mp4 with sound']);
  }).toPass({ intervals: [100] });
  await pull(page, 60);
  await tab(page, 'Home').tap();
  await expect.poll(playing).toEqual([]);
  await tab(page, 'Community').tap();
  await expect.poll(playing).toEqual(['clip-2.mp4 with sound']);
});

test('a tap reacts, a held finger slides to another face; what is refused is taken back', async ({
  page,
  services: { world },
}) => {
  const { reactions } = writePost(world, 'Vừa tới Huế, trời đổ mưa', { reactions: new Map([[5, 'LOVE']]) });
  await openAsMember(page, world);
  await expect(tab(page, 'Follow')).toBeVisible();
  const post = card(page, 'Vừa tới Huế');
  const counter = (count: number) => post.getByRole('button', { name: `${count} Like` });

  await pressAtRest(button(post, 'Like'));
  await expect(counter(2)).toBeVisible();
  await expect.poll(() => reactions.get(PEOPLE.main)).toBe('LIKE');

  const start = await getCenter(button(post, 'Like'));
  const { press, slide, lift } = await finger(page);
  await press(start);
  // The bar opens over the feed, and grows into its place first.
  await expect(button(page, 'Close')).toBeVisible();
  const wow = button(page, 'Wow');
  await expect.poll(async () => (await wow.boundingBox())?.width).toBeGreaterThan(43);
  const face = (await wow.boundingBox())!;
  await slide(start, { x: face.x + face.width / 2, y: face.y });
  await lift();
  await expect(button(post, 'Wow')).toBeVisible();
  await expect(counter(2)).toBeVisible();
  await expect.poll(() => reactions.get(PEOPLE.main)).toBe('WOW');

  await page.reload();
  await tab(page, 'Community').tap();
  world.obstruct('reactionSocial', { refuse: 'OBJECT_NOT_FOUND', delay: 300 });
  await button(post, 'Wow').tap();
  await expect(counter(1)).toBeVisible();
  await expect(page.getByRole('alert')).toBeVisible();
  await expect(counter(2)).toBeVisible();
  expect(reactions.get(PEOPLE.main)).toBe('WOW');
});

test('the feed of followed people fills once somebody has accepted, and forgets who is blocked', async ({
  page,
  services: { world },
}) => {
  for (const { id } of world.follows.where(({ userId }) => userId === PEOPLE.main)) world.follows.delete(id);
  writePost(world, 'Bài của Minh');
  await openAsMember(page, world);
  await tab(page, 'Follow').tap();
  await expect(page.getByText('No data')).toBeVisible();
  const pair = { userId: PEOPLE.main, followingId: PEOPLE.partner };
  world.follows.add({ ...pair, followStatus: 'ACCEPTED', createdAt: new Date().toISOString() });
  await tab(page, 'Home').tap();
  await tab(page, 'Community').tap();
  // The first feed has it too.
  await expect(page.getByText('Bài của Minh').last()).toBeInViewport();

  await dev(page).dispatch('Block/blockUserRequest', { targetUserId: PEOPLE.partner });
  await expect(page.getByText('Bài của Minh')).toHaveCount(0);
});

test('the menu of a post: own ones are hidden and deleted, others saved and reported', async ({
  page,
  services: { world },
}) => {
  const own = writePost(world, 'Bài của mình', { creatorId: PEOPLE.main });
  const other = writePost(world, 'Bài của Minh');
  await openAsMember(page, world);

  const post = card(page, 'Bài của Minh');
  await pressAtRest(button(post, 'Save'));
  await expect
    .poll(() => world.bookmarks.find(({ postId }) => postId === other.id)?.userId)
    .toBe(PEOPLE.main);
  await button(post, 'Menu').tap();
  await button(page, 'Report post').tap();
  await page.getByRole('radio', { name: 'The post is spam' }).tap();
  await button(page, 'Report').tap();
  await expect.poll(() => world.reports.where(({ userId }) => userId === PEOPLE.main).length).toBe(1);

  const mine = card(page, 'Bài của mình');
  await button(mine, 'Menu').tap();
  await button(page, 'Hide this post on profile').tap();
  await button(page, 'Agree').tap();
  await expect.poll(() => world.posts.need(own.id).showOnProfile).toBe(false);
  await button(mine, 'Menu').tap();
  await button(page, 'Delete').tap();
  await expect(page.getByText(/delete this post/)).toBeVisible();
  await button(page, 'Delete').tap();
  await expect(page.getByText('Bài của mình')).toBeHidden();
  expect(world.posts.get(own.id)).toBeUndefined();
});

test('a guest who has read on and signs in reads on there, and finds the bars on the way up', async ({
  page,
  services: { world },
}) => {
  for (let number = 40; number > 0; number -= 1)
    writePost(world, `Bài ${number}`, { createdAt: new Date(Date.now() - number * 60_000).toISOString() });
  await open(page);
  const bar = tab(page, 'Profile');
  const post = page.getByText('Bài 25', { exact: true });
  await expect(async () => {
    await pull(page, -500);
    await expect(post).toBeInViewport({ timeout: 500 });
  }).toPass({ intervals: [100] });
  await expect(bar).not.toBeInViewport();
  const answer = page.waitForResponse(
    (response) => !!response.request().postData()?.includes('getPostCommunity'),
  );
  world.accounts.need(PEOPLE.main).settings = { language: 'en' };
  await dev(page).signIn(world.signIn(PEOPLE.main));
  await answer;
  await expect(post).toBeInViewport();
  await pull(page, 60);
  await expect(bar).toBeInViewport();
});

test.describe('on a narrow phone', () => {
  test.use({ locale: 'vi-VN', viewport: { width: 360, height: 780 } });

  test('the buttons of a liked post are read whole', async ({ page, services: { world } }) => {
    writePost(world, 'Vừa tới Huế', { reactions: new Map([[PEOPLE.main, 'WORRY']]) });
    await openSignedIn(page, world, PEOPLE.main, 'vi');
    await tab(page, 'Cộng đồng').tap();
    for (const name of ['Lo lắng', 'Bình luận', 'Chia sẻ']) {
      const label = page.getByText(name, { exact: true }).first();
      await expect.poll(() => label.evaluate((view) => view.scrollWidth - view.clientWidth)).toBe(0);
    }
  });
});
