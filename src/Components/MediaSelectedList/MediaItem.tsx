import Animated, { FadeInDown, FlipOutYLeft, LinearTransition } from 'react-native-reanimated';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { KivButton } from '@/Components/KivButton';
import { Media } from '@/Components/Media';
import { getMediaName } from '@/Components/MediaLayout/getMediaName';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import type { useShareMultipleMediaLayout } from '@/HOOK/useShareMultipleMediaLayout';
import { t } from '@/Locales';
import { Colors, Size } from '@/Themes';
import { isVideo, type MediaItem as MediaRecord } from '@/Utils/mediaItem';

import { useStyles } from './styles';

type Props = {
  media: MediaRecord;
  index: number;
  /** Opens the viewer from the place of the tile, and hides the tile meanwhile. */
  viewer: ReturnType<typeof useShareMultipleMediaLayout>;
  onRemoveImage?: (index: number) => void;
};

/** Newly picked ones appear one after another, this many milliseconds apart. */
const ENTERING_STEP = 50;
const MOVING = LinearTransition.delay(100);

export function MediaItem({ media, index, viewer, onRemoveImage }: Props) {
  const { styles } = useStyles();
  const fade = viewer.animatedStyle(index);
  const name = getMediaName(media, index);
  return (
    <Animated.View
      entering={FadeInDown.delay(ENTERING_STEP * (media.indexAnimation ?? 0))}
      exiting={FlipOutYLeft}
      layout={MOVING}
      style={styles.tile}
    >
      <Animated.View ref={viewer.assignRef(index)} collapsable={false} style={[styles.fill, fade]}>
        <ButtonPreventDoubleClick
          ignoreHitSlop
          accessibilityLabel={name}
          style={styles.fill}
          onPress={viewer.onPressMedia(index)}
        >
          <Media
            // A video's own address may be no picture.
            url={
              (isVideo(media) && media.urlBackground) || media.uri || media.urlBackground || media.urlOptimize
            }
            urlBlur={media.urlBlur}
            resourceType={media.resourceType}
            mediaStyle={styles.fill}
          />
        </ButtonPreventDoubleClick>
        {onRemoveImage && (
          <KivButton
            type={BUTTON_TYPE.SOLID}
            icon="remove"
            isOnlyIcon
            iconStyle={{ fontSize: Size.font10, color: Colors.mineShaft }}
            accessibilityLabel={`${t('common.remove')}: ${name}`}
            style={styles.remove}
            onPress={() => onRemoveImage(index)}
          />
        )}
      </Animated.View>
    </Animated.View>
  );
}
