import { useEffect, useRef } from 'react';

type Props = Record<string, unknown>;

/** For development: logs which properties made a component draw itself again. */
export const useWhyDidYouUpdate = (name: string, props: Props) => {
  const previous = useRef<Props>(undefined);
  useEffect(() => {
    const from = previous.current;
    previous.current = props;
    if (!from) return;
    const changed = Object.keys({ ...from, ...props }).filter((key) => !Object.is(from[key], props[key]));
    if (!changed.length) return;
    const changes = Object.fromEntries(changed.map((key) => [key, { from: from[key], to: props[key] }]));
    console.info('[why-did-you-update]', name, changes);
  });
};
