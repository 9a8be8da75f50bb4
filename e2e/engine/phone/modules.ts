import { animatedModules } from './animated.ts';
import { makeExpo } from './expo.ts';
import { fill } from './fill.ts';
import { gestureModules } from './gestures.ts';
import { libraryModules } from './libraries.ts';
import { networkModules } from './network.ts';
import { domModules } from './renderer.ts';
import { workletModules } from './secondRuntime.ts';
import { systemModules } from './system.ts';

const modules: Record<string, object> = {
  ...animatedModules,
  ...domModules,
  ...gestureModules,
  ...libraryModules,
  ...networkModules,
  ...systemModules,
  ...workletModules,
};
/** What a phone's release lacks. */
const ABSENT = [
  'ExpoObserve',
  'ExpoAppMetrics',
  'EASClient',
  'ReactDevToolsRuntimeSettingsModule',
  'ReactDevToolsSettingsManager',
  'EXDevLauncher',
  'ExpoGo',
  'ExpoDevMenu',
  'NativeUnimoduleProxy',
  'NativePerformanceCxx',
  'NativeIntersectionObserverCxx',
  'NativeMutationObserverCxx',
  'NativeFantomCxx',
  'DevLoadingView',
  'DevSettings',
  'RedBox',
  'LogBox',
  'JSCHeapCapture',
];
const usual = { getConstants: () => ({}), addListener: () => {}, removeListeners: () => {} };
const made: Record<string, object> = {};

export const findModule = (name: string) =>
  ABSENT.includes(name) ? null : (made[name] ??= fill(name, { ...usual, ...modules[name] }));
export const allModules = new Proxy(
  {},
  { get: (_, name) => (typeof name === 'string' ? findModule(name) : undefined) },
);
export const expo = makeExpo(ABSENT);
