// Opens one screen in an app and services of its own, and does there what a person might do.
import { PEOPLE } from '../../services/accounts/samples.ts';
import { startServices } from '../../services/server.ts';
import { isFirst, showMediaOf, type Named } from '../chosen.ts';
import { findApp, phone } from './build.ts';
import type { Findings } from './findings.ts';
import { startPhone } from './machine.ts';
import type { Settings } from './questions.ts';
import { makeGestures, scrollLists, useControls, type Effort } from './use.ts';

export type Manner = Omit<Settings, 'address' | 'stored'> & {
  effort: Effort;
  /** Hears of every step. */
  follow: (text: string) => void;
};

const TABS = ['TAB_HOME', 'TAB_COMMUNITY', 'TAB_CONTRIBUTE', 'TAB_MESSAGE', 'TAB_PROFILE'];
const INTRODUCTION = 'ON_BOARDING';
/** What the screens in front of these wait for. */
const CALLBACKS: Record<string, string[]> = {
  ALBUMS: ['onChangeAlbum'],
  CAMERA: ['onSelectedMedias'],
  CHOOSE_TAVURO_LOCATION: ['onChooseLocation'],
  MEDIA_VIEW_ALL: ['onDelete'],
  TAG_LOCATION: ['onSelect'],
  TAG_USER: ['onNext'],
};

export const visit = async (screen: Named, manner: Manner, findings: Findings) => {
  const { name, route, params, as = PEOPLE.main, tab = 0, failed } = screen;
  const { platform, language, scheme, isOffline, effort, follow } = manner;
  const { world, address, close } = await startServices();
  let where = name;
  const turnOn = async (given: Pick<Settings, 'isOffline' | 'stored'>) => {
    const settings = { platform, language, scheme, address, ...given };
    const started = startPhone([phone, findApp(platform)], settings, (kind, text) => {
      findings.noteReport(kind, text, where);
      follow(`[${kind}] ${where}: ${text.slice(0, 300)}`);
    });
    await started.hand.startApp();
    await started.hand.wait(3000);
    return started;
  };

  if (as) world.accounts.need(as).settings = { language };
  let { hand, end } = await turnOn({ isOffline: false, stored: [] });
  await hand.chooseScheme(scheme);
  if (route !== INTRODUCTION) await hand.signIn(as ? world.signIn(as) : undefined);
  await hand.wait(3000);
  if (isOffline) {
    const stored = await hand.listStored();
    await end();
    ({ hand, end } = await turnOn({ isOffline, stored }));
  }
  if (failed) await hand.refuseRequests();

  /** Views with higher tags belong to the screen. */
  let from = 0;
  const open = async () => {
    if (route !== INTRODUCTION) await hand.openTab(TABS[tab]!);
    await hand.wait(700);
    if (isFirst(route)) return;
    from = await hand.newestTag();
    await hand.open(route, showMediaOf(address, params), CALLBACKS[route] ?? []);
    await hand.wait(3000);
  };

  await open();
  const opened = await hand.readRoute();
  const texts = await hand.readTexts(from);
  findings.noteTexts(texts, where);
  if (!texts.length && !(await hand.listControls(from)).length) findings.note('Nothing is drawn', where);
  follow(`${name} (${opened}): ${texts.join(' | ').slice(0, 300)}`);

  /** What was done may have led on, or have left the screen for good. */
  const comeBack = async () => {
    for (let tries = 0; tries < 4; tries += 1) {
      const shown = await hand.readRoute();
      if (shown === opened) return;
      // "Back" would leave the app.
      if (isFirst(shown)) break;
      await hand.back();
      await hand.wait(700);
    }
    await open();
  };
  const visited = {
    hand,
    readFrom: () => from,
    /** Does something, and looks what has come of it. */
    act: async (what: string, run: () => Promise<unknown>) => {
      where = `${name}, ${what}`;
      await run();
      await hand.wait(1000);
      findings.noteTexts(await hand.readTexts(0), where);
      follow(`${where}: ${await hand.readRoute()}`);
      await comeBack();
    },
  };
  await scrollLists(visited);
  await useControls(visited, effort);
  await makeGestures(visited, effort);
  await end();
  await close();
};
