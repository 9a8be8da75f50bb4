import { Image, type ImageProps } from 'expo-image';
import { useState } from 'react';
import { View } from 'react-native';

import { KivIcon } from '@/Components/KivIcon';
import { Size } from '@/Themes';

import { useStyles } from './styles';

type Props = { fallback?: number; fit: ImageProps['contentFit']; label?: string };

/** Stands for a picture that could not be loaded. In a very small one there is no room for the glyph. */
export function MissingPicture({ fallback, fit, label }: Props) {
  const { styles, dynamicColors } = useStyles();
  const [side, setSide] = useState(0);
  const size = Math.min(side / 2, Size.width24);
  return (
    <View
      style={[styles.picture, !fallback && styles.missing]}
      role="img"
      accessible={!!label}
      accessibilityLabel={label}
      onLayout={({ nativeEvent: { layout } }) => setSide(Math.min(layout.width, layout.height))}
    >
      {fallback ? (
        <Image source={fallback} contentFit={fit} style={styles.picture} />
      ) : (
        size >= Size.width10 && <KivIcon name="picture" size={size} color={dynamicColors.gray} />
      )}
    </View>
  );
}
