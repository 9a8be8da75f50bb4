/*
 * Lays out a heading above a column of children, as a common frame for the blocks of the kit page.
 */
import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { KivText } from '@/Components/KivText';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, TEXT_TYPE } from '@/Themes';

const useStyles = getStylesHook({
  section: { marginBottom: 28 },
  title: { color: Colors.gray, marginBottom: 12 },
  members: { gap: 12, alignItems: 'flex-start' },
});

/**
 * `style` is applied after `members` and wins key by key: `{ alignItems: 'stretch' }` replaces the
 * alignment but keeps the gap of 12.
 */
type Props = { title: string; style?: StyleProp<ViewStyle>; children: ReactNode };

/** A titled block of the kit page; its members stand below each other unless `style` says otherwise. */
export function Section({ title, style, children }: Props) {
  const { styles } = useStyles();
  return (
    <View style={styles.section}>
      <KivText type={TEXT_TYPE.TIPS_4} accessibilityRole="header" style={styles.title}>
        {title}
      </KivText>
      <View style={[styles.members, style]}>{children}</View>
    </View>
  );
}
