/*
 * Stacks up to three centred lines: month, day and, where the text names one, year. The text is
 * read by readStartDay, and one that it cannot read draws nothing at all. So "5/3" gives March and
 * 05 without a third line.
 */
import { View } from 'react-native';

import { KivText } from '@/Components/KivText';
import { TEXT_TYPE } from '@/Themes';

import { readStartDay } from './readStartDay';
import { useStyles } from './styles';

/** The day on which an event begins, as a leaf of a calendar. */
export function StartDay({ startDay }: { startDay: string }) {
  const { styles } = useStyles();
  const lines = readStartDay(startDay);
  if (!lines) return null;
  return (
    <View style={styles.badge}>
      <KivText type={TEXT_TYPE.TIPS_2} style={styles.text}>
        {lines.month}
      </KivText>
      <KivText type={TEXT_TYPE.HEADING_3} style={styles.text}>
        {lines.day}
      </KivText>
      {lines.year && (
        <KivText type={TEXT_TYPE.TIPS_3} style={styles.text}>
          {lines.year}
        </KivText>
      )}
    </View>
  );
}
