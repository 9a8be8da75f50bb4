import { View } from 'react-native';
import Animated from 'react-native-reanimated';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { KivImage } from '@/Components/KivImage';
import { getMediaName } from '@/Components/MediaLayout/getMediaName';
import { Overflow } from '@/Components/MediaLayout/Overflow';
import type { LayoutMedia } from '@/Components/MediaLayout/types';
import { useShareMultipleMediaLayout } from '@/HOOK/useShareMultipleMediaLayout';
import { withMemo } from '@/HOOK/wrappers/withMemo';

import { useStyles } from '../styles';

const SHOWN = 4;

type ThumbnailProps = {
  media: LayoutMedia;
  index: number;
  viewer: ReturnType<typeof useShareMultipleMediaLayout>;
  /** How many media have no thumbnail of their own. */
  rest: number;
};

function Thumbnail({ media, index, viewer, rest }: ThumbnailProps) {
  const { styles, dynamicColors } = useStyles();
  const fade = viewer.animatedStyle(index);
  return (
    <Animated.View ref={viewer.assignRef(index)} collapsable={false} style={[styles.thumbnail, fade]}>
      <ButtonPreventDoubleClick
        ignoreHitSlop
        accessibilityLabel={getMediaName(media, index)}
        style={styles.picture}
        onPress={viewer.onPressMedia(index)}
      >
        <KivImage
          source={media.urlBackground}
          pictureBlur={media.urlBlur}
          style={[styles.picture, { backgroundColor: media.color ?? dynamicColors.silver }]}
        >
          {rest > 0 && <Overflow count={rest} />}
        </KivImage>
      </ButtonPreventDoubleClick>
    </Animated.View>
  );
}

/** The first media of a review in a row; a press opens the viewer, which has all of them. */
export const Medias = withMemo(({ medias }: { medias?: readonly LayoutMedia[] | null }) => {
  const { styles } = useStyles();
  const viewer = useShareMultipleMediaLayout({ medias: medias ?? [] });
  if (!medias?.length) return null;
  return (
    <View style={styles.medias}>
      {medias.slice(0, SHOWN).map((media, index) => (
        <Thumbnail
          key={String(index)}
          media={media}
          index={index}
          viewer={viewer}
          rest={index === SHOWN - 1 ? medias.length - SHOWN : 0}
        />
      ))}
    </View>
  );
});
