/*
 * Shows the stickers of one pack as a grid and reports the one pressed. The rows come from the
 * store and not from the answer to the request: ask only dispatches an action with the callback,
 * and usePages joins both for the list.
 */
import { useState } from 'react';

import { KivImage } from '@/Components/KivImage';
import { KivList } from '@/Components/KivList';
import { TouchableScale } from '@/Components/TouchableScale';
import { useAppDispatch, useAppSelector } from '@/HOOK/useAppStore';
import { usePages } from '@/HOOK/usePages';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { StickerActions, StickerSelectors } from '@/State/Sticker';
import { Colors } from '@/Themes';

import { STICKERS_IN_ROW, useStyles } from '../styles';
import type { StickerChoices } from '../types';

type Props = Pick<StickerChoices, 'onChooseSticker'> & {
  /** 0 stands for the recently used stickers. */
  stickerTypeId: number;
};

/** The stickers of one pack; they are asked for when none are stored. */
export const StickerList = withMemo(({ stickerTypeId, onChooseSticker }: Props) => {
  const { styles } = useStyles();
  const dispatch = useAppDispatch();
  const rows = useAppSelector(StickerSelectors.selectStickerList(stickerTypeId));
  const isRecent = stickerTypeId === 0;
  // Decided at the first render and then kept, so rows that arrive later do not change it. The
  // recent stickers are never needed this way, even when there are none.
  const [isNeeded] = useState(!isRecent && rows.length === 0);
  // The request names a pack but no page, so there is nothing more to load after it.
  const pages = usePages({
    rows,
    hasMore: false,
    isNeeded,
    ask: ({ callback }) => dispatch(StickerActions.getStickerByTypeRequest({ stickerTypeId, callback })),
  });

  // The recent stickers get no refresh, as it would ask for a pack with the id 0. Labels count
  // from 1, so the cell at index 0 is read as number 1.
  return (
    <KivList
      pages={pages}
      numColumns={STICKERS_IN_ROW}
      refreshControlColor={Colors.malibu}
      onRefresh={isRecent ? undefined : pages.ON_REFRESH}
      contentContainerStyle={styles.stickers}
      renderItem={({ item, index }) => (
        <TouchableScale
          hitSlop={0}
          style={styles.cell}
          accessibilityLabel={t('control.sticker', { number: index + 1 })}
          onPress={() => onChooseSticker(item)}
        >
          <KivImage
            source={item.picture}
            pictureBlur={item.pictureBlur}
            resizeMode="contain"
            style={styles.sticker}
          />
        </TouchableScale>
      )}
    />
  );
});
