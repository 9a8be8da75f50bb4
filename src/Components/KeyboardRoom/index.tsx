import { useContext, useEffect } from 'react';
import { TextInput, View } from 'react-native';

import { useKeyboard } from '@/HOOK/useKeyboard';
import { ListPlaceContext } from '@/HOOK/useListPlace';
import { Metrics, Size } from '@/Themes';
import { measureInFrame } from '@/Utils/measureInFrame';

/** The foot of a list with fields in it: they can be scrolled above the keyboard, and the one in use goes there. */
export const KeyboardRoom = () => {
  const list = useContext(ListPlaceContext);
  const [height] = useKeyboard();
  useEffect(() => {
    const field = height > 0 && TextInput.State.currentlyFocusedInput();
    if (!field) return;
    measureInFrame(field as View, ([, , , fieldHeight, , top]) => {
      const hidden = top + fieldHeight + Size.width20 - (Metrics.screenHeight - height);
      if (hidden > 0) list?.follow(hidden, top);
    });
  }, [height, list]);
  return <View style={{ height: Math.max(0, height - Metrics.bottomTabBarHeight) }} />;
};
