import { View, type StyleProp, type TextStyle } from 'react-native';

import { KivText } from '@/Components/KivText';

import { useStyles } from './styles';

type Props = { text?: string; placeholder?: string; style?: StyleProp<TextStyle> };

/** Stands in the place of the text field: a browser shows no formatted text in a field. */
export function ChosenSuggestion({ text, placeholder, style }: Props) {
  const { styles, dynamicColors } = useStyles();
  return (
    <View style={styles.choice}>
      <KivText
        numberOfLines={1}
        style={[styles.field, styles.choiceText, style, !text && { color: dynamicColors.gray }]}
      >
        {text || placeholder}
      </KivText>
    </View>
  );
}
