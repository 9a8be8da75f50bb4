import type { Page } from '@playwright/test';

// Functions with a name do not reach the page: the loader of these files adds something to them.

/** A strong flick: about 7000 points in a second. */
const POINTS_A_FRAME = 120;
const PRESSES = 11;

/** Scrolls a list to its end and counts the frames that came too late. */
export const scrollThrough = (page: Page, list: string) =>
  page.getByTestId(list).evaluate(async (view, step) => {
    const gaps: number[] = [];
    let last = await new Promise<number>(requestAnimationFrame);
    while (view.scrollTop + view.clientHeight < view.scrollHeight - 1) {
      view.scrollTop += step;
      const now = await new Promise<number>(requestAnimationFrame);
      gaps.push(now - last);
      last = now;
    }
    const frames = gaps.reduce((sum, gap) => sum + Math.max(1, Math.round((gap * 60) / 1000)), 0);
    return { frames, dropped: frames - gaps.length, longest: Math.round(Math.max(...gaps)) };
  }, POINTS_A_FRAME);

/** Milliseconds from the press of a button until what it leads to is on the screen for the first time. */
export const timePress = async (page: Page, button: string, result: string) => {
  const time = page.evaluate(async (selector) => {
    const press = await new Promise<Event>((pressed) =>
      addEventListener('click', pressed, { capture: true, once: true }),
    );
    while (!document.querySelector(selector)) await new Promise(requestAnimationFrame);
    // What a frame leaves behind runs when that frame has been drawn.
    await new Promise((drawn) => setTimeout(drawn));
    return Math.round(performance.now() - press.timeStamp);
  }, result);
  await page.getByRole('button', { name: button, exact: true }).first().click();
  return time;
};

/** The first opening, which also makes what the dialog needs, and the usual one. */
export const openOften = async (page: Page, button: string) => {
  const times: number[] = [];
  while (times.length < PRESSES) {
    times.push(await timePress(page, button, '[role=dialog]'));
    await page.getByTestId('modal-backdrop').click({ position: { x: 5, y: 5 } });
    await page.getByRole('dialog').waitFor({ state: 'detached' });
    // Presses in quick succession count as one.
    await page.waitForTimeout(500);
  }
  const [first, ...others] = times;
  return { first, usual: others.sort((one, other) => one - other)[Math.floor(others.length / 2)] };
};
