// The runtime in which gestures and animations run, with what react-native-reanimated's native side gives it.
import { engine } from './engine.ts';
import { fill } from './fill.ts';

const START = `
  // Tells once of each worklet that is called. The library makes them with "eval".
  const make = eval;
  globalThis.eval = (text) => {
    const run = make(text);
    if (typeof run !== 'function') return run;
    let isTold = false;
    return function (...given) {
      if (!isTold) tell('WORKLET', run.name);
      isTold = true;
      return run.apply(this, given);
    };
  };
  globalThis.performance = { now: () => globalThis.__frameTimestamp || 0 };
  globalThis._getAnimationTimestamp = performance.now;
  globalThis._updateProps = (all) => {
    for (const { updates } of all)
      for (const [name, value] of Object.entries(updates))
        if (Number.isNaN(value)) tell('UI-ERROR', 'NaN as "' + name + '" of an animated style');
  };
  globalThis._measure = () => ({ x: 0, y: 0, width: 390, height: 300, pageX: 0, pageY: 100 });
  globalThis._obtainProp = () => '0';
  for (const name of ['_dispatchCommand', '_notifyAboutProgress', '_notifyAboutEnd', '_setGestureState', '_maybeFlushUIUpdatesQueue'])
    globalThis[name] = () => {};
`;

type Handler = { id: number; event?: string; view?: number };
let handlers: Handler[] = [];
let lastId = 0;
const keep = (worklet: unknown, event?: string, view?: number) => {
  lastId += 1;
  handlers.push({ id: lastId, event, view });
  engine.keepOnUI(worklet, `handler${lastId}`);
  return lastId;
};
const drop = (id: number) => {
  handlers = handlers.filter((handler) => handler.id !== id);
};

/** Calls the worklets that listen to an event of a view. */
export const tellWorklets = (view: number, name: string, now: number, event: object) => {
  const given = JSON.stringify({ ...event, eventName: name });
  for (const handler of handlers)
    if (handler.view === view && handler.event === name)
      engine.runOnUI(`handler${handler.id}(${now}, ${given})`);
};

const reanimated = {
  registerEventHandler: keep,
  unregisterEventHandler: drop,
  subscribeForKeyboardEvents: (worklet: unknown) => keep(worklet),
  unsubscribeFromKeyboardEvents: drop,
  registerSensor: () => -1,
  getStaticFeatureFlag: () => false,
  getSettledUpdates: () => [],
  getViewProp: async () => '0',
};

export const workletModules = {
  WorkletsModule: {
    installTurboModule: () => {
      engine.installWorklets();
      return true;
    },
    start: () => {
      engine.startWorklets();
      engine.runOnUI(START);
    },
  },
  ReanimatedModule: {
    installTurboModule: () => {
      Object.assign(globalThis, { __reanimatedModuleProxy: fill('reanimated', reanimated) });
      return true;
    },
  },
};
