/*
 * Exercises the form for travel plans, from an empty one through drafts, saving and editing to
 * deletion, and also the screen of a suggested plan. Most checks compare two things: the rows on
 * the screen, read by `rowsOf`, and the plan as `world` holds it. `choosePlaces` fills the days
 * and `move` drags places between them. Several tests end the app or leave the form on purpose,
 * because what was typed has to outlive that, while unconfirmed changes must not reach the stored
 * plan.
 */
import type { Page } from '@playwright/test';

import { PEOPLE } from '../services/accounts/samples';
import { drag, getCenter } from './finger';
import { button, tab } from './person';
import { endAndRestart, expect, openScreen, openSignedIn, pressAgain, test } from './test';

/** How long a handle must be held until its place can be dragged, in milliseconds. */
const HOLD_MS = 250;

/** Drags the place by its handle, with the mouse or a finger. */
const move = async (page: Page, name: string, by: number, isFinger = false) => {
  const handle = page.getByLabel(`Drag to move, ${name}`);
  // Has to come before measuring: the centre is a point in the window, and scrolling afterwards
  // would make it wrong.
  await handle.scrollIntoViewIfNeeded();
  const { x, y } = await getCenter(handle);
  if (isFinger) return drag(page, { x, y }, { x, y: y + by }, HOLD_MS);
  await page.mouse.move(x, y);
  await page.mouse.down();
  // Moving earlier would not yet drag the place, as the handle wants to be held first.
  await page.waitForTimeout(HOLD_MS);
  await page.mouse.move(x, y + by, { steps: 12 });
  await page.mouse.up();
};

const NOTE =
  'By boat from the old quay, once the lanterns are lit. Bring small notes for the rower, and a jacket.';

/**
 * Lists day heads and places in the order in which they stand on the page. A handle labelled "Drag
 * to move, Chùa Cầu" gives "Chùa Cầu"; a head has no label and gives its text, such as "Day 2". A
 * place therefore belongs to the nearest day before it in the list.
 */
const rowsOf = (page: Page) =>
  page
    .getByText(/^Day \d+$/)
    .or(page.getByLabel(/^Drag to move/))
    .evaluateAll((all) => all.map((row) => row.ariaLabel?.slice('Drag to move, '.length) ?? row.textContent));

/** Puts one place into each day, beginning with the first. */
const choosePlaces = async (page: Page, names: string[]) => {
  await button(page, 'Choose places to go').click();
  const search = page.getByPlaceholder('Search for places or areas');
  // The index counts from 0 and the tabs from 1, so the first name goes to "Day 1".
  for (const [day, name] of names.entries()) {
    await tab(page, `Day ${day + 1}`).click();
    await search.fill(name);
    await button(page, new RegExp(`^${name}`))
      .first()
      .click();
  }
  await button(page, 'Done').click();
};

