import { View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';

import { KivImage } from '@/Components/KivImage';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import type { Size } from '@/Utils/mediaSizes';

import type { Placement } from '../cropArea';
import { useStyles } from '../CropSingleImage.styles';
import { useCropGestures } from '../useCropGestures';
import { MarkView } from './MarkView';

type Props = {
  uri?: string | null;
  frame: Size;
  /** The size at which the photo is shown before any zoom. */
  shown: Size;
  onPlace: (placement: Placement) => void;
};

/** A photo behind a frame. Fingers may be anywhere on it: the frame of a cover is low. */
export const ImageCropped = withMemo(({ uri, frame, shown, onPlace }: Props) => {
  const { styles } = useStyles();
  const { gesture, onLayout, photoStyle, gridStyle } = useCropGestures(frame, shown, onPlace);
  return (
    <GestureDetector gesture={gesture}>
      <View collapsable={false} style={styles.surface} onLayout={onLayout}>
        <Animated.View style={[shown, photoStyle]}>
          <KivImage source={uri} style={styles.fill} />
        </Animated.View>
        <MarkView frame={frame} gridStyle={gridStyle} />
      </View>
    </GestureDetector>
  );
});
