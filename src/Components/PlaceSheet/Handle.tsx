import { useBottomSheet, type BottomSheetHandleProps } from '@gorhom/bottom-sheet';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import Animated, { interpolate, useAnimatedStyle } from 'react-native-reanimated';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';

import { useStyles } from './styles';

export type HandleProps = Pick<BottomSheetHandleProps, 'animatedIndex'> & {
  /** Stands below the bars, such as a row of chips. */
  children?: ReactNode;
};

const TILT = 24;

/** The upper edge of the sheet: an arrow that shows where a press moves it. */
export const Handle = withMemo(({ animatedIndex, children }: HandleProps) => {
  const { styles } = useStyles();
  const { snapToIndex } = useBottomSheet();
  const leftStyle = useAnimatedStyle(() => ({
    transform: [{ rotate: `${interpolate(animatedIndex.get(), [0, 1], [-TILT, TILT], 'clamp')}deg` }],
  }));
  const rightStyle = useAnimatedStyle(() => ({
    transform: [{ rotate: `${interpolate(animatedIndex.get(), [0, 1], [TILT, -TILT], 'clamp')}deg` }],
  }));
  return (
    <View>
      <ButtonPreventDoubleClick
        ignoreHitSlop
        activeOpacity={1}
        accessibilityLabel={t('common.map')}
        style={styles.handle}
        onPress={() => snapToIndex(animatedIndex.get() > 0.5 ? 0 : 1)}
      >
        <View style={styles.chevron}>
          <Animated.View style={[styles.bar, styles.leftBar, leftStyle]} />
          <Animated.View style={[styles.bar, rightStyle]} />
        </View>
      </ButtonPreventDoubleClick>
      {children}
    </View>
  );
});
