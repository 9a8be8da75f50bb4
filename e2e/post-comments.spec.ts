import type { Page } from '@playwright/test';

import { PEOPLE } from '../services/accounts/samples';
import type { World } from '../services/world';
import { getCenter, hold } from './finger';
import { asPerson, button, loseAnswer } from './person';
import { dev, endAndRestart, expect, openScreen, openSignedIn, test } from './test';

const POST = 42;

/** Opens the post as a tapped notice does. */
const open = async (page: Page, world: World, params: object = {}) => {
  await openSignedIn(page, world);
  await openScreen(page, 'POST_DETAIL', { id: POST, ...params });
};
/** A comment that is still being sent, or moves into view, takes no long press. */
const openMenu = (page: Page, text: string) =>
  expect(async () => {
    const comment = page.getByText(text, { exact: true });
    await comment.tap({ trial: true });
    await hold(page, await getCenter(comment), () =>
      expect(button(page, 'Copy')).toBeVisible({ timeout: 1500 }),
    );
  }).toPass();
const write = async (page: Page, text: string) => {
  await page.getByPlaceholder('Enter text').tap();
  await page.keyboard.type(text);
  await button(page, 'Send').tap();
};
/** What the app shows of the discussion, and what a new answer of the service makes of it. */
const readComments = (page: Page) =>
  dev(page).state(({ commentStore, post }) => ({
    ids: (commentStore.commentListJson[POST] ?? []).map(({ id }: { id: number }) => id),
    total: post.postJson[POST]?.social.totalComment as number,
  }));

test('comments are read backwards, written, retried, changed and deleted; a refresh changes nothing', async ({
  page,
  services: { world },
}) => {
  test.slow();
  await open(page, world);
  // A press that comes at once after another one does not count, and the last page takes the button away.
  await expect(async () => {
    const { ids } = await readComments(page);
    if (ids.length < 13)
      await page
        .getByText(/^[83] other comments/)
        .first()
        .tap({ timeout: 500 });
    expect(ids.length).toBe(13);
  }).toPass({ intervals: [600] });
  const { total } = await readComments(page);

  world.obstruct('createComment', { refuse: 'INTERNAL_SERVER_ERROR' });
  await write(page, 'Hẹn gặp lại');
  await button(page, 'Retry').tap();
  await expect(button(page, 'Retry')).toBeHidden();
  await expect(page.getByText('Hẹn gặp lại', { exact: true })).toBeInViewport();
  await expect.poll(async () => (await readComments(page)).total).toBe(total + 1);

  await openMenu(page, 'Hẹn gặp lại');
  await button(page, 'Edit').tap();
  await expect(page.getByPlaceholder('Enter text')).toBeFocused();
  await page.keyboard.type(' nhé');
  await button(page, 'Send').tap();
  const own = () =>
    world.comments.where(({ userId, rawContent }) => userId === PEOPLE.main && /^Hẹn/.test(rawContent));
  await expect.poll(() => own().map(({ rawContent }) => rawContent)).toEqual(['Hẹn gặp lại nhé']);

  const { ids } = await readComments(page);
  await button(page, 'Back').tap();
  await expect(page.getByPlaceholder('Enter text')).toBeHidden();
  await openScreen(page, 'POST_DETAIL', { id: POST });
  await expect.poll(async () => (await readComments(page)).ids).toEqual(ids.slice(-5));
  expect((await readComments(page)).total).toBe(total + 1);

  await page.getByText('Hẹn gặp lại nhé', { exact: true }).scrollIntoViewIfNeeded();
  await openMenu(page, 'Hẹn gặp lại nhé');
  await button(page, 'Delete').tap();
  await expect(page.getByText('Do you want to delete this comment?')).toBeVisible();
  await button(page, 'Delete').tap();
  await expect(page.getByText('Hẹn gặp lại nhé', { exact: true })).toBeHidden();
  await expect.poll(async () => (await readComments(page)).total).toBe(total);
  expect(own()).toEqual([]);
});

