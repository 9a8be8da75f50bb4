/*
 * Drives one phone page through fifteen screens and five tabs, round after round, and reads the
 * memory twice. The same inner walk serves both readings: two slow rounds first, then twelve quick
 * ones on the same page, so that growth between them comes from repeated use rather than from the
 * first loading. The page is closed once both readings are in hand.
 */
import type { Browser } from '@playwright/test';

import { openPhone, type Services } from './phone.mts';
import { listScreens } from './screens.ts';

const TABS = ['Community', 'Contribute', 'Message', 'Profile', 'Home'];
const ROUTES = [
  'HOME_MAP_REGION',
  'HOME_MAP_COUNTRY',
  'REGION_SUGGESTION_DETAIL',
  'LOCATION_DETAIL',
  'LOCATION_AROUND_LIST',
  'GOODS_DETAIL',
  'DISH_DETAIL',
  'POST_DETAIL',
  'MEDIA_VIEWER',
  'MESSAGE_DETAIL',
  'OTHER_PROFILE',
  'MY_MAP',
  'PLAN_DETAIL',
  'VOUCHER',
  'NOTIFICATION',
];
/** The first rounds load the code and fill the lists. */
const WARM_UP = 2;
const ROUNDS = 12;

/** Opens and leaves all that people use most, over and over, and tells the memory before and after. */
export const useForHours = async (browser: Browser, services: Services) => {
  const { page, open, tab, readMemory, close } = await openPhone(browser, services);
  const screens = Object.values(listScreens(services.world)).flat();
  // Keeps the order of ROUTES. A route that no screen has would be undefined here and throw in the
  // first round.
  const chosen = ROUTES.map((name) => screens.find(({ route }) => route === name)!);
  const use = async (rounds: number, pause: number) => {
    for (let round = 0; round < rounds; round++) {
      for (const { route, params } of chosen) {
        await open(route, params);
        await page.waitForTimeout(pause);
        await page.goBack();
        await page.waitForTimeout(pause / 2);
      }
      for (const name of TABS) {
        await tab(name).click();
        await page.waitForTimeout(pause / 2);
      }
    }
    await page.waitForTimeout(2000);
    return readMemory();
  };
  const before = await use(WARM_UP, 400);
  const after = await use(ROUNDS, 100);
  await close();
  // 12 rounds of 15 screens and 5 tabs make 240; the warm-up is not counted.
  return { before, after, screens: ROUNDS * (ROUTES.length + TABS.length) };
};
