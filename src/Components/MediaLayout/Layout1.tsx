import { View } from 'react-native';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { VideoPlayerPreload } from '@/Components/VideoPlayerPreload';
import { MAX_PORTRAIT_RATIO_SHOW } from '@/Config/mediaRatios';
import { RESOURCE_TYPE } from '@/Config/posts';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { getImageRatio } from '@/Utils/mediaItem';

import { getMediaName } from './getMediaName';
import { MediaFrame } from './MediaFrame';
import { MediaItem } from './MediaItem';
import { useStyles } from './styles';
import type { LayoutMedia, LayoutProps, MediaLayoutProps } from './types';

const ACTION_BAR = { bottom: 16 };

/** Width by height; a medium of unknown size is shown as a square. */
const getShownRatio = ({ width = 0, height = 0, metadata }: LayoutMedia) =>
  Math.max((height > 0 && width / height) || getImageRatio({ metadata }), MAX_PORTRAIT_RATIO_SHOW);

type Props = LayoutProps & Pick<MediaLayoutProps, 'videoRef' | 'play' | 'viewable'>;

/** One medium in its own proportions; a video plays in place. */
export const Layout1 = withMemo((props: Props) => {
  const { medias, viewer, onPress, mediaStyle, videoRef, play, viewable } = props;
  const { styles } = useStyles();
  const [media] = medias;
  const box = [styles.single, { aspectRatio: getShownRatio(media) }];

  if (media.resourceType !== RESOURCE_TYPE.VIDEO) {
    return (
      <View style={box}>
        <MediaItem media={media} index={0} viewer={viewer} onPress={onPress} mediaStyle={mediaStyle} />
      </View>
    );
  }
  return (
    <MediaFrame viewer={viewer} index={0} style={box}>
      <ButtonPreventDoubleClick
        ignoreHitSlop
        accessibilityLabel={getMediaName(media, 0)}
        style={styles.fill}
        onPress={viewer?.onPressMedia(0) ?? (() => onPress?.(0))}
      />
      {/* Beside the press surface, not in it: screen readers reach both it and the mute button. */}
      <VideoPlayerPreload
        ref={videoRef}
        uri={media.url ?? ''}
        poster={media.urlBackground}
        posterBlur={media.urlBackground}
        style={styles.video}
        showProgress={false}
        showButtonPlay={false}
        alwaysShowIconVolume
        play={!!play && !!viewable}
        styleActionBar={ACTION_BAR}
        timeHideAction={500}
      />
    </MediaFrame>
  );
});
