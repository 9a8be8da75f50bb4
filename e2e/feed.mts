import type { Page } from '@playwright/test';

import type { World } from '../services/world.ts';

const POSTS = 500;
/** About a hundred posts. */
const DISTANCE = 60_000;
const POINTS_A_FRAME = 100;

/** Repeats the posts of the samples until the first feed has 500. */
export const fillFeed = (world: World) => {
  const samples = world.posts.where(
    (post) => post.isPublicCommunity && post.postType === 'EXPERIENCE' && post.accessType === 'PUBLIC',
  );
  const oldest = Math.min(...samples.map(({ createdAt }) => Date.parse(createdAt)));
  for (let number = samples.length; number < POSTS; number++) {
    const createdAt = new Date(oldest - number * 60_000).toISOString();
    const sample = samples[number % samples.length]!;
    world.posts.add({ ...sample, id: undefined, createdAt, reactions: new Map(sample.reactions) });
  }
};

/** What the page has cost until now: milliseconds of its main thread, and memory that is still in use. */
const readCosts = async (page: Page) => {
  const tools = await page.context().newCDPSession(page);
  await tools.send('HeapProfiler.collectGarbage');
  await tools.send('Performance.enable');
  const { metrics } = await tools.send('Performance.getMetrics');
  await tools.detach();
  const read = (metric: string) => metrics.find(({ name }) => name === metric)!.value;
  return { work: read('TaskDuration') * 1000, megabytes: Math.round(read('JSHeapUsedSize') / 1e6) };
};

/** Milliseconds that the main thread works while a list moves past. */
const scroll = async (page: Page, list: string) => {
  const view = page.getByTestId(list).first();
  await view.evaluate((element) => (element.scrollTop = 0));
  await page.waitForTimeout(1000);
  const before = await readCosts(page);
  await view.evaluate(
    async (element, [distance, step]) => {
      while (element.scrollTop < distance!) {
        element.scrollTop += step!;
        await new Promise(requestAnimationFrame);
      }
    },
    [DISTANCE, POINTS_A_FRAME],
  );
  return (await readCosts(page)).work - before.work;
};

/** Reads on to the end of the feed, and tells the memory in use on the way. */
const loadAll = async (page: Page) => {
  const memory: number[] = [];
  const feed = page.getByTestId('feed').first();
  const count = () =>
    page.evaluate(() => (window as any).dev.store.getState().community.experiencePostList.length as number);
  for (const goal of [100, 300, POSTS]) {
    while ((await count()) < goal) await feed.evaluate((view) => (view.scrollTop = view.scrollHeight));
    memory.push((await readCosts(page)).megabytes);
  }
  return memory;
};

export const measureFeed = async (page: Page, address: string) => {
  await page.goto(`${address}/`);
  await page.getByRole('tab', { name: 'Community' }).click();
  await page.getByTestId('feed').first().waitFor();
  const memory = await loadAll(page);
  const posts = await scroll(page, 'feed');

  await page.goto(`${address}/kit`);
  await page.getByRole('tab', { name: 'Plain posts' }).click();
  const plain = await scroll(page, 'plain-posts');
  return { memory, posts, plain };
};