test('a comment whose answer was lost with the line is found after a restart, and there when it was given up', async ({
  page,
  services: { world },
}) => {
  await open(page, world);
  const own = () =>
    world.comments.where(({ rawContent }) => /^Hẹn/.test(rawContent)).map(({ rawContent }) => rawContent);
  // In a browser the menu has to be loaded.
  await write(page, 'Chào cả nhà');
  await openMenu(page, 'Chào cả nhà');
  await page.keyboard.press('Escape');
  let findLine = await loseAnswer(page, 'createComment');
  await write(page, 'Hẹn gặp lại');
  await expect(button(page, 'Retry')).toBeVisible();
  await openMenu(page, 'Hẹn gặp lại');
  await button(page, 'Delete').tap();
  await expect(page.getByText('Do you want to delete this comment?')).toBeVisible();
  await button(page, 'Delete').tap();
  await expect(page.getByText('Hẹn gặp lại', { exact: true })).toBeHidden();
  expect(own()).toEqual(['Hẹn gặp lại']);
  await findLine();
  await expect(page.getByRole('alert').last()).toHaveText(
    'Your earlier try went through after allHẹn gặp lại',
  );
  await openMenu(page, 'Hẹn gặp lại');
  await button(page, 'Delete').tap();
  await button(page, 'Delete').tap();
  await expect.poll(own).toEqual([]);

  findLine = await loseAnswer(page, 'createComment');
  await write(page, 'Hẹn mai nhé');
  await expect(button(page, 'Retry')).toBeVisible();
  await findLine();
  await endAndRestart(page);
  await openScreen(page, 'POST_DETAIL', { id: POST });
  await expect(page.getByText('Hẹn mai nhé', { exact: true })).toHaveCount(1);
  await expect(button(page, 'Retry')).toBeHidden();
  expect(own()).toEqual(['Hẹn mai nhé']);
});

test('a comment on a post that was deleted meanwhile says why, and can be removed', async ({
  page,
  services: { world },
}) => {
  await open(page, world);
  await expect(page.getByPlaceholder('Enter text')).toBeVisible();
  world.posts.delete(POST);
  await write(page, 'Hẹn gặp lại');
  await expect(page.getByText('Not sent: no longer available')).toBeInViewport();
  await expect(button(page, 'Retry')).toBeHidden();
  await button(page, 'Delete').tap();
  await expect(page.getByText('Hẹn gặp lại', { exact: true })).toBeHidden();
});

test('a notice leads to the very reply, with the newer comments behind it', async ({
  page,
  services: { world },
}) => {
  const [thread] = world.comments.where(
    ({ id, postId }) => postId === POST && world.comments.where((row) => row.commentId === id).length > 5,
  );
  const [, , reply] = world.comments.where(({ commentId }) => commentId === thread.id);
  await open(page, world, { targetCommentId: thread.id, targetChildCommentId: reply.id });
  await expect(page.getByText(reply.rawContent.split('\n')[0])).toBeInViewport();

  const { length } = world.comments.where(({ postId, commentId }) => postId === POST && !commentId);
  await expect(async () => {
    await page.getByTestId('comments').evaluate((list) => (list.scrollTop = list.scrollHeight));
    const { ids } = await readComments(page);
    const older = await dev(page).state(({ commentStore }) => commentStore.commentCountJson[POST].next);
    expect(ids.length + older).toBe(length);
  }).toPass({ intervals: [200] });
  const { ids } = await readComments(page);
  expect(ids).toEqual([...ids].sort((one, other) => one - other));
});

test("one's own reply is in sight as soon as it is sent", async ({ page, services: { world } }) => {
  await open(page, world);
  await page.getByTestId('comments').evaluate((list) => (list.scrollTop = list.scrollHeight));
  await button(page, 'Reply').last().tap();
  await page.keyboard.type('Hẹn gặp lại');
  await button(page, 'Send').tap();
  const reply = page.getByText(/Hẹn gặp lại$/).last();
  await expect(async () => {
    const [shown, bar] = [await reply.boundingBox(), await button(page, 'Send').boundingBox()];
    expect(shown!.y + shown!.height).toBeLessThan(bar!.y);
  }).toPass({ timeout: 5000 });
});

test('what somebody has written goes with them when they are blocked, and stays away', async ({
  page,
  services: { world },
}) => {
  const insult = (number: number) => page.getByText(`Xấu quá ${number}`, { exact: true });
  for (const number of [1, 2])
    world.comments.add({
      postId: POST,
      userId: PEOPLE.longName,
      createdAt: new Date().toISOString(),
      rawContent: `Xấu quá ${number}`,
      reactions: new Map(),
    });
  await open(page, world);
  await insult(2).scrollIntoViewIfNeeded();
  const an = asPerson(page);
  await an.press(an.see('button', 'View profile').last());
  await an.pressButton('Menu');
  await an.pressButton('Block');
  await an.press(button(page, 'Block'));
  await expect(page.getByText('You have blocked this person')).toBeVisible();
  await an.pressButton('Back');
  await write(page, 'Đẹp mà');
  await expect(page.getByText('Đẹp mà', { exact: true })).toBeInViewport();
  for (const number of [1, 2]) await expect(insult(number)).toHaveCount(0);
});
