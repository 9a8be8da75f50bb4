import { useEffect, useState } from 'react';

import { keyboard } from '@/Device/keyboard';

import { useDataToRef } from './useDataToRef';

type HeightHandler = (height: number) => void;

/** A browser reports neither showing nor hiding. */
export const useKeyboardShowEffect = (didShow: HeightHandler) => {
  const data = useDataToRef(didShow);
  useEffect(() => keyboard.onShow((height) => data.current(height)), [data]);
};

export const useKeyboardHideEffect = (didHide: HeightHandler) => {
  const data = useDataToRef(didHide);
  useEffect(() => keyboard.onHide(() => data.current(0)), [data]);
};

/** The height of the keyboard, 0 while it is hidden. */
export const useKeyboard = (onShow?: HeightHandler, onHide?: HeightHandler) => {
  const [height, setHeight] = useState(0);
  useKeyboardShowEffect((shown) => {
    setHeight(shown);
    onShow?.(shown);
  });
  useKeyboardHideEffect(() => {
    setHeight(0);
    onHide?.(0);
  });
  return [height] as const;
};
