import { useEffect, useRef } from 'react';
import type { FlatListProps } from 'react-native';

import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';

const QUIET_SPELL = 100;

type Props = Pick<FlatListProps<unknown>, 'onEndReached' | 'onContentSizeChange'> & { isLoading?: boolean };
type End = { distanceFromEnd: number };

/**
 * Platform lists report their end several times in a row, of which only the last report counts, and then never again
 * while their content keeps its size. So where all rows fit on the screen, nothing would ask for the next page.
 */
export const useEnd = ({ isLoading = false, ...props }: Props) => {
  const latest = useDataToRef(props);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const size = useRef('');
  const reported = useRef<{ end: End; size: string }>(undefined);

  const handlers = useHandlers({
    onEndReached(end: End) {
      reported.current = { end, size: size.current };
      clearTimeout(timer.current);
      timer.current = setTimeout(() => latest.current.onEndReached?.(end), QUIET_SPELL);
    },
    onContentSizeChange(width: number, height: number) {
      size.current = `${width} ${height}`;
      latest.current.onContentSizeChange?.(width, height);
    },
  });
  useEffect(() => {
    if (isLoading) return;
    // The new rows are measured first.
    const measured = setTimeout(() => {
      if (reported.current?.size === size.current) handlers.onEndReached(reported.current.end);
    }, QUIET_SPELL);
    return () => clearTimeout(measured);
  }, [isLoading, handlers]);
  useEffect(() => () => clearTimeout(timer.current), []);
  return handlers;
};
