import { KivIcon } from '@/Components/KivIcon';
import { KivText } from '@/Components/KivText';
import { ShadowView } from '@/Components/ShadowView';
import { Colors, Size } from '@/Themes';

import { useStyles } from './styles';

/** The star that is moved to choose a score, with the score above it. */
export function ScoreMarker({ score }: { score: number }) {
  const { styles } = useStyles();
  return (
    <ShadowView style={styles.marker}>
      <KivText style={styles.score}>{score}</KivText>
      <KivIcon name="star" size={Size.font20} color={Colors.sunglow} />
    </ShadowView>
  );
}
