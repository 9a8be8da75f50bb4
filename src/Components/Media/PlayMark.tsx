import { View } from 'react-native';

import { KivIcon } from '@/Components/KivIcon';
import { Colors, Size, Styles } from '@/Themes';

import { useStyles } from './styles';

/** Tells that the picture under it is a video. */
export function PlayMark({ size = 45 }: { size?: number }) {
  const { styles } = useStyles();
  return (
    <View pointerEvents="none" style={styles.cover}>
      <View style={[styles.playMark, Styles.circle(Size.sizeWidth(size))]}>
        <KivIcon name="triangle" size={Size.width25} color={Colors.white} />
      </View>
    </View>
  );
}
