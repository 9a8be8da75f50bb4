import type { Browser } from '@playwright/test';

import { findList, type Phone, type Services } from './phone.mts';
import { listScreens } from './screens.ts';
import { enter } from './phone.mts';

const STEP = 100;
/** To and fro in lists that are shorter. */
const DISTANCE = 20_000;

/** Milliseconds that the main thread works while the list in the middle of the screen moves past. */
export const scroll = async ({ page, read }: Phone, distance = DISTANCE) => {
  const list = await findList(page);
  await page.waitForTimeout(1000);
  const before = await read();
  const height = await list.evaluate(
    async (view, [way, step]) => {
      let direction = step!;
      for (let gone = 0; gone < way!; gone += step!) {
        const last = view.scrollTop;
        view.scrollTop += direction;
        if (view.scrollTop === last) direction = -direction;
        await new Promise(requestAnimationFrame);
      }
      return view.scrollHeight;
    },
    [distance, STEP],
  );
  return { work: (await read()).work - before.work, height };
};
