/*
 * Draws the free text of a card in at most three lines; the caller decides whether there is any
 * text to show.
 */
import { View } from 'react-native';

import { KivText } from '@/Components/KivText';
import { TEXT_TYPE } from '@/Themes';

import { useStyles } from '../styles';

export function Content({ content }: { content: string }) {
  const { styles } = useStyles();
  return (
    <View style={styles.line}>
      <KivText type={TEXT_TYPE.TIPS_2} numberOfLines={3} style={styles.lineText}>
        {content}
      </KivText>
    </View>
  );
}
