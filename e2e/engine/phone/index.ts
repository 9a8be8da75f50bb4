// The made-up phone: what native code puts in front of the app's scripts before they run.
import { clockGlobals } from './clock.ts';
import { engine, report, SETTINGS } from './engine.ts';
import { registerCallableModule } from './events.ts';
import { allModules, expo, findModule } from './modules.ts';
import { renderer } from './renderer.ts';
import { scheduler } from './scheduler.ts';
import { turn } from './steps.ts';

const WARNING = 1;

Object.assign(globalThis, {
  ...clockGlobals,
  turn,
  window: globalThis,
  global: globalThis,
  // A build without settings asks the services of the page; phones have none.
  location: { origin: SETTINGS.address },
  expo,
  nativeFabricUIManager: renderer,
  nativeRuntimeScheduler: scheduler,
  nativeModuleProxy: allModules,
  __turboModuleProxy: findModule,
  __nativeComponentRegistry__hasComponent: () => true,
  nativeLoggingHook: (text: string, level: number) => {
    if (level > WARNING) engine.tell('CONSOLE', text);
  },
  RN$Bridgeless: true,
  RN$registerCallableModule: registerCallableModule,
  RN$LegacyInterop_UIManager_getConstants: () => ({}),
  RN$LegacyInterop_UIManager_getConstantsForViewManager: () => null,
  RN$LegacyInterop_UIManager_getDefaultEventTypes: () => [],
});

type Tracking = { allRejections: boolean; onUnhandled: (id: number, error: unknown) => void };
const { HermesInternal } = globalThis as unknown as {
  HermesInternal: { enablePromiseRejectionTracker: (tracking: Tracking) => void };
};
// A release says nothing of these, and whoever has waited for the promise waits for ever.
HermesInternal.enablePromiseRejectionTracker({
  allRejections: true,
  onUnhandled: (_id, error) => report('REJECTION', error),
});
