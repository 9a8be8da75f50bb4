const modules: Record<string, () => any> = {};

/** The scripts name here what native code may call. */
export const registerCallableModule = (name: string, find: () => any) => {
  modules[name] = find;
};

/** An event of a native module, for whoever listens in the scripts. */
export const emit = (name: string, event?: unknown) => modules.RCTDeviceEventEmitter!().emit(name, event);
