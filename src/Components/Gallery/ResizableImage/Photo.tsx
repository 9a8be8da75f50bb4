import { useState } from 'react';
import { View } from 'react-native';
import { FadeIn } from 'react-native-reanimated';

import { KivImage } from '@/Components/KivImage';
import { Loading } from '@/Components/Loading';
import { getMediaName } from '@/Components/MediaLayout/getMediaName';
import { Colors } from '@/Themes';
import type { MediaItem } from '@/Utils/mediaItem';

import type { Size } from '../motion';
import { useStyles } from '../styles';

type Props = { item: MediaItem; index: number; onSize: (size: Size) => void };

/** The spinner appears late: most pictures have loaded by then. */
const APPEAR = FadeIn.delay(400);

export function Photo({ item, index, onSize }: Props) {
  const { styles } = useStyles();
  const [isWaiting, setWaiting] = useState(true);
  const { url, urlBackground, urlOptimize, urlBlur, uri } = item;
  return (
    // In a browser the picture itself would follow the mouse.
    <View pointerEvents="none" style={styles.fill}>
      <KivImage
        source={urlOptimize || url || urlBackground || urlBlur || uri}
        // What the tile has shown is there already.
        pictureBlur={urlBackground || url || urlBlur}
        resizeMode="contain"
        style={styles.fill}
        accessibilityLabel={getMediaName(item, index)}
        onLoad={({ nativeEvent: { width, height } }) => {
          setWaiting(false);
          if (width > 0 && height > 0) onSize({ width, height });
        }}
        onError={() => setWaiting(false)}
      />
      <Loading isLoading={isWaiting} color={Colors.white} entering={APPEAR} />
    </View>
  );
}
