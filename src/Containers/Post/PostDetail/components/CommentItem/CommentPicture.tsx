/*
 * Draws the picture of a comment at the size stored in its record. A photo is wrapped in a button
 * that opens the viewer on a press and passes a long press back to the row, while a sticker is
 * returned as a bare image. The viewer hook works on lists, so the single photo is given to it as
 * a list of one.
 */
import { useMemo } from 'react';
import Animated from 'react-native-reanimated';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { KivImage } from '@/Components/KivImage';
import { RESOURCE_TYPE } from '@/Config/posts';
import { useShareMultipleMediaLayout } from '@/HOOK/useShareMultipleMediaLayout';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import type { CommentRecord } from '@/State/CommentStore';

import { useStyles } from './styles';

/** As long as the system's own: a shorter one opens the menu under a finger that only rests while reading. */
export const HOLD = 500;

type Props = { item: CommentRecord; onLongPress: () => void };

/** The photo of a comment, which opens the viewer, or its sticker. */
export const CommentPicture = withMemo(({ item, onLongPress }: Props) => {
  const { picture: url, pictureBlur: urlBlur, pictureMetadata: metadata, hadSticker } = item;
  const { styles } = useStyles();
  // Memoised so that the hook gets the same array until the address, the blur or the metadata
  // changes, and not a new one on each render.
  const medias = useMemo(
    () => [{ url, urlBlur, metadata, resourceType: RESOURCE_TYPE.IMAGE }],
    [url, urlBlur, metadata],
  );
  const { assignRef, onPressMedia, animatedStyle } = useShareMultipleMediaLayout({ medias });
  // Index 0 is the only entry of medias. The ref, the press and the style must all use the same
  // index, or the viewer would be tied to a different picture than the one pressed.
  const fade = animatedStyle(0);
  const size = { width: item.pictureWidth, height: item.pictureHeight };

  const picture = (
    <KivImage
      source={url}
      pictureBlur={urlBlur}
      resizeMode="contain"
      showError
      style={[styles.picture, size]}
    />
  );
  // This return has to stay below the hooks, which must run in the same order on each render. With
  // no button of its own, a sticker leaves its touches to the touchable around it in the row.
  if (hadSticker) return picture;
  return (
    <Animated.View ref={assignRef(0)} collapsable={false} style={[size, styles.pictureBox, fade]}>
      <ButtonPreventDoubleClick
        ignoreHitSlop
        delayLongPress={HOLD}
        accessibilityLabel={t('common.picture')}
        onPress={onPressMedia(0)}
        onLongPress={onLongPress}
      >
        {picture}
      </ButtonPreventDoubleClick>
    </Animated.View>
  );
});
