import { useSyncExternalStore } from 'react';

import { Config } from '@/Config';
import { lifecycle } from '@/Device/lifecycle';
import { network } from '@/Device/network';

const PROBE_TIMEOUT = 5000;
const PERIOD_ONLINE = 20_000;
const PERIOD_OFFLINE = 10_000;

const isActive = () => lifecycle.state() === 'active';
const probe = (timeoutMs: number) => network.probe(`${Config.PROBE_URL}?_=${Date.now()}`, timeoutMs);
/** On a slow line that is busy with pictures the first probe may time out: the second one has more time. */
const probeTwice = async () => (await probe(PROBE_TIMEOUT)) || probe(2 * PROBE_TIMEOUT);

/** One watch for all who want to know. */
const makeWatch = () => {
  const listeners = new Set<() => void>();
  let hasInternet: boolean | undefined;
  let timer: ReturnType<typeof setInterval> | undefined;
  let stopNetwork = () => {};

  const restart = () => {
    clearInterval(timer);
    const mine = setInterval(
      async () => {
        if (!isActive()) return;
        const isReachable = await probeTwice();
        // The answer is worth nothing when the state has changed meanwhile.
        if (mine === timer) take(isReachable);
      },
      hasInternet ? PERIOD_ONLINE : PERIOD_OFFLINE,
    );
    timer = mine;
  };
  const take = (now: boolean | undefined) => {
    if (now === hasInternet || !isActive()) return;
    hasInternet = now;
    restart();
    listeners.forEach((tell) => tell());
  };
  const start = () => {
    restart();
    // Connected again, nothing is known until the next probe.
    stopNetwork = network.onChange(({ isConnected }) => take(isConnected ? hasInternet || undefined : false));
  };
  const stop = () => {
    clearInterval(timer);
    timer = undefined;
    stopNetwork();
    hasInternet = undefined;
  };

  return {
    get: () => hasInternet,
    subscribe(tell: () => void) {
      listeners.add(tell);
      if (listeners.size === 1) start();
      return () => {
        listeners.delete(tell);
        if (listeners.size === 0) stop();
      };
    },
  };
};
const watch = makeWatch();

/** Whether the internet can really be reached; undefined until something is known. */
export const useHasInternet = () => useSyncExternalStore(watch.subscribe, watch.get, watch.get);
