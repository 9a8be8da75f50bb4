/*
 * Draws a fixed mark over the photo from plain views: a shade, the frame, and a shade again, one
 * after another in the cover. The frame holds the grid lines and, drawn after them, the four
 * corners. It keeps no state; the caller gives the frame's size and the style that shows or hides
 * the grid.
 */
import { View } from 'react-native';
import Animated from 'react-native-reanimated';

import type { AnimatedViewStyle } from '@/Components/KivText';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import type { Size } from '@/Utils/mediaSizes';

import { useStyles } from '../CropSingleImage.styles';

/**
 * `frame` is used as a style as it is, so its width and height are the size of the opening in
 * points. `gridStyle` goes on the wrapper of the grid alone, which leaves the corners and the
 * shade visible when the grid fades.
 */
type Props = { frame: Size; gridStyle: AnimatedViewStyle };

/** The frame over the photo: its corners, the shade around it, and a grid while the fingers are at work. */
export const MarkView = withMemo(({ frame, gridStyle }: Props) => {
  const { styles } = useStyles();
  return (
    <View style={styles.cover}>
      <View style={styles.shade} />
      <View style={frame}>
        <Animated.View style={[styles.fill, gridStyle]}>
          <View style={styles.faint}>
            <View style={styles.grid} />
            <View style={styles.firstColumn} />
            <View style={styles.secondColumn} />
            <View style={styles.firstRow} />
            <View style={styles.secondRow} />
          </View>
        </Animated.View>
        <View style={styles.topLeft} />
        <View style={styles.topRight} />
        <View style={styles.bottomLeft} />
        <View style={styles.bottomRight} />
      </View>
      <View style={styles.shade} />
    </View>
  );
});
