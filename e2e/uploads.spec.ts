import type { Page } from '@playwright/test';

import { PEOPLE } from '../services/accounts/samples';
import type { World } from '../services/world';
import { button, field, tab } from './person';
import { dev, expect, openScreen, openSignedIn, test } from './test';

type Controls = { dev: { store: { dispatch(action: object): void } } };
type Picked = { uri: string; resourceType: string; width: number; height: number };

const UPLOAD = 'POST /media-contents/upload';
const banner = (page: Page) => page.getByRole('alert').last();
const retry = (page: Page) => button(page, 'Retry');
const creation = (page: Page) =>
  dev(page).state(({ post }) => [post.createPostLoading, post.progressPostUser]);

/** Sends a new post as the composer does, which offers to send the same again. */
const post = (page: Page, content: string, medias: Picked[]) =>
  page.evaluate(
    (payload) => {
      const { store } = (globalThis as unknown as Controls).dev;
      const onRetry = () =>
        store.dispatch({ type: 'Post/createPostRequest', payload: { ...payload, onRetry } });
      onRetry();
    },
    { content, medias, postType: 'EXPERIENCE', accessType: 'PUBLIC', showOnMode: 'ALL' },
  );
const findPosts = (world: World, text: string) => world.posts.where(({ rawContent }) => rawContent === text);

/** Pictures of the sample library, each in a width of its own, by which the service's files can be told. */
const pick = (world: World, widths: number[]): Picked[] => {
  const pictures = world.samples.filter(({ group }) => group === 'places');
  return widths.map((width, index) => ({
    uri: `${world.address}/media-store/${pictures[index % pictures.length]!.file}`,
    resourceType: 'IMAGE',
    width,
    height: 300,
  }));
};

const listenToUploads = (page: Page) => {
  const statuses: number[] = [];
  page.on('response', (response) => {
    if (response.url().includes('/media-contents/upload')) statuses.push(response.status());
  });
  return statuses;
};

test.beforeEach(async ({ page, services: { world } }) => {
  await openSignedIn(page, world);
  await expect(tab(page, 'Community')).toBeVisible();
});

test('nine pictures and a film go out in one request, in their order, and leave nothing behind', async ({
  page,
  services: { world },
}) => {
  await page.evaluate(() => {
    const made = new Set<string>();
    const [make, end] = [URL.createObjectURL, URL.revokeObjectURL];
    URL.createObjectURL = (file) => {
      const address = make(file);
      made.add(address);
      return address;
    };
    URL.revokeObjectURL = (address) => {
      made.delete(address);
      end(address);
    };
    Object.assign(globalThis, { made });
  });
  const line = await page.context().newCDPSession(page);
  await line.send('Network.emulateNetworkConditions', {
    offline: false,
    latency: 50,
    downloadThroughput: -1,
    uploadThroughput: 200_000,
  });
  const uploads = listenToUploads(page);
  const widths = [400, 410, 420, 430, 440, 450, 460, 470, 480];
  const medias = pick(world, widths);
  const film = world.samples.find(({ file }) => file.endsWith('.mp4'))!;
  const uri = `${world.address}/media-store/${film.file}`;
  medias.splice(4, 0, { uri, resourceType: 'VIDEO', width: film.width, height: film.height });

  await tab(page, 'Community').tap();
  await post(page, 'Chín ảnh, một phim', medias);
  // Two tenths are there before the first byte.
  const progress = page.getByRole('progressbar', { name: 'Loading' });
  await expect
    .poll(async () => Number(await progress.getAttribute('aria-valuenow')), { intervals: [50] })
    .toBeGreaterThan(20);
  // Another one would take the place where this one is kept.
  await button(page, 'Picture').tap();
  await expect(banner(page)).toContainText('Post Creating');
  await expect(banner(page)).toHaveText('Post uploaded successfully');
  expect(await creation(page)).toEqual([false, 0]);

  expect(uploads).toEqual([200]);
  const [{ mediaIds }] = findPosts(world, 'Chín ảnh, một phim');
  const stored = mediaIds.map((id) => world.media.need(id));
  expect(stored.map(({ type, width }) => (type === 'VIDEO' ? type : width))).toEqual([
    ...widths.slice(0, 4),
    'VIDEO',
    ...widths.slice(4),
  ]);
  expect(await page.evaluate(() => (globalThis as unknown as { made: Set<string> }).made.size)).toBe(0);
});

test('a failed upload can be tried again until it works, and makes one post', async ({
  page,
  services: { world },
}) => {
  const uploads = listenToUploads(page);
  const failures = [
    async () => world.obstruct(UPLOAD, { refuse: 'INTERNAL_SERVER_ERROR', status: 500 }),
    () =>
      page.route(
        '**/media-contents/upload*',
        (route) => route.fulfill({ status: 413, contentType: 'text/html', body: '<h1>Too large</h1>' }),
        { times: 1 },
      ),
  ];
  for (const [round, fail] of failures.entries()) {
    await fail();
    if (round) await retry(page).tap();
    else await post(page, 'Mưa ở Huế', pick(world, [400, 500]));
    await expect.poll(() => uploads.length).toBe(round + 1);
    await expect(retry(page)).toBeVisible();
    expect(await creation(page)).toEqual([false, 0]);
    expect(findPosts(world, 'Mưa ở Huế')).toEqual([]);
  }

  // An expired token is no failure: it is renewed, and the files go out once more.
  world.expireTokens();
  await retry(page).tap();
  await expect(banner(page)).toHaveText('Post uploaded successfully');
  expect(uploads).toEqual([500, 413, 401, 200]);
  expect(findPosts(world, 'Mưa ở Huế')).toHaveLength(1);
});

test('when the session ends during an upload the user reads why', async ({ page, services: { world } }) => {
  world.expireTokens();
  world.obstruct('POST /auth/refresh', { refuse: 'EXPIRED_REFRESH_TOKEN' });
  // The message goes by itself.
  const isTold = expect(banner(page)).toContainText('Your session has expired');
  await post(page, 'Mưa ở Huế', pick(world, [400]));
  await isTold;
  expect(await dev(page).state(({ profile }) => profile.token)).toBe('');
  expect(await creation(page)).toEqual([false, 0]);
});

test('whoever logs out is told first which post and messages would be lost', async ({
  page,
  services: { world },
}) => {
  let goOn = () => {};
  const isHeld = new Promise<void>((resolve) => (goOn = resolve));
  await page.route('**/media-contents/upload*', async (route) => {
    await isHeld;
    await route.continue();
  });
  const warning = page.getByText('Your post is still being uploaded');
  const question = page.getByText('Are you sure you want to logout?');
  await post(page, 'Mưa ở Huế', pick(world, [400]));
  await openScreen(page, 'PROFILE_MENU');
  await button(page, 'Logout').tap();
  await expect(warning).toBeVisible();

  goOn();
  await expect(warning).toBeHidden();
  await expect(question).toBeVisible();
  expect(findPosts(world, 'Mưa ở Huế')).toHaveLength(1);
  await button(page, 'Cancel').tap();

  await openScreen(page, 'MESSAGE_DETAIL', { conversationCode: `pair-${PEOPLE.main}-${PEOPLE.partner}` });
  await field(page).fill('Tới nơi rồi');
  await page.context().setOffline(true);
  await button(page, 'Send').tap();
  await expect(page.getByTestId('messages').getByText('Tới nơi rồi')).toBeVisible();
  await openScreen(page, 'PROFILE_MENU');
  await button(page, 'Logout').tap();
  await expect(page.getByText('Some of your messages have not been sent yet')).toBeVisible();
});
