import { KivText } from '@/Components/KivText';
import { RadioButton } from '@/Components/RadioButton';
import { TouchableScale } from '@/Components/TouchableScale';
import { withMemo } from '@/HOOK/wrappers/withMemo';

import { useStyles } from '../CreateLocation.styles';

type Props = { text: string; isSelected: boolean; onPress: () => void };

/** Something that holds for the place or not. */
export const Choice = withMemo(({ text, isSelected, onPress }: Props) => {
  const { styles } = useStyles();
  return (
    <TouchableScale
      hitSlop={0}
      style={styles.choice}
      accessibilityRole="checkbox"
      aria-checked={isSelected}
      accessibilityLabel={text}
      onPress={onPress}
    >
      <RadioButton selected={isSelected} />
      <KivText>{text}</KivText>
    </TouchableScale>
  );
});
