import { ArrowStrip } from '@/Components/ArrowStrip';
import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { Colors, Styles } from '@/Themes';
import { View } from 'react-native';

/** They are stored with posts, so they are the same in both colour schemes. */
const colors = (
  ['sunsetOrange', 'white', 'black', 'lima', 'azureRadiance', 'sunglow', 'smaltBlue', 'gray'] as const
).map((name, index) => ({ id: index + 1, name: Colors[name] }));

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
      data={colors}
      step={275}
      renderItem={({ item: { name } }) => (
        <ButtonPreventDoubleClick
          ignoreHitSlop
          style={styles.button}
          accessibilityLabel={name}
          onPress={() => onChooseColor?.(name)}
        >
          <View style={[styles.swatch, { backgroundColor: name }, name === faint && styles.outlined]} />
        </ButtonPreventDoubleClick>
      )}
    />
  );
});