test('a plan of three days is put together, dragged into order, saved, changed without loss, and deleted', async ({
  page,
  services: { world },
}) => {
  test.slow();
  await openSignedIn(page, world, PEOPLE.main);
  await openScreen(page, 'LIST_PLAN', { userId: PEOPLE.main });
  await button(page, 'Create a new plan').click();
  await page.getByLabel('Plan name').fill('Three days');
  await page.getByLabel('Number of days').fill('3');
  await page.getByLabel('Estimated costs').fill('1500000');
  await choosePlaces(page, ['Chùa Linh Ứng', 'Bãi biển Mỹ Khê', 'Chùa Cầu']);

  await button(page, 'Add note, Chùa Cầu').click();
  await page.getByPlaceholder('Add note').fill(NOTE);
  // Leaving the sheet writes the note too.
  await page.keyboard.press('Escape');
  // Once written, the note takes the place of "Add note" in the name of the button.
  await expect(button(page, `${NOTE}, Chùa Cầu`)).toBeVisible();
  await button(page, '00:00, Bãi biển Mỹ Khê').click();
  await page.getByTestId('date-picker').fill('09:30');
  await button(page, 'Confirm').click();

  // One goes by finger over the head of its day to the day before, the other by mouse to the day after.
  await move(page, 'Chùa Cầu', -70, true);
  // Day 3 has lost its one place and still keeps its head, so the next drag has somewhere to go.
  await expect
    .poll(() => rowsOf(page))
    .toEqual(['Day 1', 'Chùa Linh Ứng', 'Day 2', 'Chùa Cầu', 'Bãi biển Mỹ Khê', 'Day 3']);
  await move(page, 'Bãi biển Mỹ Khê', 60);
  const order = ['Day 1', 'Chùa Linh Ứng', 'Day 2', 'Chùa Cầu', 'Day 3', 'Bãi biển Mỹ Khê'];
  await expect.poll(() => rowsOf(page)).toEqual(order);

  world.obstruct('createPlan', { refuse: 'OUT_OF_ORDER' });
  await button(page, 'Create').click();
  await expect(page.getByText('Something went wrong')).toBeVisible();
  // Read once, without polling: the refused request must have left the order as it was.
  expect(await rowsOf(page)).toEqual(order);

  // Nothing has been saved by the service yet, so the order and the costs found after the restart
  // come from what the app kept itself.
  await endAndRestart(page);
  await openScreen(page, 'LIST_PLAN', { userId: PEOPLE.main });
  await button(page, 'Create a new plan').click();
  await expect(page.getByLabel('Estimated costs')).toHaveValue('1,500,000');
  await expect.poll(() => rowsOf(page)).toEqual(order);
  await pressAgain(button(page, 'Create'), page.getByText('Three days'));

  await page.getByText('Three days').click();
  // Long as it is, the note stands there whole.
  const note = button(page, `Chùa Cầu, ${NOTE}`).getByText(NOTE);
  await expect(note).toBeVisible();
  // The height of the text that is cut off. Both measures are rounded, so a difference of one
  // pixel is let through.
  const getHidden = () => note.evaluate(({ scrollHeight, clientHeight }) => scrollHeight - clientHeight);
  expect(await getHidden()).toBeLessThan(2);
  await button(page, 'Menu').click();
  await button(page, 'Edit plan').click();
  await page.getByLabel('Plan name').fill('Still three days');
  // What keeps it from being saved comes into view, though its row is as new as the press.
  await page.getByLabel('Number of days').fill('4');
  await button(page, 'Save').click();
  await expect(page.getByText('This day has no locations yet')).toBeInViewport();
  // Going back to 3 removes the empty fourth day, and with it the reason the plan could not be
  // saved.
  await page.getByLabel('Number of days').fill('3');
  await pressAgain(button(page, 'Save'), page.getByText('Plan updated successfully'));
  await expect(page.getByRole('heading', { name: 'Still three days' })).toBeVisible();

  // Fewer days would take places with them: that is asked first.
  await openScreen(page, 'CREATE_PLAN', {
    planId: world.plans.find(({ planName }) => planName === 'Still three days')!.id,
  });
  // Two days would drop the third with the beach in it. "No" must leave the stored plan alone,
  // which is checked below by its 3 days and 3 tasks.
  await page.getByLabel('Number of days').fill('2');
  await button(page, 'Save').click();
  await button(page, 'No').click();
  await expect(page.getByText('Update plan')).toBeVisible();
  await page.getByLabel('Number of days').fill('3');
  // The number is taken over on leaving the field, so the form is back to its stored state before
  // "Back" is pressed.
  await page.getByLabel('Number of days').blur();
  await button(page, 'Back').click();
  // The pattern fits the old name as well as the new one, so a single match also shows that
  // editing did not create a second plan.
  const plans = world.plans.where(({ planName }) => /three days/i.test(planName));
  expect(plans).toMatchObject([{ planName: 'Still three days', totalDay: 3, price: 1_500_000 }]);
  // Days are stored as text counting from 0. The time set for the beach and the note for Chùa Cầu
  // have moved along with their places: 09:30 stands in day "2" and the note in day "1".
  expect(plans[0]!.tasks.map(({ taskDate, beginTime, note }) => [taskDate, beginTime, note])).toEqual([
    ['0', '00:00', undefined],
    ['1', '00:00', NOTE],
    ['2', '09:30', undefined],
  ]);

  await button(page, 'Menu').click();
  await button(page, 'Delete').click();
  await page.getByText('You want to delete this plan?').waitFor();
  await pressAgain(button(page, 'Delete'), button(page, 'Create a new plan'));
  await expect(page.getByText('Still three days')).toBeHidden();
  expect(world.plans.get(plans[0]!.id)).toBeUndefined();
});

test('places that go with the days of a plan are asked about also after the app was ended', async ({
  page,
  services: { world },
}) => {
  await openSignedIn(page, world, PEOPLE.main);
  const plan = world.plans.find(({ planName }) => planName === 'Hội An rằm tháng này')!;
  const days = page.getByLabel('Number of days');
  await openScreen(page, 'CREATE_PLAN', { planId: plan.id });
  await expect(days).toHaveValue('2');
  await days.fill('1');
  await days.blur();
  // Five rows are the head of the one day left and its four places. The stored plan has 7, so the
  // other 3 would go with the second day.
  await expect.poll(() => rowsOf(page)).toHaveLength(5);
  await endAndRestart(page);
  await openScreen(page, 'CREATE_PLAN', { planId: plan.id });
  await expect(days).toHaveValue('1');
  await expect.poll(() => rowsOf(page)).toHaveLength(5);
  // The question must come although the days were reduced before the restart; after "No" the
  // service still holds 2 days and 7 places.
  await button(page, 'Save').click();
  await button(page, 'No').click();
  expect([plan.totalDay, plan.tasks.length]).toEqual([2, 7]);
});

