import { createElement, useEffect, useState, type ComponentType, type ElementType } from 'react';

import { crashReporting } from '@/Device/crashReporting';
import { loadPatiently } from '@/Utils/loadPatiently';

export type PlaceProps<Props> = { hasFailed: boolean; onRetry: () => void; given: Props };

/**
 * Makes a component whose code is loaded when it is first drawn; `Place` stands there until then. React's own
 * `lazy` keeps a failure for good, and leaves its place blank for 300 ms even when the code is there at once.
 */
export const createLazy = <Part extends ElementType, Props>(
  load: () => Promise<{ default: Part }>,
  Place: ComponentType<PlaceProps<Props>>,
) => {
  let part: Part | undefined;
  let loading: Promise<void> | undefined;

  const loadOnce = () => {
    loading ??= loadPatiently(load).then(
      (code) => {
        part = code.default;
      },
      (error: Error) => {
        loading = undefined;
        crashReporting.recordError(error);
        throw error;
      },
    );
    return loading;
  };

  function LazyPart(given: Props) {
    const [state, setState] = useState<'loading' | 'failed' | 'loaded'>(part ? 'loaded' : 'loading');
    useEffect(() => {
      if (state !== 'loading') return;
      let isGone = false;
      const end = (result: 'failed' | 'loaded') => () => !isGone && setState(result);
      loadOnce().then(end('loaded'), end('failed'));
      return () => {
        isGone = true;
      };
    }, [state]);
    if (part) return createElement(part as ComponentType<Props & object>, given as Props & object);
    return <Place hasFailed={state === 'failed'} onRetry={() => setState('loading')} given={given} />;
  }

  return Object.assign(LazyPart as unknown as Part, {
    /** Call it on the screen before: then the part is there at once. A failure shows when it is drawn. */
    preload: () => loadOnce().catch(() => undefined),
  });
};
