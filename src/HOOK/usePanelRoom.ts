import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useDerivedValue, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';

import { keyboard } from '@/Device/keyboard';
import { lifecycle } from '@/Device/lifecycle';

import { useDataToRef } from './useDataToRef';
import { useHandlers } from './useHandlers';

export const PANEL_OPENING = { duration: 500 };
/** How long the keyboard takes to come up, in milliseconds. */
const KEYBOARD_RISING = 500;

/**
 * The room that a bar with a text field needs below it: for the keyboard, or for the panel of stickers that takes
 * its place. The system's "back" closes the panel.
 */
export const usePanelRoom = (onClose?: () => void) => {
  const [isOpen, setIsOpen] = useState(false);
  const keyboardHeight = keyboard.useHeight();
  const panelHeight = useSharedValue(0);
  const latest = useDataToRef(onClose);

  const handlers = useHandlers({
    openPanel(height: number) {
      // The bar stays where the keyboard held it.
      panelHeight.set(Math.max(panelHeight.get(), keyboardHeight.get()));
      keyboard.dismiss();
      panelHeight.set(withTiming(height, PANEL_OPENING));
      setIsOpen(true);
    },
    /** The field has the focus: the keyboard rises over the place of the panel. */
    giveWay() {
      panelHeight.set(withDelay(KEYBOARD_RISING, withTiming(0)));
      setIsOpen(false);
    },
    closePanel() {
      latest.current?.();
      panelHeight.set(withTiming(0));
      setIsOpen(false);
    },
  });

  useFocusEffect(
    useCallback(() => {
      if (!isOpen) return;
      return lifecycle.onBack(() => {
        handlers.closePanel();
        return true;
      });
    }, [isOpen, handlers]),
  );

  const room = useDerivedValue(() => Math.max(keyboardHeight.get(), panelHeight.get()));
  return { ...handlers, isOpen, room, panelHeight };
};
