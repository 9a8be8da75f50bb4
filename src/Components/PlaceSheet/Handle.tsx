import { useBottomSheet, type BottomSheetHandleProps } from '@gorhom/bottom-sheet';
import { createContext, useContext, useRef, type ReactNode } from 'react';
import { View } from 'react-native';
import Animated, { interpolate, useAnimatedStyle } from 'react-native-reanimated';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { CoverableView } from '@/Device/coverable';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';

import { useStyles } from './styles';

type HandleProps = Pick<BottomSheetHandleProps, 'animatedIndex'> & {
  /** Stands below the bars, such as a row of chips. */
  children?: ReactNode;
};

/** Whether only the handle of the sheet is to be seen, or about to be. */
export const LoweredContext = createContext(false);

const TILT = 24;
const STILL = 0.02;

/** The upper edge of the sheet: an arrow that shows where a press moves it. */
export const Handle = withMemo(({ animatedIndex, children }: HandleProps) => {
  const { styles } = useStyles();
  const { snapToIndex } = useBottomSheet();
  const isLowered = useContext(LoweredContext);
  const pressedAt = useRef(0);
  const press = () => {
    const index = animatedIndex.get();
    // In a browser the end of a drag is a press too.
    if (Math.abs(index - pressedAt.current) < STILL) snapToIndex(index > 0.5 ? 0 : 1);
  };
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
        onPressIn={() => (pressedAt.current = animatedIndex.get())}
        onPress={press}
      >
        <View style={styles.chevron}>
          <Animated.View style={[styles.bar, styles.leftBar, leftStyle]} />
          <Animated.View style={[styles.bar, rightStyle]} />
        </View>
      </ButtonPreventDoubleClick>
      <CoverableView isCovered={isLowered}>{children}</CoverableView>
    </View>
  );
});
