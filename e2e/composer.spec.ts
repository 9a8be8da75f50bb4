import type { Page } from '@playwright/test';

import type { World } from '../services/world';
import { button, field, loseAnswer, tab } from './person';
import { dev, expect, openSignedIn, pressAgain, test, writePost } from './test';

const writing = (page: Page) => field(page, /Use "@"/);
const banner = (page: Page) => page.getByRole('alert').last();
const card = (page: Page, text: string) =>
  page
    .locator('div', { hasText: text })
    .filter({ has: page.getByRole('button', { name: 'Menu' }) })
    .last();
const findPosts = (world: World, text: string) =>
  world.posts.where(({ rawContent }) => !!rawContent?.includes(text));

const compose = async (page: Page) => {
  await button(page, 'Share your trip').tap();
  await writing(page).tap();
};

test.beforeEach(async ({ page, services: { world } }) => {
  await openSignedIn(page, world);
  await tab(page, 'Community').tap();
});

test('a post with mentions, pictures, a friend and a place comes on top of the feed, and is edited there', async ({
  page,
  services: { world },
}) => {
  test.slow();
  await compose(page);
  await page.keyboard.type('Chào @minh');
  await button(page, 'Nguyễn Đức Minh').tap();
  await page.keyboard.type(' ở &cau rong');
  await button(page, /^Cầu Rồng/).tap();
  await expect(writing(page)).toHaveValue('Chào Nguyễn Đức Minh ở Cầu Rồng');

  await button(page, 'Add photos/video').tap();
  for (const at of [0, 1]) await page.getByRole('checkbox').nth(at).tap();
  await button(page, 'Done (2)').tap();
  await button(page, 'Tag User').tap();
  await page.getByRole('checkbox', { name: 'Lê Ngọc Mai' }).tap();
  await button(page, 'Finish').tap();
  await button(page, 'Tag Location').tap();
  await button(page, /^Bà Nà Hills/).tap();
  await expect(page.getByText('Bà Nà Hills')).toBeVisible();

  world.obstruct('POST /media-contents/upload', { refuse: 'INTERNAL_SERVER_ERROR', status: 500 });
  await button(page, 'Post').tap();
  await button(page, 'Yes').tap();
  await expect(page.getByRole('progressbar', { name: 'Loading' })).toBeVisible();
  await button(page, 'Retry').tap();
  await expect(banner(page)).toHaveText('Post uploaded successfully');
  const [post, ...others] = findPosts(world, 'Chào');
  expect(others).toEqual([]);
  expect(post).toMatchObject({ showOnProfile: true, isPublicCommunity: true });
  expect(post.mediaIds).toHaveLength(2);

  await expect(page.getByText('Chào Nguyễn Đức Minh ở Cầu Rồng')).toBeInViewport();
  await button(card(page, 'Chào'), 'Menu').tap();
  await button(page, 'Edit post').tap();
  await expect(writing(page)).toHaveValue('Chào Nguyễn Đức Minh ở Cầu Rồng');
  await writing(page).press('End');
  await page.keyboard.type('!');
  // A press on the chosen place takes it away.
  await button(page, 'Tag Location').tap();
  await page.getByRole('checkbox', { name: /^Bà Nà Hills/ }).tap();
  await button(page, 'Finish').tap();
  await expect(page.getByText('Chào Nguyễn Đức Minh ở Cầu Rồng!')).toBeInViewport();
  await expect(page.getByText('Bà Nà Hills')).toBeHidden();
  expect(findPosts(world, 'Chào')).toMatchObject([{ whereId: null }]);
});

