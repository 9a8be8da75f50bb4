import BottomSheet, { type BottomSheetBackgroundProps } from '@gorhom/bottom-sheet';
import { useEffect, useImperativeHandle, useMemo, useRef, useState } from 'react';
import { Pressable, View } from 'react-native';
import Animated, { interpolate, useAnimatedStyle, useSharedValue } from 'react-native-reanimated';

import { CoverableView } from '@/Device/coverable';
import { lifecycle } from '@/Device/lifecycle';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { Device, Size } from '@/Themes';

import { Guide } from './Guide';
import { Handle, LoweredContext } from './Handle';
import { useStyles } from './styles';
import type { PlaceSheetProps } from './types';
import { useSwipeGuide } from './useSwipeGuide';

const HANDLE_HEIGHT = Size.sizeWidth(44);

/** The library's own says of itself that it can be adjusted. */
const Background = ({ style }: BottomSheetBackgroundProps) => {
  const { styles } = useStyles();
  return <View style={[style, styles.background]} pointerEvents="none" />;
};

/** A map with a sheet over it that is either raised or lowered to its handle. */
export const PlaceSheet = withMemo((props: PlaceSheetProps) => {
  const { renderMap, overlay, children, topGap = 0, isLoweredAtFirst = false, onChange } = props;
  const { styles } = useStyles();
  const sheet = useRef<BottomSheet>(null);
  const ownIndex = useSharedValue(isLoweredAtFirst ? 0 : 1);
  const ownPosition = useSharedValue(0);
  const [isLowered, setIsLowered] = useState(isLoweredAtFirst);
  const { animatedIndex = ownIndex, animatedPosition = ownPosition } = props;
  const guide = useSwipeGuide(!!props.hasSwipeGuide);

  // The system's bar must not cover the handle.
  const lowered = Math.max(Size.width60, HANDLE_HEIGHT + Device.BOTTOM_BAR_HEIGHT);
  const snapPoints = useMemo(() => [lowered, '100%'], [lowered]);

  // The screen comes in first: its sheet holds most of it.
  const [isReady, setIsReady] = useState(false);
  useEffect(() => lifecycle.afterInteractions(() => setIsReady(true)), []);

  // The lowered sheet is a little higher than its handle.
  const contentStyle = useAnimatedStyle(() => ({
    opacity: interpolate(animatedIndex.get(), [0, 0.1], [0, 1], 'clamp'),
  }));

  const lower = () => sheet.current?.snapToIndex(0);
  useImperativeHandle(
    props.ref,
    () => ({
      lower,
      raise: () => sheet.current?.snapToIndex(1),
    }),
    [],
  );
  const settle = (index: number) => {
    // Without motion the library tells of the end alone.
    setIsLowered(index === 0);
    guide.noteIndex(index);
    onChange?.(index === 1);
  };

  return (
    <View style={styles.container}>
      <CoverableView isCovered={!isLowered} style={styles.content}>
        {renderMap(lowered)}
      </CoverableView>
      {!!overlay && (
        <CoverableView isCovered={!isLowered && !topGap} style={styles.overlay}>
          {overlay}
        </CoverableView>
      )}
      {isReady && (
        <LoweredContext value={isLowered}>
          <BottomSheet
            ref={sheet}
            index={isLoweredAtFirst ? 0 : 1}
            // As one element, which it is by itself, it would hide all that stands in it from screen readers.
            accessible={false}
            accessibilityRole="none"
            accessibilityLabel=""
            snapPoints={snapPoints}
            topInset={topGap}
            enableDynamicSizing={false}
            animatedIndex={animatedIndex}
            animatedPosition={animatedPosition}
            // Sideways moves belong to what stands in the sheet.
            activeOffsetY={[-5, 5]}
            failOffsetX={[-15, 15]}
            handleComponent={props.HandleComponent ?? Handle}
            backgroundComponent={Background}
            style={[styles.sheet, !props.isFlush && styles.lifted]}
            onAnimate={(_, index) => setIsLowered(index === 0)}
            onChange={settle}
          >
            <Animated.View style={[styles.content, contentStyle]}>
              <CoverableView isCovered={isLowered} style={styles.content}>
                {children}
              </CoverableView>
              {/* A press on the dimmed page does what the guide tells. */}
              {guide.isVisible && (
                <Pressable accessible={false} tabIndex={-1} style={styles.blocker} onPress={lower} />
              )}
            </Animated.View>
          </BottomSheet>
        </LoweredContext>
      )}
      {guide.isVisible && <Guide animatedIndex={animatedIndex} animatedPosition={animatedPosition} />}
    </View>
  );
});
