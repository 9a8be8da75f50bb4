import { useRef, type ReactNode } from 'react';
import type { ImageStyle, StyleProp, TextStyle, View } from 'react-native';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { KivText } from '@/Components/KivText';
import { TouchableScale, type TouchableScaleProps } from '@/Components/TouchableScale';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { useKeepClear } from '@/HOOK/useKeepClear';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { Colors, Size } from '@/Themes';

import { LeadingElement } from './LeadingElement';
import { LINE_HEIGHT, onlyIconStyle, textButtonStyles, useButtonStyles } from './styles';

export type KivButtonProps = Omit<TouchableScaleProps, 'minScale'> & {
  /** The label. A button with an icon alone needs an `accessibilityLabel` in its place. */
  children?: ReactNode;
  type?: BUTTON_TYPE;
  /** A pill instead of slightly rounded corners. */
  fullRounded?: boolean;
  /** Colour of background and border. */
  color?: string;
  /** Colour of label and icon. */
  textColor?: string;
  textStyle?: StyleProp<TextStyle>;
  /** Name of a glyph, or one of the app's pictures. */
  icon?: string | number;
  iconStyle?: StyleProp<TextStyle | ImageStyle>;
  isOnlyIcon?: boolean;
  /** Shrinks while pressed; otherwise it only fades. */
  isScaleButton?: boolean;
  /** Takes presses meanwhile and does nothing. */
  loading?: boolean;
};

const TEXT_ONLY = [BUTTON_TYPE.ONLY_TEXT, BUTTON_TYPE.ONLY_TEXT_SMALL];
const WITHOUT_FILL = [...TEXT_ONLY, BUTTON_TYPE.OUTLINE, BUTTON_TYPE.OUTLINE_SMALL];

export const KivButton = withMemo((props: KivButtonProps) => {
  const { styles, isDarkMode, dynamicColors } = useButtonStyles();
  const {
    children,
    type = BUTTON_TYPE.DEFAULT,
    style,
    disabled = false,
    fullRounded = true,
    color = dynamicColors.azureRadiance,
    textColor = WITHOUT_FILL.includes(type) ? color : dynamicColors.white,
    textStyle,
    icon,
    iconStyle,
    isOnlyIcon = false,
    isScaleButton = true,
    loading = false,
    isIdle = false,
    isPreventDoubleClick,
    ...rest
  } = props;
  const isTextOnly = TEXT_ONLY.includes(type);
  const view = useRef<View>(null);
  // What a screen or dialog is there for.
  useKeepClear(view, type === BUTTON_TYPE.SOLID);
  const labelColor = disabled ? dynamicColors.gray : textColor;
  const offColor = isDarkMode ? Colors.tundora : Colors.concrete;

  const Pressable = isScaleButton ? TouchableScale : ButtonPreventDoubleClick;
  return (
    <Pressable
      activeOpacity={isScaleButton ? 1 : 0.9}
      // Spelled out, or the character of the glyph would be read too.
      accessibilityLabel={typeof children === 'string' ? children : undefined}
      aria-busy={loading}
      btnRef={view}
      {...rest}
      {...(isScaleButton && { isPreventDoubleClick })}
      disabled={disabled}
      isIdle={isIdle || loading}
      style={[
        styles[BUTTON_TYPE.DEFAULT],
        { backgroundColor: color, borderColor: color },
        styles[type],
        fullRounded && { borderRadius: Size.width50 },
        isTextOnly && { backgroundColor: dynamicColors.transparent },
        isOnlyIcon && onlyIconStyle,
        disabled && {
          backgroundColor: isTextOnly ? dynamicColors.transparent : offColor,
          borderColor: offColor,
        },
        style,
      ]}
    >
      <LeadingElement
        icon={icon}
        iconStyle={iconStyle}
        type={type}
        color={loading ? textColor : labelColor}
        tintColor={disabled ? dynamicColors.gray : undefined}
        isOnlyIcon={isOnlyIcon}
        loading={loading}
      />
      {!isOnlyIcon && (
        <KivText
          lineHeight={LINE_HEIGHT}
          // As it is given: what can be read depends on the fill, not on the scheme.
          color={isTextOnly ? labelColor : undefined}
          style={[textButtonStyles[type], styles.label, !isTextOnly && { color: labelColor }, textStyle]}
        >
          {children}
        </KivText>
      )}
    </Pressable>
  );
});
