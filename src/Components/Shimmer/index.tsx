import { LinearGradient } from 'expo-linear-gradient';
import { useEffect } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated';

import { useColors, useIsDarkMode } from '@/HOOK/useColors';

/** A rounded box of the drawing, in points. */
export type ShimmerShape = { x: number; y: number; width: number; height: number; radius: number };

type ShimmerProps = {
  width: number;
  height: number;
  shapes: ShimmerShape[];
  /** Seconds of one sweep. */
  speed: number;
  /** Pause between two sweeps as a part of one. */
  interval: number;
  style?: StyleProp<ViewStyle>;
};

/** The light grey of the shapes would shine out of a dark screen. */
const DIMMED = { opacity: 0.15 };

const ACROSS = { start: { x: 0, y: 0 }, end: { x: 1, y: 0 } };

type ShapeProps = { shape: ShimmerShape; canvasWidth: number; progress: SharedValue<number> };

/** Shows its own part of the band that runs over the whole drawing. */
const Shape = ({ shape, canvasWidth, progress }: ShapeProps) => {
  const { concrete, alto } = useColors();
  const { x, y, radius, ...size } = shape;
  const band = useAnimatedStyle(() => ({
    transform: [{ translateX: (progress.get() * 2 - 1) * canvasWidth - x }],
  }));
  const place = { position: 'absolute', left: x, top: y, overflow: 'hidden' } as const;
  return (
    <View style={[place, size, { borderRadius: radius, backgroundColor: concrete }]}>
      <Animated.View style={[{ width: canvasWidth, height: '100%' }, band]}>
        <LinearGradient {...ACROSS} colors={[concrete, alto, concrete]} style={StyleSheet.absoluteFill} />
      </Animated.View>
    </View>
  );
};

/** Draws shapes in place of what is still loading, with a band that sweeps over them. */
export const Shimmer = ({ width, height, shapes, speed, interval, style }: ShimmerProps) => {
  const isDarkMode = useIsDarkMode();
  const progress = useSharedValue(0);
  useEffect(() => {
    const duration = speed * 1000 * (1 + interval);
    // The pause is the end of the way, when the band has left the drawing.
    const easing = (part: number) => {
      'worklet';
      return Math.min(1, part * (1 + interval));
    };
    progress.set(withRepeat(withTiming(1, { duration, easing }), -1));
  }, [interval, progress, speed]);
  return (
    <View aria-hidden style={[{ width, height }, isDarkMode && DIMMED, style]}>
      {shapes.map((shape) => (
        <Shape key={`${shape.x},${shape.y}`} shape={shape} canvasWidth={width} progress={progress} />
      ))}
    </View>
  );
};
