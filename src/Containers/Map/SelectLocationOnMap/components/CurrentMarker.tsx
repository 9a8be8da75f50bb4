import { Image, View } from 'react-native';

import { withMemo } from '@/HOOK/wrappers/withMemo';
import { Images } from '@/Themes';

import { useStyles } from '../SelectLocationOnMap.styles';

/** Its tip stands on the middle of the map. */
export const CurrentMarker = withMemo(() => {
  const { styles } = useStyles();
  return (
    <View style={styles.middle} pointerEvents="none">
      <Image source={Images.createPositionMarkerIcon} style={styles.pin} alt="" />
    </View>
  );
});
