/*
 * Draws one choice as a radio button with a tick, and takes the keyboard's focus if told to. The
 * caller's buttonProps replace the defaults written before them, such as the icon or the colour,
 * but not onPress, which follows them. Their style and iconStyle are added to the row's own
 * instead of replacing them.
 */
import { useEffect, useRef } from 'react';

import { KivButton, type KivButtonProps } from '@/Components/KivButton';
import { focusOn } from '@/Components/KivInput';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { Colors } from '@/Themes';

import { useStyles } from '../SuggestionKivInput.styles';

type Props = {
  label: string;
  isSelected: boolean;
  /** The keyboard goes on from here. */
  takesFocus: boolean;
  buttonProps?: Partial<KivButtonProps>;
  onPress: () => void;
};

export function SuggestionItem({ label, isSelected, takesFocus, buttonProps, onPress }: Props) {
  const { styles, dynamicColors } = useStyles();
  const button = useRef<unknown>(null);
  // The ref is filled only once the button is mounted, so the focus is moved in an effect and not
  // while rendering.
  useEffect(() => {
    if (takesFocus) focusOn(button.current);
  }, [takesFocus]);
  return (
    <KivButton
      btnRef={button}
      type={BUTTON_TYPE.ONLY_TEXT_SMALL}
      icon="tick-outline"
      color={Colors.solitude}
      textColor={dynamicColors.black}
      fullRounded={false}
      accessibilityRole="radio"
      aria-checked={isSelected}
      {...buttonProps}
      iconStyle={[styles.icon, !isSelected && styles.hiddenIcon, buttonProps?.iconStyle]}
      style={[styles.item, isSelected && styles.selectedItem, buttonProps?.style]}
      onPress={onPress}
    >
      {label}
    </KivButton>
  );
}
