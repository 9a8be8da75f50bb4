import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { useSharedValue, type SharedValue } from 'react-native-reanimated';

import { stepwise } from '@/Device/stepwise';

import { useDataToRef } from './useDataToRef';
import { useHandlers } from './useHandlers';
import { takeCorrection } from './useListPlace';

type ScrollEvent = NativeSyntheticEvent<Pick<NativeScrollEvent, 'contentOffset'>>;

type Options = {
  /** Follows whether the bar is shown, for views that move with it. */
  showValue?: SharedValue<boolean>;
  /** The room that the list leaves for bars above it. They stay until it is scrolled away, or a gap would show. */
  headRoom?: number;
};

/**
 * Hides the tab bar while a list moves towards its end and shows it again on the way back. It stays for those who
 * could not reach it then.
 */
export const useScrollToggleTabBarBottom = ({ showValue, headRoom = 0 }: Options = {}) => {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const ownValue = useSharedValue(false);
  const data = useDataToRef({ navigation, showValue: showValue ?? ownValue, headRoom });
  const latest = useRef({ offset: 0, isVisible: true });

  const toggle = (isVisible: boolean) => {
    if (isVisible === latest.current.isVisible) return;
    latest.current.isVisible = isVisible;
    data.current.navigation.setParams({ tabBarVisible: isVisible });
    data.current.showValue.set(isVisible);
  };

  const toggleTabBarBottomHandlers = useHandlers({
    ON_SHOW: () => toggle(true),
    ON_SCROLL: ({ nativeEvent }: ScrollEvent) => {
      const { y } = nativeEvent.contentOffset;
      const { offset } = latest.current;
      const isAtHead = y <= 0 || y < data.current.headRoom;
      if (takeCorrection(y)) {
        // A list that has gone to its top by itself cannot be pulled back to its bars.
        if (isAtHead) toggle(true);
        latest.current.offset = y;
      } else if (y < 0) toggle(true);
      else if (y !== offset) {
        toggle(y < offset || isAtHead || stepwise.isInUse());
        latest.current.offset = y;
      }
    },
  });
  return { toggleTabBarBottomHandlers };
};
