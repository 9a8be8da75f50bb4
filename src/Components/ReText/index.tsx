import { useState, type ComponentProps } from 'react';
import { TextInput, type TextInputProps } from 'react-native';
import Animated, { useAnimatedProps, type SharedValue } from 'react-native-reanimated';

import { withMemo } from '@/HOOK/wrappers/withMemo';

import { useStyles } from './styles';

const AnimatedTextInput = Animated.createAnimatedComponent(TextInput);

type ReTextProps = {
  text: SharedValue<string>;
  /** May hold animated styles. */
  style?: ComponentProps<typeof AnimatedTextInput>['style'];
};

/** Shows an animated text without being drawn anew: of all views only a text field can do that. */
export const ReText = withMemo(({ text, style }: ReTextProps) => {
  const { styles } = useStyles();
  // Later ones come by themselves.
  const [first] = useState(() => text.get());
  const animatedProps = useAnimatedProps(() => {
    const shown = { text: text.get() };
    return shown as Partial<TextInputProps>;
  });
  return (
    <AnimatedTextInput
      defaultValue={first}
      animatedProps={animatedProps}
      editable={false}
      focusable={false}
      aria-hidden
      pointerEvents="none"
      underlineColorAndroid="transparent"
      allowFontScaling={false}
      style={[styles.text, style]}
    />
  );
});
