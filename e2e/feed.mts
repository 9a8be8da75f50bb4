import type { CDPSession, Page } from '@playwright/test';

import { PEOPLE } from '../services/accounts/samples.ts';
import type { startServices } from '../services/server.ts';
import type { World } from '../services/world.ts';
import { timePress } from './smoothness.mts';

type Services = Awaited<ReturnType<typeof startServices>>;

const POSTS = 500;
/** About a hundred posts. */
const DISTANCE = 60_000;
const POINTS_A_FRAME = 100;
/** How long the services take for a reaction. */
const ANSWER_TIME = 1000;

/** Repeats the posts of the samples, so that everybody finds 500 in the first feed. */
const fillFeed = (world: World) => {
  const samples = world.posts.where(
    (post) => post.isPublicCommunity && post.postType === 'EXPERIENCE' && post.accessType === 'PUBLIC',
  );
  const oldest = Math.min(...samples.map(({ createdAt }) => Date.parse(createdAt)));
  for (let number = 0; number < POSTS; number++) {
    const createdAt = new Date(oldest - number * 60_000).toISOString();
    const sample = samples[number % samples.length]!;
    world.posts.add({ ...sample, id: undefined, createdAt, reactions: new Map(sample.reactions) });
  }
};

/** What the page has cost until now: milliseconds of its main thread, and memory that is still in use. */
const readCosts = async (tools: CDPSession) => {
  await tools.send('HeapProfiler.collectGarbage');
  const { metrics } = await tools.send('Performance.getMetrics');
  const read = (metric: string) => metrics.find(({ name }) => name === metric)!.value;
  return { work: read('TaskDuration') * 1000, megabytes: Math.round(read('JSHeapUsedSize') / 1e6) };
};

/** Milliseconds that the main thread works while a list moves past. */
const scroll = async (page: Page, tools: CDPSession, list: string) => {
  const view = page.getByTestId(list).first();
  await view.evaluate((element) => (element.scrollTop = 0));
  await page.waitForTimeout(1000);
  const before = await readCosts(tools);
  await view.evaluate(
    async (element, [distance, step]) => {
      while (element.scrollTop < distance!) {
        element.scrollTop += step!;
        await new Promise(requestAnimationFrame);
      }
    },
    [DISTANCE, POINTS_A_FRAME],
  );
  return (await readCosts(tools)).work - before.work;
};

/** Reads on to the end of the feed, and tells the memory in use on the way. */
const loadAll = async (page: Page, tools: CDPSession) => {
  const memory: number[] = [];
  const feed = page.getByTestId('feed').first();
  const count = () =>
    page.evaluate(() => (window as any).dev.store.getState().community.experiencePostList.length as number);
  for (const goal of [100, 300, POSTS]) {
    while ((await count()) < goal) await feed.evaluate((view) => (view.scrollTop = view.scrollHeight));
    memory.push((await readCosts(tools)).megabytes);
  }
  return memory;
};

/** Reads through a feed of 500 posts, and through the same posts with hardly anything in their rows. */
export const measureFeed = async (page: Page, { world, address }: Services) => {
  fillFeed(world);
  await page.goto(address);
  await page.waitForFunction('window.dev?.store');
  world.accounts.need(PEOPLE.newcomer).settings = { language: 'en' };
  const { accessToken: token, ...session } = world.signIn(PEOPLE.newcomer);
  await page.evaluate(
    (login) => {
      const { store } = (window as any).dev;
      store.dispatch({ type: 'startup/setShowOnboarding', payload: false });
      store.dispatch({ type: 'Profile/login', payload: login });
    },
    { token, ...session },
  );
  await page.getByRole('tab', { name: 'Community' }).click();

  world.obstruct('reactionSocial', { delay: ANSWER_TIME });
  const reaction = await timePress(page, 'Like', '[aria-label=Like][aria-pressed=true]');

  const tools = await page.context().newCDPSession(page);
  await tools.send('Performance.enable');
  const memory = await loadAll(page, tools);
  const posts = await scroll(page, tools, 'feed');
  await page.goto(`${address}/kit`);
  await page.getByRole('tab', { name: 'Plain posts' }).click();
  const plainPosts = await scroll(page, tools, 'plain-posts');
  return { reaction, memory, share: posts / plainPosts };
};
