import type { ComponentProps, Ref } from 'react';
import { View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { KivIcon } from '@/Components/KivIcon';
import { KivImage } from '@/Components/KivImage';
import { KivText } from '@/Components/KivText';
import { PlayMark } from '@/Components/Media/PlayMark';
import { MEDIA_QUALITY } from '@/Config/mediaQuality';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import type { MessageAttachment } from '@/State/Message';
import { Colors, Size, TEXT_TYPE } from '@/Themes';
import { readRecord } from '@/Utils/json';
import { isVideo } from '@/Utils/mediaItem';

import { useStyles } from './MessageMedia.styles';

type AnimatedStyle = ComponentProps<typeof Animated.View>['style'];

type Props = {
  media: MessageAttachment;
  index: number;
  /** After how many milliseconds it appears; without it, it is there at once. */
  delay?: number;
  /** It is still to be sent. */
  disable: boolean;
  progress: number;
  backgroundColor?: string;
  style: AnimatedStyle;
  pictureRef: Ref<View>;
  getPictureStyle: (index: number) => AnimatedStyle;
  onPress: () => void;
  onLongPress?: () => void;
};

function Quality({ quality }: { quality?: string }) {
  const { styles } = useStyles();
  if (quality !== MEDIA_QUALITY.HD && quality !== MEDIA_QUALITY.ORIGINAL) return null;
  return (
    <View style={styles.quality}>
      {quality === MEDIA_QUALITY.HD ? (
        <KivText type={TEXT_TYPE.TITLE_2} color={Colors.black}>
          HD
        </KivText>
      ) : (
        <KivIcon name="original-quality" size={Size.font12} color={Colors.black} />
      )}
    </View>
  );
}

/** One picture or video of a message. */
export const MediaTile = withMemo((props: Props) => {
  const { styles } = useStyles();
  const { media, index, delay, disable, progress, backgroundColor } = props;
  const { color } = readRecord<{ color?: string }>(media.metadata);
  const name = t(isVideo(media) ? 'common.video' : 'common.picture');
  return (
    <ButtonPreventDoubleClick
      ignoreHitSlop
      entering={delay === undefined ? undefined : FadeIn.delay(delay)}
      style={[styles.tile, !!backgroundColor && { backgroundColor }, props.style]}
      accessibilityLabel={`${name} ${index + 1}`}
      // It keeps its touches also while they do nothing.
      onPress={disable ? undefined : props.onPress}
      onLongPress={disable ? undefined : props.onLongPress}
    >
      <Animated.View
        ref={props.pictureRef}
        collapsable={false}
        style={[styles.picture, !!color && { backgroundColor: color }, props.getPictureStyle(index)]}
      >
        <KivImage source={media.urlBackground || media.uri} pictureBlur={media.urlBlur} style={styles.fill} />
        {disable && <View style={[styles.fill, styles.backdrop]} />}
        {isVideo(media) && <PlayMark />}
        {progress > 0 ? (
          <View style={styles.track}>
            <View style={[styles.progress, { width: `${Math.round(progress * 100)}%` }]} />
          </View>
        ) : (
          <Quality quality={media.mediaQuality} />
        )}
      </Animated.View>
    </ButtonPreventDoubleClick>
  );
});
