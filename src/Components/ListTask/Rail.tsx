import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useStyles } from './styles';

type Props = { isFirst?: boolean; isLast?: boolean; children: ReactNode };

/** A piece of the line that joins all days and tasks, with the mark of this one on it. */
export function Rail({ isFirst, isLast, children }: Props) {
  const { styles } = useStyles();
  return (
    <View style={styles.rail}>
      <View style={[styles.line, isFirst && styles.firstLine, isLast && styles.lastLine]} />
      {children}
    </View>
  );
}
