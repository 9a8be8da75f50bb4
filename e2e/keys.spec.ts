/*
 * Reacts to a post without mouse or touch: the context menu key opens the faces, Tab goes round
 * them, and Enter chooses one.
 */
import { PEOPLE } from '../services/accounts/samples';
import { button, tab } from './person';
import { expect, openSignedIn, test, writePost } from './test';

test('by keys alone: a held control opens its menu, which keeps the focus and gives it back', async ({
  page,
  services: { world },
}) => {
  const post = writePost(world, 'Vừa tới Huế, trời đổ mưa');
  await openSignedIn(page, world);
  await tab(page, 'Community').press('Enter');
  const like = page.getByRole('button', { name: 'Like', exact: true }).first();
  await like.focus();
  await page.keyboard.press('ContextMenu');
  const love = button(page, 'Love');
  await love.waitFor();

  const reached = new Set<string | null | undefined>();
  // Twelve steps are more than the eight named stops, so focus that escaped from the menu would
  // add a name to the set.
  for (let step = 0; step < 12; step += 1) {
    await page.keyboard.press('Tab');
    reached.add(await page.evaluate(() => document.activeElement?.getAttribute('aria-label')));
  }
  const faces = ['Like', 'Love', 'Haha', 'Wow', 'Worry', 'Huhu', 'Angry'];
  // Nothing has a name where the browser's own controls come.
  expect(reached).toEqual(new Set(['Close', ...faces, null]));

  await love.press('Enter');
  // Asks the services and not the screen, and polls because the reaction has to get there first.
  await expect.poll(() => post.reactions.get(PEOPLE.main)).toBe('LOVE');
  await expect(love).toBeFocused();
});
