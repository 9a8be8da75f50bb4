import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Colors, KivStyleSheet } from '@/Themes';

export const THUMB_SIZE = 22;

const styles = KivStyleSheet.create({
  thumb: {
    width: THUMB_SIZE,
    height: THUMB_SIZE,
    borderRadius: THUMB_SIZE / 2,
    borderWidth: 2.5,
    alignItems: 'center',
    // The same in both schemes.
    _borderColor: Colors.azureRadiance,
    _backgroundColor: Colors.white,
  },
});

/** The plain round marker of a slider. */
export const Thumb = ({ children }: { children?: ReactNode }) => <View style={styles.thumb}>{children}</View>;
