import { useContext, useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';

import { Loading } from '@/Components/Loading';
import { getFrame, ListPlaceContext } from '@/HOOK/useListPlace';

import { drawPart } from './drawPart';
import { styles } from './styles';
import type { PagesPartProps } from './types';

/** Above the rows: shows that others are on their way, and brings the first of them into view. */
export function PagesHead({ pages, Part }: PagesPartProps) {
  const { filter, isOutdated, isLoading, rows } = pages;
  const list = useContext(ListPlaceContext);
  const start = useRef<View>(null);
  useLayoutEffect(() => {
    const frame = getFrame(start.current);
    if (frame) list?.showStart(frame.top);
  }, [filter, list]);
  return (
    <>
      {drawPart(Part)}
      <View ref={start} style={styles.start}>
        {isOutdated && isLoading && rows.length > 0 && <Loading isLoading style={styles.renewing} />}
      </View>
    </>
  );
}
