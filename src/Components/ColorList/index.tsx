import { View } from 'react-native';

import { ArrowStrip } from '@/Components/ArrowStrip';
import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Colors, Styles } from '@/Themes';

/** Data, not styling: they are stored with posts, and stay whatever becomes of the theme. */
const COLORS = [
  { id: 1, name: 'color.red', value: '#FF5050' },
  { id: 2, name: 'color.white', value: '#FFFFFF' },
  { id: 3, name: 'color.black', value: '#333333' },
  { id: 4, name: 'color.green', value: '#8ABA19' },
  { id: 5, name: 'color.blue', value: '#00A3F5' },
  { id: 6, name: 'color.yellow', value: '#FEC037' },
  { id: 7, name: 'color.grey.blue', value: '#577590' },
  { id: 8, name: 'color.grey', value: '#888888' },
] as const;

const useStyles = getStylesHook({
  button: { width: 35, height: 43, alignItems: 'center', justifyContent: 'center' },
  swatch: Styles.circle(25),
  // Otherwise it would not be seen on the bar.
  outlined: { borderWidth: 0.5, _borderColor: Colors.gray },
});

type ColorListProps = { onChooseColor?: (color: string) => void };

/** The colours that a text may have on a background picture. */
export const ColorList = withMemo(({ onChooseColor }: ColorListProps) => {
  const { styles, isDarkMode } = useStyles();
  const faint = isDarkMode ? Colors.black : Colors.white;
  return (
    <ArrowStrip
      data={COLORS}
      step={275}
      renderItem={({ item: { name, value } }) => (
        <ButtonPreventDoubleClick
          ignoreHitSlop
          style={styles.button}
          accessibilityLabel={t(name)}
          onPress={() => onChooseColor?.(value)}
        >
          <View style={[styles.swatch, { backgroundColor: value }, value === faint && styles.outlined]} />
        </ButtonPreventDoubleClick>
      )}
    />
  );
});
