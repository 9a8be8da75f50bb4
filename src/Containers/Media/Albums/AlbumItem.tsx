/*
 * Draws one album as a row: thumbnail, title, number of assets, and a tick if it is the chosen
 * one. It keeps no state: the parent decides about the selection and learns of a press through the
 * album's id.
 */
import { View } from 'react-native';

import { KivIcon } from '@/Components/KivIcon';
import { KivText } from '@/Components/KivText';
import { Media } from '@/Components/Media';
import { TouchableScale } from '@/Components/TouchableScale';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import type { LibraryAlbum } from '@/State/MediaPicker';
import { Size, TEXT_TYPE } from '@/Themes';

import { useStyles } from './Albums.styles';

/**
 * The id is passed to onPress, so the list can give the same function to its rows instead of a new
 * closure for each album.
 */
type Props = { item: LibraryAlbum; isSelected: boolean; onPress: (id: string) => void };

export const AlbumItem = withMemo(({ item, isSelected, onPress }: Props) => {
  const { styles, dynamicColors } = useStyles();
  // Announced as a radio button, because one album is chosen out of many. The label joins title
  // and count, as in "Holidays, 12", so that both are read in one go.
  return (
    <TouchableScale
      style={styles.item}
      accessibilityRole="radio"
      aria-checked={isSelected}
      accessibilityLabel={`${item.title}, ${item.assetCount}`}
      onPress={() => onPress(item.id)}
    >
      <Media url={item.thumbnail} mediaStyle={styles.thumbnail} />
      <View style={styles.texts}>
        <KivText type={TEXT_TYPE.HEADING_4} numberOfLines={1} style={styles.title}>
          {item.title}
        </KivText>
        <KivText type={TEXT_TYPE.TITLE_1} numberOfLines={1} style={styles.count}>
          {item.assetCount}
        </KivText>
      </View>
      {isSelected && <KivIcon name="tick-outline" size={Size.font16} color={dynamicColors.azureRadiance} />}
    </TouchableScale>
  );
});
