import type { Browser, Page } from '@playwright/test';

import { openPhone, type Phone, type Services } from './phone.mts';

/** A heading of each tab's first page. */
const TABS = {
  Community: 'Community',
  Contribute: 'Contribute',
  Message: 'Parlo',
  Profile: 'Trần Khánh Linh',
  Home: 'Famous Places',
};
const PRESSES = 5;
/** Presses in quick succession count as one. */
const PAUSE = 700;
/** How long the services take for a reaction. */
const ANSWER_TIME = 1000;

/** Milliseconds from a press until what it leads to has been drawn for the first time. */
const timePress = async (page: Page, press: () => Promise<unknown>, selector: string, text = '') => {
  // Functions with a name do not reach the page: the loader of these files adds something to them.
  const time = page.evaluate(
    async ([found, words]) => {
      const click = await new Promise<Event>((pressed) =>
        addEventListener('click', pressed, { capture: true, once: true }),
      );
      while (
        ![...document.querySelectorAll(found!)].some(
          (view) => view.textContent!.includes(words!) && view.checkVisibility({ visibilityProperty: true }),
        )
      )
        await new Promise(requestAnimationFrame);
      // What a frame leaves behind runs when that frame has been drawn.
      await new Promise((drawn) => setTimeout(drawn));
      return Math.round(performance.now() - click.timeStamp);
    },
    [selector, text],
  );
  await press();
  const taken = await time;
  await page.waitForTimeout(PAUSE);
  return taken;
};

const timeTabs = async ({ page, tab }: Phone) => {
  const times: number[] = [];
  for (const [name, title] of Object.entries(TABS))
    times.push(await timePress(page, () => tab(name).click(), '[role=heading]', title));
  return times;
};

/** The first press also loads the code of what it opens; of later ones the quickest counts. */
export const timePresses = async (browser: Browser, services: Services) => {
  const phone = await openPhone(browser, services);
  const { page, tab } = phone;
  await page.waitForTimeout(2000);
  const first = await timeTabs(phone);
  const later = [await timeTabs(phone), await timeTabs(phone)];
  const tabs = Object.keys(TABS).map((name, index) => ({
    name,
    first: first[index]!,
    later: Math.min(...later.map((times) => times[index]!)),
  }));

  await tab('Community').click();
  services.world.obstruct('reactionSocial', { delay: ANSWER_TIME });
  const like = page.getByRole('button', { name: 'Like', exact: true }).first();
  // A press on what is out of sight would scroll the feed first, which then loads more of it.
  await like.scrollIntoViewIfNeeded();
  await page.waitForTimeout(PAUSE);
  const reaction = await timePress(page, () => like.click(), '[aria-label=Like][aria-pressed=true]');

  await page.goto(`${services.address}/kit`);
  await page.getByRole('tab', { name: 'Dialogs' }).click();
  const dialogs: number[] = [];
  while (dialogs.length < PRESSES) {
    const open = page.getByRole('button', { name: 'Permission', exact: true });
    dialogs.push(await timePress(page, () => open.click(), '[role=dialog]'));
    await page.getByTestId('modal-backdrop').click({ position: { x: 5, y: 5 } });
    await page.getByRole('dialog').waitFor({ state: 'detached' });
  }
  await phone.close();
  return [
    ...tabs,
    { name: 'a dialog', first: dialogs[0]!, later: Math.min(...dialogs.slice(1)) },
    { name: 'a reaction', first: reaction },
  ];
};