test('a draft is kept on leaving, or given up; a plan that arrives late fills no other form', async ({
  page,
  services: { world },
}) => {
  await openSignedIn(page, world, PEOPLE.main);
  await openScreen(page, 'CREATE_PLAN');
  await page.getByLabel('Plan name').fill('Half a plan');
  await page.getByLabel('Number of days').fill('2');
  await choosePlaces(page, ['Chùa Linh Ứng', 'Chùa Cầu']);
  // The places of a day that is taken back come again with it.
  const days = page.getByLabel('Number of days');
  await days.fill('1');
  await days.blur();
  await expect.poll(() => rowsOf(page)).toEqual(['Day 1', 'Chùa Linh Ứng']);
  // With no number of days there are no rows, and a half-written date in the next field must not
  // bring them back.
  await days.fill('');
  await page.getByLabel('Start Date:').first().fill('01/0');
  await expect.poll(() => rowsOf(page)).toEqual([]);

  await button(page, 'Back').click();
  await button(page, 'Continue editing').click();
  // The question has to be gone before "Back" is pressed again, or the check for "Save draft"
  // could be met by the old one.
  await expect(button(page, 'Save draft')).toBeHidden();
  await pressAgain(button(page, 'Back'), button(page, 'Save draft'));
  await button(page, 'Save draft').click();
  await expect(page.getByText('Plan created successfully')).toBeVisible();
  const draft = world.plans.find(({ planName }) => planName === 'Half a plan')!;
  // The field for the days was left empty, yet the draft has both days and both places: clearing
  // the number hides them without losing them.
  expect(draft).toMatchObject({ status: 'DRAFT', totalDay: 2 });
  expect(draft.tasks).toHaveLength(2);

  world.obstruct('getPlanById', { delay: 1000 });
  // Waiting starts before the screen opens, so the answer cannot slip by. It is held back for a
  // second, long enough to leave that form and open an empty one, which it must then not fill.
  const late = page.waitForResponse((response) => !!response.request().postData()?.includes('getPlanById'));
  await openScreen(page, 'CREATE_PLAN', { planId: draft.id });
  await expect(page.getByText('Update plan')).toBeVisible();
  await button(page, 'Back').click();
  await openScreen(page, 'CREATE_PLAN');
  await late;
  await expect(page.getByLabel('Plan name')).toHaveValue('');
  expect(await rowsOf(page)).toEqual([]);
  await button(page, 'Back').click();

  await openScreen(page, 'CREATE_PLAN', { planId: draft.id });
  await page.getByLabel('Plan name').fill('Given up');
  await button(page, 'Back').click();
  await button(page, 'Do not save drafts').click();
  // The form must have closed before it is opened again, or the next check could read the name
  // that was just given up.
  await expect(page.getByText('Update plan')).toBeHidden();
  await openScreen(page, 'CREATE_PLAN', { planId: draft.id });
  await expect(page.getByLabel('Plan name')).toHaveValue('Half a plan');
  await expect.poll(() => rowsOf(page)).toEqual(['Day 1', 'Chùa Linh Ứng', 'Day 2', 'Chùa Cầu']);
  // Nothing was changed, so nothing is asked.
  await button(page, 'Back').click();
  await expect(page.getByText('Update plan')).toBeHidden();
});

test('a suggested plan opens a place at the first press; the row of days follows the chosen one', async ({
  page,
  services: { world },
}) => {
  await openSignedIn(page, world, PEOPLE.main);
  // A public plan of somebody else, as the signed-in user is not its owner.
  const { id: planId } = world.plans.find(
    ({ userId, accessType }) => userId === PEOPLE.partner && accessType === 'PUBLIC',
  )!;
  await openScreen(page, 'PLAN_SUGGESTION_DETAIL', { planId });
  // Pressed once, without `pressAgain`, because a first press that goes unnoticed is what this
  // test is meant to find.
  await button(page, 'Chợ Hàn').filter({ visible: true }).first().click();
  await expect(page.getByRole('heading', { name: 'Chợ Hàn' })).toBeInViewport();

  await openScreen(page, 'CREATE_PLAN');
  await page.getByLabel('Number of days').fill('12');
  await button(page, 'Choose places to go').click();
  const day = (number: number) => tab(page, `Day ${number}`);
  // Shows that day 6 starts out of sight; otherwise finding it in view after choosing day 4 would
  // prove nothing.
  await expect(day(6)).not.toBeInViewport();
  await day(4).click();
  await expect(day(6)).toBeInViewport();
});
