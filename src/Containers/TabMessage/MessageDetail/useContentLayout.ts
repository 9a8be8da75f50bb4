import { Easing, useAnimatedStyle, withTiming, type SharedValue } from 'react-native-reanimated';

import { IS_IOS } from '@/Constants/platform';
import { Device } from '@/Themes';

import { getHeaderHeight, MESSAGE_STICKER_CONTAINER_HEIGHT, REPLY_CONTAINER_HEIGHT } from './sizes';

type Options = {
  /** 0, or minus the height of the keyboard or of the panel of stickers. */
  sharedTranslateY: SharedValue<number>;
  isReplyingSharedValue: SharedValue<boolean>;
  isDarkMode: boolean;
  isSystem: boolean;
  containerInputHeight: number;
};

/**
 * Lifts the messages and the input above the keyboard. Header and input are translucent in the light scheme, and
 * the list runs on behind them; in the dark one it stands between them.
 */
export const useContentLayout = (options: Options) => {
  const { sharedTranslateY, isReplyingSharedValue, isDarkMode, isSystem, containerInputHeight } = options;
  const bar = Device.BOTTOM_BAR_HEIGHT;
  const headerHeight = isDarkMode ? getHeaderHeight() : 0;
  const inputHeight = isDarkMode && !isSystem ? containerInputHeight : 0;
  const below = inputHeight + (isSystem ? 0 : MESSAGE_STICKER_CONTAINER_HEIGHT);

  return useAnimatedStyle(() => {
    const lift = Math.max(-sharedTranslateY.get(), bar);
    const paddingBottom = (isReplyingSharedValue.get() ? REPLY_CONTAINER_HEIGHT : 0) + below;
    const timing = { duration: 500, easing: Easing.bezier(0.38, 0.7, 0.125, 1) };
    return {
      // It follows the keyboard itself, which is on its way already.
      transform: [{ translateY: -lift }],
      paddingTop: lift + headerHeight,
      paddingBottom: IS_IOS ? withTiming(paddingBottom, timing) : paddingBottom,
    };
  }, [bar, headerHeight, below]);
};
