// How the walk gets from screen to screen.
import type { Settings } from '../questions.ts';
import { report, SETTINGS } from './engine.ts';
import { emit } from './events.ts';

type Globals = {
  /** What the app offers to whoever tests it, unless it is built for production. */
  dev?: {
    /** What the app has asked of the phone's facilities. */
    calls: { operation: string; given: unknown[] }[];
    store: { dispatch: (action: { type: string; payload: unknown }) => void };
    signIn: (answer?: object) => void;
    navigate: (name: string) => void;
    open: (route: string, params: object) => void;
    goBack: () => void;
    getCurrentRoute: () => { name?: string };
  };
  RN$AppRegistry: { runApplication: (name: string, given: object, mode: number) => void };
};
const phone = globalThis as unknown as Globals;

export const startApp = () =>
  phone.RN$AppRegistry.runApplication(
    'main',
    { rootTag: 1, initialProps: {}, fabric: true, concurrentRoot: true },
    1,
  );
export const chooseScheme = (colorSchemeName: Settings['scheme']) =>
  phone.dev!.store.dispatch({ type: 'Setting/updateColorScheme', payload: { colorSchemeName } });
export const signIn = (answer?: object) => phone.dev!.signIn(answer);
export const openTab = (name: string) => phone.dev!.navigate(name);
/** `callbacks` names the functions for which the screen's opener waits. */
export const open = (route: string, params: object, callbacks: string[]) =>
  phone.dev!.open(route, {
    ...params,
    ...Object.fromEntries(callbacks.map((name) => [name, () => {}])),
  });
export const back = () => (SETTINGS.platform === 'android' ? emit('hardwareBackPress') : phone.dev!.goBack());
export const readRoute = () => phone.dev!.getCurrentRoute().name ?? '';

const MISTAKES = [TypeError, ReferenceError, RangeError];
/** Mistakes of the code that the app goes on after: nobody but its crash service would hear of them. */
export const reportCaught = () => {
  for (const { operation, given } of phone.dev?.calls.splice(0) ?? [])
    if (operation === 'recordError' && MISTAKES.some((kind) => given[0] instanceof kind))
      report('CAUGHT', given[0]);
};
