import Animated, { interpolate, useAnimatedStyle, type SharedValue } from 'react-native-reanimated';

import { KivIcon } from '@/Components/KivIcon';
import { TouchableScale } from '@/Components/TouchableScale';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Colors, Size } from '@/Themes';

import { useStyles } from '../CreateAndUpdatePlan.styles';

type Props = {
  /** From 0 to 1, as the row is swiped aside. */
  progress: SharedValue<number>;
  /** What the place is called. */
  name: string;
  onPress: () => void;
};

const START = Size.sizeWidth(85);

/** Takes a place out of the plan. */
export const SwipeableTask = withMemo(({ progress, name, onPress }: Props) => {
  const { styles } = useStyles();
  const slideStyle = useAnimatedStyle(() => ({
    transform: [{ translateX: interpolate(progress.get(), [0, 1], [START, 0]) }],
  }));
  return (
    <Animated.View style={[styles.delete, slideStyle]}>
      <TouchableScale
        style={styles.deleteButton}
        accessibilityLabel={`${t('common.delete')}, ${name}`}
        onPress={onPress}
      >
        <KivIcon name="trash" size={Size.width24} color={Colors.white} aria-hidden />
      </TouchableScale>
    </Animated.View>
  );
});
