import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { ParsedText } from '@/Components/ParsedText';
import { Colors } from '@/Themes';

import { useStyles } from './styles';

type Props = {
  text: string;
  /** The words of the text that stand out, as a pattern. */
  link: string | RegExp;
  onPress: () => void;
};

/** A line that leads to another screen, wherever it is pressed. */
export function LinkLine({ text, link, onPress }: Props) {
  const { styles } = useStyles();
  return (
    <ButtonPreventDoubleClick
      accessibilityRole="link"
      accessibilityLabel={text}
      style={styles.linkLine}
      onPress={onPress}
    >
      <ParsedText
        color={Colors.white}
        style={styles.linkText}
        parse={[{ pattern: new RegExp(link), style: styles.link }]}
      >
        {text}
      </ParsedText>
    </ButtonPreventDoubleClick>
  );
}
