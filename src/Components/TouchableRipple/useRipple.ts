import { Gesture } from 'react-native-gesture-handler';
import Animated, {
  measure,
  useAnimatedRef,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

const SPREAD_MS = 1000;
/** The gesture library's own limit is half a second: a slower tap would count as none. */
const SLOWEST_PRESS_MS = 10_000;

/** A circle that spreads from the touched point until it covers the view, all off the script thread. */
export const useRipple = (press: () => void) => {
  const containerRef = useAnimatedRef<Animated.View>();
  const centre = useSharedValue({ x: 0, y: 0 });
  const radius = useSharedValue(0);
  const scale = useSharedValue(0);
  const opacity = useSharedValue(1);

  const tap = Gesture.Tap()
    .maxDuration(SLOWEST_PRESS_MS)
    .onBegin(({ x, y }) => {
      const size = measure(containerRef);
      if (!size) return;
      radius.set(Math.hypot(size.width, size.height));
      centre.set({ x, y });
      opacity.set(1);
      scale.set(0);
      scale.set(withTiming(1, { duration: SPREAD_MS }));
    })
    .onStart(() => scheduleOnRN(press))
    .onFinalize(() => opacity.set(withTiming(0)));

  const rippleStyle = useAnimatedStyle(() => {
    const r = radius.get();
    const { x, y } = centre.get();
    return {
      width: 2 * r,
      height: 2 * r,
      borderRadius: r,
      opacity: opacity.get(),
      transform: [{ translateX: x - r }, { translateY: y - r }, { scale: scale.get() }],
    };
  });
  return { containerRef, tap, rippleStyle };
};
