import { useEffect, useMemo, useState } from 'react';

import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import type { StickerRecord } from '@/State/Sticker';

import { getConfigRoute } from './getConfigRoute';
import type { Emoji, StickerViewProps } from './types';

export function useStickerLogic(props: StickerViewProps) {
  const { stickerTypeList, stickerRecentList } = props;
  const hasEmoji = !!props.onChooseEmoji;
  const data = useDataToRef(props);

  const { routes, scenes } = useMemo(
    () =>
      getConfigRoute({
        stickerTypeList,
        stickerRecentList,
        onChooseSticker: (sticker: StickerRecord) => data.current.onChooseSticker(sticker),
        onChooseEmoji: hasEmoji ? (emoji: Emoji) => data.current.onChooseEmoji?.(emoji) : undefined,
      }),
    [stickerTypeList, stickerRecentList, hasEmoji, data],
  );
  const tabs = useDataToRef(routes);

  const [index, setIndex] = useState(() =>
    Math.max(
      0,
      routes.findIndex(({ key }) => key === props.defaultTabKey),
    ),
  );
  // Somebody who writes a comment finds the sticker just sent in front.
  useEffect(() => {
    if (!hasEmoji) setIndex(0);
  }, [stickerRecentList, hasEmoji]);

  const handlers = useHandlers({
    ON_CHANGE_INDEX: (next: number) => {
      setIndex(next);
      data.current.onChangeTabKey?.(tabs.current[next].key);
    },
  });

  // Tabs go when their pack does, or with the log-out.
  return { state: { index: Math.min(index, Math.max(0, routes.length - 1)) }, handlers, routes, scenes };
}
