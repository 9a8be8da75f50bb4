import type { Browser } from '@playwright/test';

import { PEOPLE } from '../services/accounts/samples.ts';
import { openPhone, type Phone, type Services } from './phone.mts';
import { listScreens } from './screens.ts';

const POSTS = 300;
const MESSAGES = 1000;
const CONVERSATIONS = 400;
const MINUTE = 60_000;
const GROUP = 'group-reunion';

const POINTS_A_FRAME = 100;
const DISTANCE = 12_000;
const TIMES = 2;

/** Times before all others, a minute apart. */
const countBack = (times: string[]) => {
  let time = Math.min(...times.map((each) => Date.parse(each)));
  return () => new Date((time -= MINUTE)).toISOString();
};
const repeat = <Row,>(rows: Row[], count: number, add: (row: Row, index: number) => void) => {
  for (let index = 0; index < count; index++) add(rows[index % rows.length]!, index);
};

/** Repeats the samples, so that the lists are as long as after years. */
const fill = ({ posts, messages, conversations }: Services['world']) => {
  const samples = posts.where(
    (post) => post.isPublicCommunity && post.postType === 'EXPERIENCE' && post.accessType === 'PUBLIC',
  );
  const postTime = countBack(samples.map(({ createdAt }) => createdAt));
  repeat(samples, POSTS, (post) =>
    posts.add({ ...post, id: undefined, createdAt: postTime(), reactions: new Map(post.reactions) }),
  );

  const known = [...messages.values()];
  const messageTime = countBack(known.map(({ createdAt }) => createdAt));
  const older: typeof known = [];
  const say = (message: (typeof known)[number], conversationCode: string) =>
    older.unshift({ ...message, _id: `older-${older.length}`, conversationCode, createdAt: messageTime() });
  const talk = known.filter(({ conversationCode }) => conversationCode === GROUP);
  repeat(talk, MESSAGES, (message) => say(message, GROUP));
  repeat(
    conversations.where(({ type }) => type === 'PAIR'),
    CONVERSATIONS,
    (conversation, index) => {
      const code = `more-${index}`;
      conversations.add({ ...conversation, id: undefined, code });
      say(talk[index % talk.length]!, code);
    },
  );
  // The services expect the oldest first.
  messages.clear();
  for (const message of [...older, ...known]) messages.set(message._id, message);
};

/** The work of the main thread while the list in the middle of the screen moves past, in milliseconds. */
const scroll = async ({ page, readWork }: Phone) => {
  await page.waitForTimeout(1500);
  // A phone has no mouse: wherever one lies on the page, the browser looks up in each frame what is under it.
  await page.mouse.move(-50, -50);
  const list = await page.evaluateHandle(() => {
    let view = document.elementFromPoint(195, 500)!;
    while (view.scrollHeight <= view.clientHeight + 1 || getComputedStyle(view).overflowY === 'visible')
      view = view.parentElement!;
    return view;
  });
  // Pages that are still to be loaded are no part of it.
  const toEnd = () =>
    list.evaluate((view) => {
      view.scrollTop = view.scrollHeight;
      return view.scrollHeight;
    });
  let length = 0;
  for (let still = 0; still < 8 && length < DISTANCE * 1.2;) {
    const next = await toEnd();
    still = next > length ? 0 : still + 1;
    length = next;
    await page.waitForTimeout(100);
  }

  const costs: number[] = [];
  while (costs.length < TIMES) {
    await list.evaluate((view) => (view.scrollTop = 0));
    await page.waitForTimeout(500);
    const before = await readWork();
    await list.evaluate(
      async (view, [distance, step]) => {
        let way = step!;
        for (let gone = 0; gone < distance!; gone += step!) {
          const { scrollTop } = view;
          view.scrollTop += way;
          // Shorter pages go to and fro.
          if (view.scrollTop === scrollTop) way = -way;
          await new Promise(requestAnimationFrame);
        }
      },
      [DISTANCE, POINTS_A_FRAME],
    );
    costs.push((await readWork()) - before);
  }
  return Math.min(...costs);
};

/**
 * What it costs to scroll through the app's longest lists and pages, as a multiple of plain rows; for the feed,
 * of its own posts drawn plainly.
 */
export const compareLists = async (browser: Browser, services: Services) => {
  const { world, address } = services;
  fill(world);
  // Somebody who follows nobody and has blocked nobody finds every post in the first feed.
  const reader = await openPhone(browser, services, PEOPLE.newcomer);
  await reader.tab('Community').click();
  const feed = await scroll(reader);
  await reader.page.goto(`${address}/kit`);
  await reader.page.getByRole('tab', { name: 'Plain posts' }).click();
  const plainPosts = await scroll(reader);
  await reader.page.getByRole('tab', { name: 'Plain rows' }).click();
  const plainRows = await scroll(reader);
  await reader.close();

  const phone = await openPhone(browser, services);
  const home = await scroll(phone);
  const { route, params } = listScreens(world).home!.find((screen) => screen.route === 'HOME_MAP_REGION')!;
  await phone.open(route, params);
  const region = await scroll(phone);
  await phone.page.goBack();
  await phone.tab('Message').click();
  const conversations = await scroll(phone);
  await phone.open('MESSAGE_DETAIL', { conversationCode: GROUP });
  const messages = await scroll(phone);
  await phone.close();
  return {
    feed: feed / plainPosts,
    conversation: messages / plainRows,
    conversations: conversations / plainRows,
    home: home / plainRows,
    region: region / plainRows,
  };
};
