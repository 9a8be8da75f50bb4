import { useContext, useLayoutEffect, useRef, type ReactNode } from 'react';
import { View } from 'react-native';

import { ListPlaceContext } from '@/HOOK/useListPlace';

type Props = {
  /** What the content belongs to: a list draws one post after another with the same views. */
  of?: unknown;
  children?: ReactNode;
};

/**
 * Stands in a list around what appears, grows or goes. What is below it stays where it is on the screen: the
 * list scrolls by as much.
 */
export function KeepBelow({ of, children }: Props) {
  const list = useContext(ListPlaceContext);
  const box = useRef<View>(null);
  const last = useRef<{ of: unknown; height: number }>(undefined);

  useLayoutEffect(() => {
    const frame = (box.current as { getBoundingClientRect?(): DOMRect } | null)?.getBoundingClientRect?.();
    if (!frame) return;
    const { height, top } = frame;
    const former = last.current;
    last.current = { of, height };
    if (former && former.of === of && former.height !== height) list?.follow(height - former.height, top);
  });
  return <View ref={box}>{children}</View>;
}
