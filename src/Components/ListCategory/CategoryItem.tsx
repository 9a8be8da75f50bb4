import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { KivButton } from '@/Components/KivButton';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { HIT_SLOP_CHIP } from '@/Constants/press';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t, type TextKey } from '@/Locales';
import { Colors } from '@/Themes';

import { useStyles } from './styles';

export type CategoryId = string | number;

export type CategoryColors = {
  activeColor?: string;
  inactiveColor?: string;
  activeTextColor?: string;
  inactiveTextColor?: string;
};

/** What one chip shows; its colours come before those of the row. */
export type Category<Id extends CategoryId = CategoryId> = CategoryColors & {
  id: Id;
  /** A number is shown as it is. */
  title: TextKey | number;
  /** For a title that says little by itself, such as a number. */
  accessibilityLabel?: string;
  /** Put into the text. */
  counter?: number;
  /** A glyph before the title. */
  iconName?: string;
  iconStyle?: StyleProp<TextStyle>;
};

type Props<Id extends CategoryId> = Category<Id> & {
  selectedId?: Id;
  onChange: (id: Id) => void;
  containerStyle?: StyleProp<ViewStyle>;
};

const getLabel = ({ title, counter }: Pick<Category, 'title' | 'counter'>) => {
  if (typeof title === 'number') return String(title);
  return typeof counter === 'number' ? t(title, { counter }) : t(title);
};

/** One chip of a row of categories. */
export const CategoryItem = withMemo(<Id extends CategoryId>(props: Props<Id>) => {
  const { id, selectedId, onChange, iconName, iconStyle, containerStyle } = props;
  const label = getLabel(props);
  const { styles, isDarkMode, dynamicColors } = useStyles();
  const isSelected = selectedId === id;

  const look = isSelected
    ? { type: BUTTON_TYPE.SOLID_SMALL, color: props.activeColor, textColor: props.activeTextColor }
    : {
        type: BUTTON_TYPE.OUTLINE_SMALL,
        color: props.inactiveColor || (isDarkMode ? dynamicColors.placeholder : Colors.gray),
        textColor: props.inactiveTextColor,
      };
  return (
    <KivButton
      {...look}
      accessibilityRole="tab"
      aria-selected={isSelected}
      accessibilityLabel={props.accessibilityLabel ?? label}
      icon={iconName}
      iconStyle={iconStyle}
      hitSlop={HIT_SLOP_CHIP}
      style={[styles.chip, isSelected ? styles.selected : styles.other, containerStyle]}
      onPress={() => {
        if (!isSelected) onChange(id);
      }}
    >
      {label}
    </KivButton>
  );
});
