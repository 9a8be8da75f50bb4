import { lazy, type ComponentType } from 'react';

/**
 * A screen whose code is loaded at its first showing, which leaves it blank for at least 300 ms (React delays
 * what follows a blank). After `preload`, to be called on the screen before it, it is there at once.
 */
export const lazyScreen = <Props>(load: () => Promise<{ default: ComponentType<Props> }>) => {
  let loaded: { default: ComponentType<Props> } | undefined;
  const loadOnce = async () => (loaded ??= await load());
  // Unlike a promise this one answers at once, so that React need not wait.
  const now = { then: (tell: (screen: typeof loaded) => void) => tell(loaded) };
  const Screen = lazy(() => (loaded ? (now as unknown as ReturnType<typeof load>) : loadOnce()));
  return Object.assign(Screen, { preload: () => void loadOnce().catch(() => undefined) });
};
