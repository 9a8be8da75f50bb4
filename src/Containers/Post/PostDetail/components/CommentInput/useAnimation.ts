import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useMemo, useState } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';

import { keyboard } from '@/Device/keyboard';
import { lifecycle } from '@/Device/lifecycle';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { useKeyboardShowEffect } from '@/HOOK/useKeyboard';
import type { StickerRecord } from '@/State/Sticker';
import { Device, Metrics, Size } from '@/Themes';

import type { FieldRef } from './types';

/** Points, and points in a second: the drag, or the quick pull, after which the panel changes its height. */
const FAR = 200;
const FLING = 200;
const OPENING = { duration: 500 };
/** The keyboard has come up by then. */
const KEYBOARD_RISING = 500;

/** The stickers take the place of the keyboard: of the highest one seen since the start. */
let highestKeyboard = 0;
const getDefaultHeight = () => Math.max(Size.sizeWidth(220), highestKeyboard);

type Options = {
  onChooseSticker: (sticker: StickerRecord) => void;
  inputRef: FieldRef;
};

/** Keeps the bar above the keyboard or the stickers, whichever is higher, and moves the stickers. */
export const useAnimation = (options: Options) => {
  const data = useDataToRef(options);
  const [isOpen, setIsOpen] = useState(false);
  const keyboardHeight = keyboard.useHeight();
  const fullHeight = Metrics.screenHeight - Metrics.headerHeight;
  /** The room under the bar while the stickers are there. */
  const heightOverlayKeyboard = useSharedValue(0);
  const heightContainerSticker = useSharedValue(fullHeight);
  /** How far the stickers stand below their place. */
  const translateY = useSharedValue(fullHeight);
  /** Whether the panel has taken its full height during the drag. */
  const hasRisen = useSharedValue(false);

  useKeyboardShowEffect((height) => {
    highestKeyboard = Math.max(highestKeyboard, height);
  });

  const { panGesture, minimize } = useMemo(() => {
    const isFull = () => {
      'worklet';
      return heightContainerSticker.get() === fullHeight;
    };
    const shrink = () => {
      'worklet';
      translateY.set(withTiming(0));
      heightContainerSticker.set(withTiming(heightOverlayKeyboard.get() + Size.width15));
    };
    const rise = () => {
      'worklet';
      translateY.set(withTiming(0, OPENING));
      heightContainerSticker.set(withTiming(fullHeight, OPENING));
    };
    const gesture = Gesture.Pan()
      .onStart(() => {
        hasRisen.set(false);
      })
      .onUpdate(({ translationY }) => {
        if (hasRisen.get() || (isFull() && translationY < 0)) return;
        if (!isFull() && translationY < -FAR) {
          hasRisen.set(true);
          rise();
        } else translateY.set(translationY);
      })
      .onEnd(({ translationY, velocityY }) => {
        if (hasRisen.get()) return;
        const isFling = Math.abs(velocityY) >= FLING;
        if (isFling && isFull()) shrink();
        else if (isFling && translationY < 0) rise();
        else translateY.set(withTiming(0));
      });
    return { panGesture: gesture, minimize: shrink };
  }, [fullHeight, translateY, heightContainerSticker, heightOverlayKeyboard, hasRisen]);

  const handlers = useHandlers({
    onOpenSticker() {
      const height = getDefaultHeight();
      // The bar stays where the keyboard held it.
      heightOverlayKeyboard.set(Math.max(heightOverlayKeyboard.get(), keyboardHeight.get()));
      keyboard.dismiss();
      if (translateY.get() >= heightContainerSticker.get()) {
        heightContainerSticker.set(height);
        translateY.set(height);
      }
      heightOverlayKeyboard.set(withTiming(height, OPENING));
      heightContainerSticker.set(withTiming(height, OPENING));
      translateY.set(withTiming(0, OPENING));
      setIsOpen(true);
    },
    /** The field has the focus: the keyboard rises over the place of the stickers. */
    onFocusInput() {
      translateY.set(fullHeight);
      heightOverlayKeyboard.set(withDelay(KEYBOARD_RISING, withTiming(0)));
      setIsOpen(false);
    },
    onChooseStickerInner(sticker: StickerRecord) {
      minimize();
      data.current.onChooseSticker(sticker);
      data.current.inputRef.current?.focus();
    },
    close() {
      translateY.set(withTiming(fullHeight));
      heightOverlayKeyboard.set(withTiming(0));
      setIsOpen(false);
    },
  });

  useFocusEffect(
    useCallback(() => {
      if (!isOpen) return;
      return lifecycle.onBack(() => {
        handlers.close();
        return true;
      });
    }, [isOpen, handlers]),
  );

  /** The row itself leaves some room below the field. */
  const systemBar = Math.max(0, Device.BOTTOM_BAR_HEIGHT - Size.width8);
  return {
    ...handlers,
    isOpen,
    panGesture,
    animatedStyleKeyboard: useAnimatedStyle(() => ({
      height: Math.max(systemBar, keyboardHeight.get(), heightOverlayKeyboard.get()),
    })),
    animatedStyleContainerSticker: useAnimatedStyle(() => ({
      height: heightContainerSticker.get(),
      transform: [{ translateY: translateY.get() }],
    })),
  };
};
