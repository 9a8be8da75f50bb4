/*
 * Works out the tabs of the sticker panel, their scenes and which tab is open. The scenes call the
 * callbacks through data, so new callbacks do not rebuild them. The open index is derived at each
 * render from the last choice, which keeps it in range when tabs vanish.
 */
import { useMemo, useState } from 'react';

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

  const [choice, setChoice] = useState(() => {
    // A key that is gone gives -1, which leads to the first tab just as 0 does. Without emoji the
    // remembered key is ignored.
    const remembered = routes.findIndex(({ key }) => key === props.defaultTabKey);
    return { index: hasEmoji && remembered > 0 ? remembered : 0, stickerRecentList };
  });
  // Comments go back to the first tab, where the sticker just sent now is.
  const isValid = hasEmoji || choice.stickerRecentList === stickerRecentList;
  // Tabs go when their pack does, or with the log-out.
  const index = isValid ? Math.min(choice.index, Math.max(0, routes.length - 1)) : 0;

  const handlers = useHandlers({
    ON_CHANGE_INDEX: (next: number) => {
      // The recent list is stored with the index because, without emoji, the choice counts only
      // until that list is replaced.
      setChoice({ index: next, stickerRecentList: data.current.stickerRecentList });
      data.current.onChangeTabKey?.(tabs.current[next].key);
    },
  });

  return { state: { index }, handlers, routes, scenes };
}
