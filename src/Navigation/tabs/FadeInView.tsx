import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { useAppSelector } from '@/HOOK/useAppStore';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { NavigationSelectors } from '@/State/Navigation';

const DISTANCE = 30;
const ENTERING_TIME = 200;

type Props = { /** The tab's place in the bar, from 0. */ routeIndex: number; children: ReactNode };

/** Lets a tab's content come in from the side on which its tab lies, seen from the tab before. */
export const FadeInView = withMemo(({ routeIndex, children }: Props) => {
  const activeTab = useAppSelector(NavigationSelectors.selectActiveTabBarBottom);
  const opacity = useSharedValue(0);
  const offset = useSharedValue(DISTANCE);
  const style = useAnimatedStyle(() => ({
    opacity: opacity.get(),
    transform: [{ translateX: offset.get() }],
  }));

  useEffect(() => {
    if (activeTab === routeIndex) return;
    opacity.set(withTiming(0));
    offset.set(withTiming(activeTab > routeIndex ? -DISTANCE : DISTANCE));
  }, [activeTab, routeIndex, opacity, offset]);

  // Stands below: a tab in front is seen, whatever tab was chosen in the bar.
  useFocusEffect(
    useCallback(() => {
      opacity.set(withTiming(1));
      offset.set(withTiming(0, { duration: ENTERING_TIME }));
    }, [opacity, offset]),
  );

  return <Animated.View style={[styles.scene, style]}>{children}</Animated.View>;
});

const styles = StyleSheet.create({ scene: { flex: 1 } });
