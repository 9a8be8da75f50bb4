/*
 * Draws one photo or video of the library as a checkbox that can be pressed. The tile holds no
 * choice of its own: a tap hands `item` back through `onPress`, and the result returns as new
 * props. Over the picture lie up to three layers: the length of a video, the dimming of a chosen
 * tile, and in the corner either its number or an error mark.
 */
import { ActivityIndicator, View } from 'react-native';

import { KivIcon } from '@/Components/KivIcon';
import { KivText } from '@/Components/KivText';
import { Media } from '@/Components/Media';
import { PictureShade } from '@/Components/PictureShade';
import { TouchableScale } from '@/Components/TouchableScale';
import { MEDIA_PICKER_TYPE } from '@/Config/mediaPicker';
import { FORMAT_DATE } from '@/Constants/dateFormats';
import { HIT_SLOP_DEFAULT } from '@/Constants/press';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import type { LibraryMedia } from '@/State/MediaPicker';
import { Colors, Size, TEXT_TYPE } from '@/Themes';
import { formatDate } from '@/Utils/dates';
import { secondToTime } from '@/Utils/durations';

import { useStyles } from '../MediasByAlbum.styles';

type Props = {
  item: LibraryMedia;
  /** Its place among the chosen ones; -1 for one that is not chosen. */
  selectedIndex: number;
  /**
   * Marks the tile as busy whether or not it is chosen, but the spinner sits inside the dimmed
   * layer and so needs `selectedIndex` to be 0 or more as well.
   */
  isMeasuring: boolean;
  /**
   * The error icon takes the place of the number, so a chosen tile with an error is still dimmed
   * but shows no position.
   */
  isError: boolean;
  onPress: (item: LibraryMedia) => void;
};

export const MediaTile = withMemo(({ item, selectedIndex, isMeasuring, isError, onPress }: Props) => {
  const { styles } = useStyles();
  const isVideo = item.mediaType === MEDIA_PICKER_TYPE.VIDEO;
  // The index counts from 0, so a plain truth test would miss the first chosen one. The badge adds
  // one: index 0 is shown as 1.
  const isSelected = selectedIndex >= 0;
  const duration = isVideo ? secondToTime(item.duration) : '';
  const date = formatDate(item.creationTime, FORMAT_DATE());
  // A photo has an empty `duration`, which `filter(Boolean)` drops, so its label joins two parts
  // and has no stray comma; a video's can have three.
  const label = [t(isVideo ? 'common.video' : 'common.picture'), duration, date].filter(Boolean).join(', ');

  // The guard against double clicks is off, since two quick taps on a tile mean choosing it and
  // taking it back.
  return (
    <TouchableScale
      isPreventDoubleClick={false}
      hitSlop={HIT_SLOP_DEFAULT}
      style={styles.item}
      accessibilityRole="checkbox"
      aria-checked={isSelected}
      aria-busy={isMeasuring}
      accessibilityLabel={label}
      onPress={() => onPress(item)}
    >
      <Media url={item.urlBackground} resourceType={item.resourceType} mediaStyle={styles.picture}>
        {isVideo && (
          <PictureShade style={styles.foot}>
            <KivText type={TEXT_TYPE.BUTTON_2} style={styles.duration}>
              {duration}
            </KivText>
          </PictureShade>
        )}
        {isSelected && (
          <View style={styles.dimmed}>{isMeasuring && <ActivityIndicator color={Colors.white} />}</View>
        )}
        {isSelected && !isError && (
          <View style={styles.badge}>
            <View style={styles.number}>
              <KivText type={TEXT_TYPE.TITLE_2} style={styles.numberText}>
                {selectedIndex + 1}
              </KivText>
            </View>
          </View>
        )}
        {isError && (
          <View style={styles.tooLarge}>
            <KivIcon name="info-1" size={Size.font18} color={Colors.vividRed} />
          </View>
        )}
      </Media>
    </TouchableScale>
  );
});