test('what could not be sent stands in the next post, and what was given up does not', async ({
  page,
  services: { world },
}) => {
  await compose(page);
  await page.keyboard.type('Mưa ở Huế');
  world.obstruct('createPost', { refuse: 'INTERNAL_SERVER_ERROR' });
  await button(page, 'Post').tap();
  await button(page, 'No').tap();
  await expect(button(page, 'Retry')).toBeVisible();

  await compose(page);
  await expect(writing(page)).toHaveValue('Mưa ở Huế');
  // Here "Post" is the retry: the other one would make a second post.
  await expect(button(page, 'Retry')).toBeHidden();
  await button(page, 'Post').tap();
  await expect(button(page, 'Yes')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(button(page, 'Yes')).toBeHidden();
  expect(findPosts(world, 'Mưa ở Huế')).toEqual([]);
  await button(page, 'Back').tap();
  await button(page, 'Cancel post').tap();
  await compose(page);
  await expect(writing(page)).toHaveValue('');

  await page.keyboard.type('Nắng ở Huế');
  const findLine = await loseAnswer(page, 'createPost');
  await button(page, 'Post').tap();
  await button(page, 'No').tap();
  await expect(button(page, 'Retry')).toBeVisible();
  await compose(page);
  await findLine();
  await button(page, 'Post').tap();
  await button(page, 'No').tap();
  await expect(banner(page)).toHaveText('Post uploaded successfully');
  expect(findPosts(world, 'Nắng ở Huế')).toHaveLength(1);
});

test('a post whose answer was lost with the line is found by itself, and stands in no further post', async ({
  page,
  services: { world },
}) => {
  await compose(page);
  await page.keyboard.type('Nắng ở Huế');
  const findLine = await loseAnswer(page, 'createPost');
  await button(page, 'Post').tap();
  await button(page, 'No').tap();
  await expect(button(page, 'Retry')).toBeVisible();
  await findLine();
  await expect(banner(page)).toHaveText('Your earlier try went through after allNắng ở Huế');
  await expect(card(page, 'Nắng ở Huế')).toBeInViewport();
  await compose(page);
  await expect(writing(page)).toHaveValue('');
  expect(findPosts(world, 'Nắng ở Huế')).toHaveLength(1);

  // Only its writer deletes what has arrived, also after they have given it up.
  await page.keyboard.type('Mưa ở Huế');
  const findLineAgain = await loseAnswer(page, 'createPost');
  await button(page, 'Post').tap();
  await button(page, 'No').tap();
  await expect(button(page, 'Retry')).toBeVisible();
  await compose(page);
  await button(page, 'Back').tap();
  await button(page, 'Cancel post').tap();
  await findLineAgain();
  await expect(banner(page)).toHaveText('Your earlier try went through after allMưa ở Huế');
  await expect(card(page, 'Mưa ở Huế')).toBeInViewport();
  expect(findPosts(world, 'Mưa ở Huế')).toHaveLength(1);
});

test('a text for "Only me" that could not be sent from the profile waits there, not in the community', async ({
  page,
  services: { world },
}) => {
  await tab(page, 'Profile').tap();
  await button(page, "Let's share something").tap();
  await button(page, 'Public').tap();
  await page.getByText('Only me').tap();
  await writing(page).tap();
  await page.keyboard.type('Chỉ mình tôi');
  world.obstruct('createPost', { refuse: 'INTERNAL_SERVER_ERROR' });
  await button(page, 'Post').tap();
  await expect(button(page, 'Retry')).toBeVisible();

  await tab(page, 'Community').tap();
  await compose(page);
  await expect(writing(page)).toHaveValue('');
  await page.keyboard.type('Cho mọi người');
  await button(page, 'Post').tap();
  await button(page, 'No').tap();
  await expect.poll(() => findPosts(world, 'Cho mọi người')).toMatchObject([{ accessType: 'PUBLIC' }]);
});

test('what is written about a shared post stays for that post, and is sent once', async ({
  page,
  services: { world },
}) => {
  writePost(world, 'Vừa tới Huế');
  await page.reload();
  await tab(page, 'Community').tap();
  const share = async () => {
    // A sheet that slides out is not open.
    await expect(writing(page)).toBeHidden();
    await pressAgain(button(card(page, 'Vừa tới Huế'), 'Share'), writing(page));
  };
  await share();
  await writing(page).tap();
  await page.keyboard.type('Đẹp quá');
  await page.keyboard.press('Escape');
  await share();
  await expect(writing(page)).toHaveValue('Đẹp quá');

  world.obstruct('sharePost', { refuse: 'INTERNAL_SERVER_ERROR' });
  await button(page, 'Share').tap();
  await expect(button(page, 'Retry')).toBeVisible();
  await share();
  await expect(writing(page)).toHaveValue('Đẹp quá');
  await expect(button(page, 'Retry')).toBeHidden();
  await button(page, 'Share').tap();
  await expect.poll(() => findPosts(world, 'Đẹp quá').length).toBe(1);
  await share();
  await expect(writing(page)).toHaveValue('');
});

test('the colour of a text goes with its post', async ({ page, services: { world } }) => {
  await compose(page);
  await page.keyboard.type('Trời xanh');
  await button(page, 'Text colour').tap();
  await button(page, 'Blue').tap();
  await button(page, 'Post').tap();
  await button(page, 'No').tap();
  await expect(banner(page)).toHaveText('Post uploaded successfully');
  await expect(page.getByText('Trời xanh').last()).toHaveCSS('color', 'rgb(0, 163, 245)');
  expect(findPosts(world, 'Trời xanh')).toMatchObject([{ textColor: '#00A3F5' }]);
});

test('the date of a post that is being written follows the language', async ({ page }) => {
  await compose(page);
  const english = page.getByText(/^\d\d [A-Z][a-z]+, \d{4}$/);
  await expect(english.last()).toBeVisible();
  await dev(page).dispatch('Language/setLanguageLocal', 'vi');
  await expect(english).toHaveCount(0);
});
