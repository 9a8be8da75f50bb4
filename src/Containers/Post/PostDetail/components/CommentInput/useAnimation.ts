import { useMemo } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import type { FieldRef } from '@/Components/MentionInput';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { useKeyboardShowEffect } from '@/HOOK/useKeyboard';
import { PANEL_OPENING, usePanelRoom } from '@/HOOK/usePanelRoom';
import type { StickerRecord } from '@/State/Sticker';
import { Device, Metrics, Size } from '@/Themes';

/** Points, and points in a second: the drag, or the quick pull, after which the panel changes its height. */
const FAR = 200;
const FLING = 200;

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
  const fullHeight = Metrics.screenHeight - Metrics.headerHeight;
  const heightContainerSticker = useSharedValue(fullHeight);
  /** How far the stickers stand below their place. */
  const translateY = useSharedValue(fullHeight);
  const { isOpen, room, panelHeight, openPanel, giveWay } = usePanelRoom(() =>
    translateY.set(withTiming(fullHeight)),
  );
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
      heightContainerSticker.set(withTiming(panelHeight.get() + Size.width15));
    };
    const rise = () => {
      'worklet';
      translateY.set(withTiming(0, PANEL_OPENING));
      heightContainerSticker.set(withTiming(fullHeight, PANEL_OPENING));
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
  }, [fullHeight, translateY, heightContainerSticker, panelHeight, hasRisen]);

  const handlers = useHandlers({
    onOpenSticker() {
      const height = getDefaultHeight();
      if (translateY.get() >= heightContainerSticker.get()) {
        heightContainerSticker.set(height);
        translateY.set(height);
      }
      openPanel(height);
      heightContainerSticker.set(withTiming(height, PANEL_OPENING));
      translateY.set(withTiming(0, PANEL_OPENING));
    },
    /** The field has the focus: the keyboard rises over the place of the stickers. */
    onFocusInput() {
      translateY.set(fullHeight);
      giveWay();
    },
    onChooseStickerInner(sticker: StickerRecord) {
      minimize();
      data.current.onChooseSticker(sticker);
      data.current.inputRef.current?.focus();
    },
  });

  /** The row itself leaves some room below the field. */
  const systemBar = Math.max(0, Device.BOTTOM_BAR_HEIGHT - Size.width8);
  return {
    ...handlers,
    isOpen,
    panGesture,
    animatedStyleKeyboard: useAnimatedStyle(() => ({
      height: Math.max(systemBar, room.get()),
    })),
    animatedStyleContainerSticker: useAnimatedStyle(() => ({
      height: heightContainerSticker.get(),
      transform: [{ translateY: translateY.get() }],
    })),
  };
};
