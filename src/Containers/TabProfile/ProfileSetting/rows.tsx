/*
 * Draws the building blocks of a settings list: a section title, a row that leads on, and a row
 * for one choice among several. They keep no state of their own; texts, selection and press
 * handlers come from the caller, and one set of styles serves them together.
 */
import { View } from 'react-native';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { KivIcon } from '@/Components/KivIcon';
import { KivText } from '@/Components/KivText';
import { RadioButton } from '@/Components/RadioButton';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { Colors, Size, TEXT_TYPE } from '@/Themes';

/**
 * The choice style is laid over row and only takes the bottom line away, so a change of height or
 * spacing in row reaches both kinds of row.
 */
const useStyles = getStylesHook({
  section: { flexDirection: 'row', alignItems: 'center', columnGap: 10, marginTop: 20, marginBottom: 4 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 48,
    borderBottomWidth: 1,
    borderColor: Colors.black005,
  },
  choice: { borderBottomWidth: 0 },
});

/**
 * The icon is hidden from screen readers, which announce the title as a header instead.
 */
export const SettingSectionTitle = withMemo(({ icon, title }: { icon: string; title: string }) => {
  const { styles, dynamicColors } = useStyles();
  return (
    <View style={styles.section}>
      <KivIcon name={icon} size={Size.font18} color={dynamicColors.black} aria-hidden />
      <KivText type={TEXT_TYPE.HEADING_3} accessibilityRole="header">
        {title}
      </KivText>
    </View>
  );
});

type ButtonRowProps = { title: string; color?: string; onPress: () => void };

/** Leads to another screen. */
export const SettingButtonRow = withMemo(({ title, color, onPress }: ButtonRowProps) => {
  const { styles, dynamicColors } = useStyles();
  return (
    <ButtonPreventDoubleClick ignoreHitSlop style={styles.row} onPress={onPress}>
      <KivText type={TEXT_TYPE.BODY_1} color={color}>
        {title}
      </KivText>
      <KivIcon name="next" size={Size.width14} color={dynamicColors.gray} aria-hidden />
    </ButtonPreventDoubleClick>
  );
});

/**
 * The row doesn't remember a press: the mark moves only when the caller passes a new selected.
 */
type ChoiceRowProps = { title: string; selected: boolean; onPress: () => void };

/** One of several; the chosen one takes no presses. */
export const SettingChoiceRow = withMemo(({ title, selected, onPress }: ChoiceRowProps) => {
  const { styles } = useStyles();
  // For assistive technology the whole row is the radio button and carries the checked state, so
  // the aria-checked value and the drawn mark must come from the same prop.
  return (
    <ButtonPreventDoubleClick
      ignoreHitSlop
      accessibilityRole="radio"
      aria-checked={selected}
      disabled={selected}
      style={[styles.row, styles.choice]}
      onPress={onPress}
    >
      <KivText type={TEXT_TYPE.TITLE_1}>{title}</KivText>
      <RadioButton selected={selected} />
    </ButtonPreventDoubleClick>
  );
});
