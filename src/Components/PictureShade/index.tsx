import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { getStylesHook } from '@/HOOK/getStylesHook';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { Colors } from '@/Themes';

const FADE = [Colors.transparent, Colors.black06] as const;

const useStyles = getStylesHook({
  foot: { position: 'absolute', left: 0, right: 0, bottom: 0, maxHeight: '100%' },
  fade: { height: 24 },
  dark: { paddingHorizontal: 8, paddingBottom: 12, _backgroundColor: Colors.black06 },
});

type Props = { style?: StyleProp<ViewStyle>; children: ReactNode };

/** Darkens the foot of a picture behind the texts on it, all of them alike, so that they are read on a bright one. */
export const PictureShade = withMemo(({ style, children }: Props) => {
  const { styles } = useStyles();
  return (
    <View style={styles.foot} pointerEvents="none">
      <LinearGradient colors={FADE} style={styles.fade} />
      <View style={[styles.dark, style]}>{children}</View>
    </View>
  );
});
