import { useEffect, useState } from 'react';

import { Config } from '@/Config';
import { lifecycle } from '@/Device/lifecycle';
import { network } from '@/Device/network';

const PROBE_TIMEOUT = 5000;
const PERIOD_ONLINE = 20_000;
const PERIOD_OFFLINE = 10_000;

const isActive = () => lifecycle.state() === 'active';
const probe = (timeoutMs: number) => network.probe(`${Config.PROBE_URL}?_=${Date.now()}`, timeoutMs);
/** A slow line that is busy with pictures holds the first one up: that is no lost network. */
const probeTwice = async () => (await probe(PROBE_TIMEOUT)) || probe(2 * PROBE_TIMEOUT);

/** Whether the internet can really be reached; undefined until something is known. */
export const useHasInternet = () => {
  const [hasInternet, setHasInternet] = useState<boolean>();

  useEffect(
    () =>
      network.onChange(({ isConnected }) => {
        // Connected again, nothing is known until the next probe.
        if (isActive()) setHasInternet((known) => (isConnected ? known || undefined : false));
      }),
    [],
  );

  useEffect(() => {
    let isOutdated = false;
    const check = async () => {
      if (!isActive()) return;
      const isReachable = await probeTwice();
      // The answer is worth nothing when the state has changed meanwhile or the app has left the screen.
      if (!isOutdated && isActive()) setHasInternet(isReachable);
    };
    const timer = setInterval(check, hasInternet ? PERIOD_ONLINE : PERIOD_OFFLINE);
    return () => {
      isOutdated = true;
      clearInterval(timer);
    };
  }, [hasInternet]);

  return hasInternet;
};
