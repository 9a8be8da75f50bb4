import { View } from 'react-native';

import { KivText } from '@/Components/KivText';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { formatDistance } from '@/State/Location';
import { Colors, KivStyleSheet, TEXT_TYPE } from '@/Themes';

const styles = KivStyleSheet.create({
  tag: {
    position: 'absolute',
    top: 10,
    left: 8,
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: 10,
    _backgroundColor: Colors.black06,
  },
});

/** How far away a place is, in metres; stands on its picture. */
export const DistanceTag = withMemo(({ distance }: { distance?: number | null }) =>
  distance ? (
    // Android lets no press through a text itself.
    <View style={styles.tag} pointerEvents="none">
      <KivText type={TEXT_TYPE.TAG} color="#FFFFFF">
        {formatDistance(distance)}
      </KivText>
    </View>
  ) : null,
);
