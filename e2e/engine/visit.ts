// Opens one screen, and does there what a person might do.
import { PEOPLE } from '../../services/accounts/samples.ts';
import { startServices } from '../../services/server.ts';
import { isFirst, showMediaOf, type Named } from '../chosen.ts';
import { findApp, phone } from './build.ts';
import type { Findings } from './findings.ts';
import { startPhone } from './machine.ts';
import type { Control } from './phone/eyes.ts';
import type { Settings } from './questions.ts';

export type Manner = Omit<Settings, 'address'> & {
  isOffline: boolean;
  /** How much is tried on each screen. */
  presses: number;
  gestures: number;
  /** On how many screens a control of the same name is used. */
  repeats: number;
  /** Hears of every step. */
  follow: (text: string) => void;
};
/** What the visits of one walk share. */
export type Walk = Manner & {
  findings: Findings;
  /** How often each control has been used, by its name. */
  used: Map<string, number>;
};

const TABS = ['TAB_HOME', 'TAB_COMMUNITY', 'TAB_CONTRIBUTE', 'TAB_MESSAGE', 'TAB_PROFILE'];
const MOST_LISTS = 4;
const LONG_PRESS = 700;
/** What the screens in front of these wait for. */
const CALLBACKS: Record<string, string[]> = {
  ALBUMS: ['onChangeAlbum'],
  CAMERA: ['onSelectedMedias'],
  CHOOSE_TAVURO_LOCATION: ['onChooseLocation'],
  MEDIA_VIEW_ALL: ['onDelete'],
  TAG_LOCATION: ['onSelect'],
  TAG_USER: ['onNext'],
};
/** Drags to all sides, a pinch, and a touch that is none. */
const MOVES = [
  { x: -200, y: 0 },
  { x: 200, y: 0 },
  { x: 0, y: 250 },
  { x: 0, y: -250 },
  { x: 5, y: 5, scale: 1 },
  { x: -120, y: 80 },
  { x: 0, y: 0, isFailed: true },
];
/** These would end the visit, or the account that it needs. */
const NOT_PRESSED = /log ?out|đăng xuất|delete (my )?account|xo[áa] tài khoản|sign out/i;

export const visit = async (screen: Named, walk: Walk) => {
  const { name, route, params, as = PEOPLE.main, tab = 0, failed } = screen;
  const { platform, language, scheme, follow, findings } = walk;
  const services = await startServices();
  const { world, address } = services;
  let where = name;
  const { hand, end } = startPhone(
    [phone, findApp(platform)],
    { platform, language, scheme, address },
    (kind, text) => {
      findings.noteReport(kind, text, where);
      follow(`[${kind}] ${where}: ${text.slice(0, 300)}`);
    },
  );
  const isSignedIn = route !== 'ON_BOARDING';
  let opened = '';
  /** Views with higher tags belong to the screen. */
  let from = 0;

  const openScreen = async () => {
    if (isSignedIn) await hand.openTab(TABS[tab]!);
    await hand.wait(700);
    if (!isFirst(route)) {
      from = await hand.newestTag();
      await hand.open(route, showMediaOf(address, params), CALLBACKS[route] ?? []);
      await hand.wait(3000);
    }
    opened = await hand.readRoute();
  };
  /** What was done may have led on, or have left the screen for good. */
  const returnToScreen = async () => {
    for (let tries = 0; tries < 4; tries += 1) {
      const shown = await hand.readRoute();
      if (shown === opened) return;
      // "Back" would leave the app.
      if (isFirst(shown)) break;
      await hand.back();
      await hand.wait(700);
    }
    await openScreen();
  };
  const settle = async (ms: number) => {
    await hand.wait(ms);
    findings.noteTexts(await hand.readTexts(0), where);
    follow(`${where}: ${await hand.readRoute()}`);
    await returnToScreen();
  };

  const use = async ({ tag, isField }: Control, isLong: boolean) => {
    if (isField) await hand.write(tag, 'Thử 12');
    else await hand.press(tag, isLong ? LONG_PRESS : 140);
    await settle(1000);
  };
  const useControls = async () => {
    const here = new Set<string>();
    const describe = ({ role, name: text }: Control) => `${role} ${text}`;
    const isWorthIt = (control: Control) => {
      const key = describe(control);
      if (control.isDisabled || NOT_PRESSED.test(control.name) || here.has(key)) return false;
      return (walk.used.get(key) ?? 0) < walk.repeats;
    };
    let newest = 0;
    for (let count = 0; count < walk.presses; count += 1) {
      const controls = (await hand.listControls(from)).filter(isWorthIt);
      // What the last press has opened lies above the rest.
      const next = controls.find(({ tag }) => tag > newest) ?? controls[0];
      if (!next) return;
      newest = await hand.newestTag();
      here.add(describe(next));
      walk.used.set(describe(next), (walk.used.get(describe(next)) ?? 0) + 1);
      where = `${name}, ${next.isField ? 'write into' : 'press'} "${next.name}"`;
      await use(next, count % 7 === 6);
    }
  };
  const makeGestures = async () => {
    for (let index = 0; index < walk.gestures; index += 1)
      for (const move of MOVES) {
        const gesture = (await hand.listGestures(from))[index];
        if (!gesture) return;
        where = `${name}, ${gesture.name} by ${move.x}, ${move.y}`;
        await hand.doGesture(gesture.tag, move);
        await settle(600);
      }
  };

  if (as) world.accounts.need(as).settings = { language };
  await hand.startApp();
  await hand.wait(3000);
  await hand.chooseScheme(scheme);
  if (isSignedIn) await hand.signIn(as ? world.signIn(as) : undefined);
  await hand.wait(3000);
  if (failed) await hand.refuseRequests();
  if (walk.isOffline) await hand.changeLine(false);
  await openScreen();
  const texts = await hand.readTexts(from);
  findings.noteTexts(texts, where);
  if (!texts.length && !(await hand.listControls(from)).length) findings.note('Nothing is drawn', where);
  follow(`${name} (${opened}): ${texts.join(' | ').slice(0, 300)}`);

  for (const tag of (await hand.listScrolls(from)).slice(0, MOST_LISTS)) {
    await hand.scroll(tag);
    await hand.wait(500);
  }
  await useControls();
  await makeGestures();
  await end();
  await services.close();
};
