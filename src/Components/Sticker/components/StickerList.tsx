import { useEffect } from 'react';

import { KivImage } from '@/Components/KivImage';
import { KivList } from '@/Components/KivList';
import { TouchableScale } from '@/Components/TouchableScale';
import { useAppDispatch, useAppSelector } from '@/HOOK/useAppStore';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { StickerActions, StickerSelectors } from '@/State/Sticker';
import { Colors } from '@/Themes';
import { isEqual } from '@/Utils/isEqual';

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
  const stickers = useAppSelector(StickerSelectors.selectStickerList(stickerTypeId), isEqual);
  const isLoading = useAppSelector(StickerSelectors.selectLoadingStickerByType(stickerTypeId));
  const load = () => dispatch(StickerActions.getStickerByTypeRequest({ stickerTypeId }));

  useEffect(() => {
    if (stickerTypeId !== 0 && stickers.length === 0) load();
    // oxlint-disable-next-line react/exhaustive-deps -- asked once; an empty pack would be asked for ever
  }, []);

  return (
    <KivList
      data={stickers}
      numColumns={STICKERS_IN_ROW}
      refreshing={isLoading}
      refreshControlColor={Colors.malibu}
      onRefresh={load}
      contentContainerStyle={styles.stickers}
      renderItem={({ item, index }) => (
        <TouchableScale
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
