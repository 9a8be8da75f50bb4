import type { ReactNode } from 'react';
import { useWindowDimensions, View, type ViewStyle } from 'react-native';

import { getFrame } from '@/Themes';

const FILLING: ViewStyle = { flex: 1 };
const AROUND: ViewStyle = {
  flex: 1,
  alignItems: 'center',
  justifyContent: 'center',
  backgroundColor: '#DDE3E8',
};

/**
 * In a wide browser window the app stands in a frame of a phone's size; elsewhere it fills the window. The views
 * are the same ones in both cases: a window that is made wider keeps what is open.
 */
export function PhoneFrame({ children }: { children: ReactNode }) {
  const window = useWindowDimensions();
  const { width, height } = getFrame(window);
  const isFramed = width < window.width;
  return (
    <View style={isFramed ? AROUND : FILLING}>
      <View style={isFramed ? { width, height, overflow: 'hidden', borderRadius: 24 } : FILLING}>
        {children}
      </View>
    </View>
  );
}
