import type { Locator, Page } from '@playwright/test';

type Point = { x: number; y: number };

export const getCenter = async (target: Locator): Promise<Point> => {
  const box = await target.boundingBox();
  if (!box) throw new Error('What the finger is to touch is not on the screen.');
  return { x: box.x + box.width / 2, y: box.y + box.height / 2 };
};

/** A finger on the screen, for all that is more than a tap. */
export const finger = async (page: Page) => {
  const touch = await page.context().newCDPSession(page);
  const send = (type: 'touchStart' | 'touchMove' | 'touchEnd', touchPoints: Point[]) =>
    touch.send('Input.dispatchTouchEvent', { type, touchPoints });
  return {
    press: (point: Point) => send('touchStart', [point]),
    async slide(from: Point, to: Point, steps = 10) {
      for (let step = 1; step <= steps; step++) {
        const part = step / steps;
        await send('touchMove', [{ x: from.x + (to.x - from.x) * part, y: from.y + (to.y - from.y) * part }]);
        // The browser makes one movement of all within a frame.
        await page.evaluate(() => new Promise(requestAnimationFrame));
      }
    },
    lift: () => send('touchEnd', []),
  };
};

/** Slides and rests before it lifts: a browser takes the next tap after a flick for a stop of the flight. */
export const drag = async (page: Page, from: Point, to: Point, holdMs = 0) => {
  const { press, slide, lift } = await finger(page);
  await press(from);
  await page.waitForTimeout(holdMs);
  await slide(from, to);
  await page.waitForTimeout(100);
  await lift();
};

/** Keeps the finger on a point until what it calls up is there. */
export const hold = async (page: Page, point: Point, appears: () => Promise<unknown>) => {
  const { press, lift } = await finger(page);
  await press(point);
  try {
    await appears();
  } finally {
    await lift();
  }
};
