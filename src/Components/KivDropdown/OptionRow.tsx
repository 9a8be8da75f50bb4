/*
 * Draws one option of the dropdown's list as a radio button or a checkbox. It keeps no state: the
 * dialog tells it whether it is selected and handles the press.
 */
import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { KivIcon } from '@/Components/KivIcon';
import { KivText } from '@/Components/KivText';
import { t, type TextKey } from '@/Locales';
import { Size, TEXT_TYPE } from '@/Themes';

import { useStyles } from './styles';

type Props = { name: TextKey; isFirst: boolean; isSelected: boolean; multiple: boolean; onPress: () => void };

export function OptionRow({ name, isFirst, isSelected, multiple, onPress }: Props) {
  const { styles, dynamicColors } = useStyles();
  // The tick is drawn in both states and merely turns transparent, so the text doesn't shift on
  // selection. It is hidden from screen readers, which get the state from `aria-checked`.
  return (
    <ButtonPreventDoubleClick
      ignoreHitSlop
      accessibilityRole={multiple ? 'checkbox' : 'radio'}
      aria-checked={isSelected}
      style={[styles.option, isFirst && styles.firstOption, isSelected && styles.selectedOption]}
      onPress={onPress}
    >
      <KivText type={TEXT_TYPE.TITLE_1} style={styles.optionText}>
        {t(name)}
      </KivText>
      <KivIcon
        name="tick-outline"
        size={Size.width16}
        color={isSelected ? dynamicColors.azureRadiance : dynamicColors.transparent}
        style={styles.tick}
        aria-hidden
      />
    </ButtonPreventDoubleClick>
  );
}
