import { useEffect, useRef } from 'react';
import { Text } from 'react-native';
import type { PressTextProps } from './types';

const LONG_PRESS_MS = 500;

/** The click that ends a long press belongs to it, also when it lands on a link inside the text. */
function dropNextClick() {
  const drop = (event: Event) => event.stopPropagation();
  const forget = () => window.removeEventListener('click', drop, true);
  window.addEventListener('click', drop, { capture: true, once: true });
  window.addEventListener('pointerdown', forget, { capture: true, once: true });
}

/** The browser's text knows neither long presses nor the Enter key. */
export function PressText({ onPress, onLongPress, ...props }: PressTextProps) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const stop = () => clearTimeout(timer.current);
  useEffect(() => stop, []);

  const start = () => {
    stop();
    timer.current = setTimeout(() => {
      dropNextClick();
      onLongPress?.();
    }, LONG_PRESS_MS);
  };
  const timing = onLongPress && {
    // As on phones: what lies around the text does not take the same press for a long one of its own.
    onStartShouldSetResponder: () => true,
    onMouseDown: start,
    onMouseUp: stop,
    onMouseLeave: stop,
    onTouchStart: start,
    onTouchEnd: stop,
    onTouchMove: stop,
  };
  const keys = onPress && {
    onKeyDown: (event: KeyboardEvent) => {
      if (event.key !== 'Enter') return;
      event.stopPropagation();
      onPress();
    },
  };
  return <Text {...props} {...timing} {...keys} onPress={onPress && (() => onPress())} />;
}
