/*
 * Draws one medium at the size its column row gives it, as a video player or as a picture, with
 * the remove button on top. The index serves the spoken name alone; a removal hands back the
 * medium itself, so it does not depend on a place that may have changed since the row was drawn.
 */
import { View } from 'react-native';

import { KivIcon } from '@/Components/KivIcon';
import { KivImage } from '@/Components/KivImage';
import { getMediaName } from '@/Components/MediaLayout/getMediaName';
import { TouchableScale } from '@/Components/TouchableScale';
import { VideoPlayerPreload } from '@/Components/VideoPlayerPreload';
import { getColumnRow } from '@/HOOK/useMediaColumn';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Colors, Size } from '@/Themes';
import { isVideo, type MediaItem } from '@/Utils/mediaItem';

import { useStyles } from './MediaAllView.styles';

type Props = { media: MediaItem; index: number; onDelete: (media: MediaItem) => void };

/**
 * Kept outside the component so that the player gets the same object at each render.
 */
const ACTION_BAR = { bottom: 16 };

export const MediaRow = withMemo(({ media, index, onDelete }: Props) => {
  const { styles } = useStyles();
  // The order of choice differs: a video plays from `url` first and a picture loads from `uri`
  // first, each falling back on the other.
  const { uri, url, urlBackground } = media;
  const name = getMediaName(media, index);
  return (
    <View style={getColumnRow(media)}>
      {isVideo(media) ? (
        <VideoPlayerPreload
          // What the library calls a video is not always a file that can be played.
          uri={url || uri || ''}
          poster={urlBackground || uri}
          posterBlur={urlBackground || uri}
          styleActionBar={ACTION_BAR}
        />
      ) : (
        <KivImage source={uri || url} style={styles.fill} accessibilityLabel={name} />
      )}
      <TouchableScale
        style={styles.remove}
        accessibilityLabel={`${t('common.remove')}: ${name}`}
        onPress={() => onDelete(media)}
      >
        <KivIcon name="x-2" size={Size.width10} color={Colors.black} />
      </TouchableScale>
    </View>
  );
});
