/*
 * Draws one amount field with the currency symbol laid over its left edge. The text is owned by
 * the parent, which receives each change and passes back the text to show.
 */
import { View } from 'react-native';

import { KivInput } from '@/Components/KivInput';
import { KivText } from '@/Components/KivText';

import { useStyles } from './styles';

type Props = {
  name: string;
  symbol: string;
  value: string;
  onChangeText: (text: string) => void;
  onFocus: () => void;
};

/** Longer ones are no prices, and would lose digits. */
const MAX_LENGTH = 15;

export function AmountInput({ name, symbol, ...inputProps }: Props) {
  const { styles, dynamicColors } = useStyles();
  // The symbol ignores touches, so a tap on it reaches the field beneath.
  return (
    <View style={styles.amount}>
      <KivInput
        {...inputProps}
        accessibilityLabel={name}
        keyboardType="number-pad"
        selectTextOnFocus
        maxLength={MAX_LENGTH}
        style={styles.input}
      />
      <View pointerEvents="none" style={styles.symbol}>
        <KivText color={dynamicColors.gray}>{symbol}</KivText>
      </View>
    </View>
  );
}
