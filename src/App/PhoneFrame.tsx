import type { ReactNode } from 'react';
import { useWindowDimensions, View } from 'react-native';

import { getFrame } from '@/Themes';

/** In a wide browser window the app stands in a frame of a phone's size; elsewhere it fills the window. */
export function PhoneFrame({ children }: { children: ReactNode }) {
  const window = useWindowDimensions();
  const { width, height } = getFrame(window);
  const isFramed = width < window.width;
  if (!isFramed) return <View style={{ flex: 1 }}>{children}</View>;
  return (
    <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#DDE3E8' }}>
      <View style={{ width, height, overflow: 'hidden', borderRadius: 24 }}>{children}</View>
    </View>
  );
}
