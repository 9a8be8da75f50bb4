import { engine } from './engine.ts';
import { SharedRef } from './expoObjects.ts';

const granted = async () => ({
  status: 'granted',
  granted: true,
  canAskAgain: true,
  expires: 'never',
  accessPrivileges: 'all',
});

const told = new Set<string>();
const tellOnce = (name: string) => {
  if (!told.has(name)) engine.tell('NATIVE', name);
  told.add(name);
};

const makeClass = (name: string) =>
  class extends SharedRef {
    constructor() {
      super();
      return fill(name, this);
    }
  };
const makeFunction = (name: string) => () => {
  if (name.endsWith('PermissionsAsync')) return granted();
  tellOnce(name);
  return name.endsWith('Async') ? Promise.resolve(null) : undefined;
};

/** Whoever looks for these asks what kind of value it is, and calls nothing. */
const LOOKED_FOR = ['then', 'toJSON', '$$typeof', '__esModule'];

/** A native module with the given members. All others are there too, answer nothing, and are told once. */
export const fill = <Members extends object>(name: string, members: Members): Members =>
  new Proxy(members, {
    get: (target, key) => {
      if (!(key in target) && typeof key === 'string' && !LOOKED_FOR.includes(key)) {
        const make = /^[A-Z][a-z]/.test(key) ? makeClass : makeFunction;
        Reflect.set(target, key, make(`${name}.${key}`));
      }
      return Reflect.get(target, key);
    },
  });
