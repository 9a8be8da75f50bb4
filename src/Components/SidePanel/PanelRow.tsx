/*
 * Draws one entry of the side panel: an icon and a label that can be pressed, with room for a
 * control at the end. The control stands beside the pressable part and not inside it, so the two
 * take their presses separately.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { KivIcon } from '@/Components/KivIcon';
import { KivText } from '@/Components/KivText';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { Colors, getTextColor, Size, TEXT_TYPE } from '@/Themes';

/**
 * `row` fills the width that the control leaves, and `label` fills the rest of `row`. This pushes
 * the control to the end and makes the empty space after a short label pressable too.
 */
const useStyles = getStylesHook({
  line: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 8,
    marginHorizontal: 12,
  },
  divided: { borderBottomWidth: 1, borderColor: Colors.black005 },
  row: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 12,
    minHeight: 48,
    paddingVertical: 8,
  },
  label: { flex: 1 },
});

type PanelRowProps = {
  icon: string;
  label: string;
  color?: string;
  /**
   * Stops the pressable part only; a control passed as `children` has to be disabled by the
   * caller.
   */
  disabled?: boolean;
  onPress?: () => void;
  /** Stands at the end, such as a switch. */
  children?: ReactNode;
};

/** One thing that the panel offers. */
export const PanelRow = withMemo(({ icon, label, color, disabled, onPress, children }: PanelRowProps) => {
  const { styles, isDarkMode, dynamicColors } = useStyles();
  // The caller's colour also goes through `getTextColor`, so one given for the light scheme is
  // handled for the dark one here. Icon and label share the result.
  const shown = getTextColor(color ?? dynamicColors.black, isDarkMode);
  return (
    <View style={[styles.line, styles.divided]}>
      <ButtonPreventDoubleClick
        ignoreHitSlop
        style={styles.row}
        disabled={disabled}
        // The switch beside it says the same.
        accessibilityRole={children ? 'none' : undefined}
        onPress={onPress}
      >
        <KivIcon name={icon} size={Size.width20} color={shown} aria-hidden />
        <KivText type={TEXT_TYPE.TITLE_1} color={shown} style={styles.label}>
          {label}
        </KivText>
      </ButtonPreventDoubleClick>
      {children}
    </View>
  );
});
