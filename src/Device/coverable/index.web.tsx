import { useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';

import type { CoverableView as Type } from './types';

const TEXT_FIELDS = 'input, textarea';

export const CoverableView: Type = ({ isCovered, style, children }) => {
  const ref = useRef<View>(null);
  useLayoutEffect(() => {
    const element = ref.current as unknown as HTMLElement | null;
    if (!isCovered || !element) return;
    const focused = document.activeElement as HTMLElement | null;
    element.inert = true;
    return () => {
      element.inert = false;
      // Back to the button that opened the dialog. A text field would bring up its keyboard or its list.
      if (element.contains(focused) && !focused?.matches(TEXT_FIELDS))
        focused?.focus({ preventScroll: true });
    };
  }, [isCovered]);
  return (
    <View ref={ref} style={style}>
      {children}
    </View>
  );
};
