import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useMemo } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { useSystemBack } from '@/HOOK/useSystemBack';
import { removeScreens } from '@/Utils/navigationState';

/** Points in a second: only a quick pull closes the sheet, a slow one springs back however far it went. */
const FLING = 500;

type Options = {
  height: number;
  /** How dark the screen behind it gets, from 0 to 1. */
  dimming: number;
  canRise: boolean;
};

/** The way of a sheet up from the lower edge, under the finger, and back. */
export const useSheet = ({ height, dimming, canRise }: Options) => {
  const navigation = useNavigation();
  const { name, key } = useRoute();
  /** How far it stands below its place. */
  const translateY = useSharedValue(height);

  useEffect(() => {
    translateY.set(withTiming(0));
  }, [translateY]);

  const { close, panGesture } = useMemo(() => {
    // One for another record may lie below.
    const leave = () => removeScreens(navigation, [name], (_, own) => own === key);
    const slideOut = () => {
      'worklet';
      translateY.set(withTiming(height));
      // The navigator draws it until it is out of sight. What lies beneath can be pressed at once.
      scheduleOnRN(leave);
    };
    const lowest = canRise ? -height : 0;
    return {
      close: slideOut,
      panGesture: Gesture.Pan()
        .onUpdate(({ translationY }) => translateY.set(Math.max(lowest, translationY)))
        .onEnd(({ velocityY }) => {
          if (velocityY > FLING) slideOut();
          else translateY.set(withTiming(0));
        }),
    };
  }, [navigation, name, key, translateY, height, canRise]);

  useSystemBack(close);

  return {
    close,
    panGesture,
    sheetStyle: useAnimatedStyle(() => ({ transform: [{ translateY: translateY.get() }] })),
    backdropStyle: useAnimatedStyle(() => ({
      opacity: Math.min(1, 1 - translateY.get() / height) * dimming,
    })),
  };
};
